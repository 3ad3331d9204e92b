import { useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { isPaymentOver, PaymentResponseStatus, type TaxiPaymentStatusResponse } from '../../../travel/taxi/taxiPayment';
import { forceReloadActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { forgetPayment, type StartedPayment, useStartedPayment } from '../order/startedPayments';
import { askPaymentStatus } from './askPaymentStatus';

/** An earlier order that blocks a new one. */
export interface EarlierOrder {
  payment: StartedPayment;
  /** Missing while the order may still be paid. */
  paidBy?: TaxiPaymentStatusResponse;
}

/**
 * Blocks a new payment until the last one has ended without a taxi. Otherwise it returns the earlier order, so that the
 * traveller doesn't pay for two taxis or for the wrong one.
 */
export function useNewOrderGuard() {
  const navigation = useNavigation();
  const startedPayment = useStartedPayment();
  const [earlierOrder, setEarlierOrder] = useState<EarlierOrder>();

  /** Whether a new order may be paid. */
  const isFreeToOrder = async (offerId: string): Promise<boolean> => {
    if (!startedPayment || startedPayment.offer.id === offerId) return true;
    const answer = await askPaymentStatus(startedPayment.offer.id);
    if (!navigation.isFocused()) return false; // the traveller has left the screen
    const isPaid = answer?.status === PaymentResponseStatus.SUCCESS;
    // An error without a known cause counts as over, because it can't be paid or cancelled in Vipps either.
    const isOver = answer !== undefined && (isPaymentOver(answer) || answer.status === PaymentResponseStatus.ERROR);
    if (isPaid) forceReloadActiveTrips();
    // After this notice the traveller may deliberately order another taxi.
    if (isPaid || isOver) forgetPayment(startedPayment.offer.id);
    if (!isOver) setEarlierOrder({ payment: startedPayment, ...(isPaid && { paidBy: answer }) });
    return isOver;
  };
  return { isFreeToOrder, earlierOrder, forgetEarlierOrder: () => setEarlierOrder(undefined) };
}
