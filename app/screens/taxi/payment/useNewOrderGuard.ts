import { useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { isPaymentOver, PaymentResponseStatus, type TaxiPaymentStatusResponse } from '../../../travel/taxi/taxiPayment';
import { forceReloadActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { forgetPayment, type StartedPayment, useStartedPayment } from '../order/startedPayments';
import { askPaymentStatus } from './askPaymentStatus';

/** One that keeps the traveller from the next. */
export interface EarlierOrder {
  payment: StartedPayment;
  /** Missing while it may still be paid. */
  paidBy?: TaxiPaymentStatusResponse;
}

/**
 * Before another order is paid, the last payment must have ended without a taxi. Else the traveller is told of the order
 * that it is for: they may not see it on the screen, and must not pay for it unknowingly, nor for two.
 */
export function useNewOrderGuard() {
  const navigation = useNavigation();
  const startedPayment = useStartedPayment();
  const [earlierOrder, setEarlierOrder] = useState<EarlierOrder>();

  /** Whether another order may begin. */
  const isFreeToOrder = async (offerId: string): Promise<boolean> => {
    if (!startedPayment || startedPayment.offer.id === offerId) return true;
    const answer = await askPaymentStatus(startedPayment.offer.id);
    if (!navigation.isFocused()) return false; // somebody else has gone on
    const isPaid = answer?.status === PaymentResponseStatus.SUCCESS;
    // What has failed for a reason without a name here can't be paid or cancelled in Vipps either.
    const isOver = answer !== undefined && (isPaymentOver(answer) || answer.status === PaymentResponseStatus.ERROR);
    if (isPaid) forceReloadActiveTrips();
    // Whoever has been told of a taxi may want another one.
    if (isPaid || isOver) forgetPayment(startedPayment.offer.id);
    if (!isOver) setEarlierOrder({ payment: startedPayment, ...(isPaid && { paidBy: answer }) });
    return isOver;
  };
  return { isFreeToOrder, earlierOrder, forgetEarlierOrder: () => setEarlierOrder(undefined) };
}
