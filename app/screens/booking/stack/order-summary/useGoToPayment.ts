/*
 * Takes the traveller from the summary into payment. The payOrder function drives the steps and
 * gets callbacks for them: prepare settles which order to pay, openCheckout opens the drawer, and
 * onFailure shows the error for this order. The screen gets the drawer state and the progress from
 * what the hook returns.
 */
import { useStore } from 'jotai';
import { useState } from 'react';
import { isLoading } from '../../../../core/remoteData/LocalLoadable';
import { checkOrderStatus } from '../../../../travel/orders/checkOrderStatus';
import { keepOrder, toJourneyOrder } from '../../../../travel/orders/keptOrders';
import { bookItinerary } from '../../../../travel/orders/orderApi';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { isFree } from '../../../payment/pay-action/getPayButtonText';
import { getBuyer } from '../../contact/contactOfOrder';
import { usePayOrder } from '../../order-payment/usePayOrder';
import { typedContactAtom } from '../contact/typedContactAtom';
import { useUpdateOrder } from '../state/orderState';
import { useOrderFailure } from '../state/useOrderFailure';

/** Leads from the summary's pay button to the payment, or confirms the order if it is free. */
export function useGoToPayment(order: BookingDetails | undefined) {
  const store = useStore();
  const { updateOrder } = useUpdateOrder();
  const { payOrder, progress, hasPriceChanged } = usePayOrder();
  const showOrderFailure = useOrderFailure();
  const [isPaymentDrawerOpen, setIsPaymentDrawerOpen] = useState(false);

  const reserve = async (shown: BookingDetails): Promise<BookingDetails> => {
    try {
      return await updateOrder(shown, () => bookItinerary(shown.id));
    } catch (error) {
      // Booking can fail because the order is paid already. Only that case goes on; with any other
      // status the booking error is thrown again.
      if ((await checkOrderStatus(shown.id)) !== 'paid') throw error;
      keepOrder(toJourneyOrder(shown)); // the payment then finds out that it is paid, and leads home
      return shown;
    }
  };

  const handleGoToPayment = async () => {
    // Without an order a press does nothing.
    if (!order) return;
    await payOrder(order, {
      // A free order skips the booking and goes on unchanged.
      prepare: async () => (isFree(order) ? order : reserve(order)),
      openCheckout: () => setIsPaymentDrawerOpen(true),
      buyer: getBuyer(order, store.get(typedContactAtom)),
      onFailure: (error, defaultText) => showOrderFailure(order.id, error, defaultText),
    });
  };
  return {
    handleGoToPayment,
    isBusy: isLoading(progress),
    hasPriceChanged,
    isPaymentDrawerOpen,
    setIsPaymentDrawerOpen,
  };
}
