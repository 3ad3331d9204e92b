import { useCallback, useEffect } from 'react';
import { useAppBecameActiveEffect } from '../../../core/lifecycle/appState';
import { useHasInternet } from '../../../core/lifecycle/networkState';
import { isPaymentOver, PaymentResponseStatus } from '../../../travel/taxi/taxiPayment';
import { forceReloadActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { forgetPayment, useStartedPayment } from '../order/startedPayments';
import { readPaymentStatus } from './askPaymentStatus';

async function lookInto(offerId: string): Promise<void> {
  const answer = await readPaymentStatus(offerId).catch(() => undefined);
  if (!answer) return;
  const isPaid = answer.status === PaymentResponseStatus.SUCCESS;
  if (isPaid) forceReloadActiveTrips();
  if (isPaid || isPaymentOver(answer)) forgetPayment(offerId);
}

/**
 * Asks how a payment stands that an earlier run of the app has begun, and forgets it once it is over. While another taxi is
 * being ordered, that is left to the pay button, which tells the traveller.
 */
export function useLeftPayment(isOrdering: boolean): void {
  const payment = useStartedPayment();
  const hasInternet = useHasInternet();
  const offerId = payment?.isLeft && !isOrdering ? payment.offer.id : undefined;
  const look = useCallback(() => {
    if (offerId && hasInternet) lookInto(offerId);
  }, [offerId, hasInternet]);
  useEffect(look, [look]);
  useAppBecameActiveEffect(look);
}
