import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { getAppState, useAppBecameActiveEffect } from '../../../core/lifecycle/appState';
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
  useEffect(() => {
    let isOver = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const ask = async () => {
      if (getAppState() !== 'background') {
        const answer = await readPaymentStatus(offerId).catch((error) => {
          if (isOver) return;
          misses.current += 1;
          if (misses.current === TRIES) tellLost(error);
          if (misses.current >= TRIES) setIsUnknown(true);
        });
        if (isOver) return;
        setIsAsking(false);
        if (answer) {
          misses.current = 0;
          setIsUnknown(false);
          handOver(answer);
        }
      }
      if (!isOver) timer = setTimeout(ask, PERIOD);
    };
    ask();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [offerId, round]);

  const askNow = useCallback(() => setRound((count) => count + 1), []);
  // An app that is in front at the beginning has asked already.
  const hasBegun = useRef(false);
  useAppBecameActiveEffect(useCallback(() => (hasBegun.current ? askNow() : undefined), [askNow]));
  useEffect(() => {
    hasBegun.current = true;
  }, []);
  const checkAgain = () => {
    setIsAsking(true);
    askNow();
  };
  return { isUnknown, isAsking, checkAgain };
}
