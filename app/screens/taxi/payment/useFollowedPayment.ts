import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getAppState } from '../../../core/lifecycle/appState';
import { askUntil } from '../../../core/lifecycle/askUntil';
import type { TaxiPaymentStatusResponse } from '../../../travel/taxi/taxiPayment';
import { readPaymentStatus, TRIES } from './askPaymentStatus';

const PERIOD = 1000;

/**
 * Asks how a payment stands every second while the app is in front, and hands over every answer. `isUnknown` once it has
 * asked several times in vain; it goes on asking then, too.
 */
export function useFollowedPayment(
  offerId: string,
  onAnswer: (answer: TaxiPaymentStatusResponse) => void,
  onLost: (error: unknown) => void,
) {
  const [isUnknown, setIsUnknown] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  const [round, setRound] = useState(0);
  const handOver = useEffectEvent(onAnswer);
  const tellLost = useEffectEvent(onLost);
  const misses = useRef(0);

  // Each round begins with a question at once.
  useEffect(
    () =>
      askUntil({
        first: 0,
        getPause: () => PERIOD,
        async ask(isNewest) {
          if (getAppState() === 'background') return false;
          const answer = await readPaymentStatus(offerId).catch((error) => {
            if (!isNewest()) return;
            misses.current += 1;
            if (misses.current === TRIES) tellLost(error);
            if (misses.current >= TRIES) setIsUnknown(true);
          });
          if (!isNewest()) return true;
          setIsAsking(false);
          if (answer) {
            misses.current = 0;
            setIsUnknown(false);
            handOver(answer);
          }
          return false;
        },
      }),
    [offerId, round],
  );

  const checkAgain = () => {
    setIsAsking(true);
    setRound((count) => count + 1);
  };
  return { isUnknown, isAsking, checkAgain };
}
