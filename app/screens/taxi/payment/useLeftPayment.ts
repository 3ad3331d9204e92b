import { useEffect } from 'react';
import { useAppState } from '../../../core/lifecycle/appState';
import { useHasInternet } from '../../../core/lifecycle/networkState';
import { isPaymentOver, PaymentResponseStatus } from '../../../travel/taxi/taxiPayment';
import { forceReloadActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { forgetPayment, useStartedPayment } from '../order/startedPayments';
import { readPaymentStatus } from './askPaymentStatus';

/** Milliseconds. Whoever comes back from Vipps is often there before the taxi is booked. */
const FIRST_PAUSE = 2000;
const LONGEST_PAUSE = 60_000;

/**
 * Asks how a payment stands that no screen follows any more, as after a restart of the app, until it is over; then it is
 * forgotten. While another taxi is being ordered, that is left to the pay button, which tells the traveller.
 */
export function useLeftPayment(isOrdering: boolean): void {
  const payment = useStartedPayment();
  const isAway = useAppState() === 'background';
  const canAsk = useHasInternet() && !isAway && !isOrdering;
  const offerId = canAsk ? payment?.offer.id : undefined;
  useEffect(() => {
    if (!offerId) return;
    let hasEnded = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const ask = async (pause: number) => {
      const answer = await readPaymentStatus(offerId).catch(() => undefined);
      if (hasEnded) return;
      const isPaid = answer?.status === PaymentResponseStatus.SUCCESS;
      if (isPaid) forceReloadActiveTrips();
      if (isPaid || (answer && isPaymentOver(answer))) return forgetPayment(offerId);
      timer = setTimeout(() => ask(Math.min(1.5 * pause, LONGEST_PAUSE)), pause);
    };
    ask(FIRST_PAUSE);
    return () => {
      hasEnded = true;
      clearTimeout(timer);
    };
  }, [offerId]);
}
