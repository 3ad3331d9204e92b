import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getAppState } from '../../../core/lifecycle/appState';
import { pollUntilDone } from '../../../core/lifecycle/pollUntilDone';
import type { TaxiPaymentStatusResponse } from '../../../travel/taxi/taxiPayment';
import { readPaymentStatus, TRIES } from './askPaymentStatus';

const PERIOD = 1000;

/**
 * Polls the status of a payment every second while the app is in the foreground. `isUnknown` turns true after several
 * failed requests, but polling continues.
 */
export function usePollPaymentStatus(
  offerId: string,
  onAnswer: (answer: TaxiPaymentStatusResponse) => void,
  onLost: (error: unknown) => void,
) {
  const [isUnknown, setIsUnknown] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  const handOver = useEffectEvent(onAnswer);
  const tellLost = useEffectEvent(onLost);
  const question = useRef<ReturnType<typeof pollUntilDone>>(undefined);

  useEffect(() => {
    let misses = 0;
    question.current = pollUntilDone({
      first: 0,
      getPause: () => PERIOD,
      async ask(isNewest) {
        if (getAppState() === 'background') return false;
        const answer = await readPaymentStatus(offerId).catch((error) => {
          if (!isNewest()) return;
          misses += 1;
          if (misses === TRIES) tellLost(error);
          if (misses >= TRIES) setIsUnknown(true);
        });
        if (!isNewest()) return true;
        setIsAsking(false);
        if (answer) {
          misses = 0;
          setIsUnknown(false);
          handOver(answer);
        }
        return false;
      },
    });
    return question.current.stop;
  }, [offerId]);

  const checkAgain = () => {
    setIsAsking(true);
    question.current?.askAnew();
  };
  return { isUnknown, isAsking, checkAgain };
}
