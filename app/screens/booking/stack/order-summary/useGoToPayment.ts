import { useStore } from 'jotai';
import { useState } from 'react';
import { askOrder } from '../../../../travel/orders/askOrder';
import { keepOrder, toJourneyOrder } from '../../../../travel/orders/keptOrders';
import { bookItinerary } from '../../../../travel/orders/orderApi';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { isFree } from '../../../payment/pay-action/getPayButtonText';
import { usePayAction } from '../../../payment/pay-action/usePayAction';
import { isStepfareSwitchSaved } from '../../../period-discounts/activation/stepfareStart';
import { useResetSearch } from '../../order-payment/useResetSearch';
import { getBuyer, typedContactAtom } from '../contact/contactEntries';
import { useUpdateOrder } from '../state/orderState';
import { useOrderFailure } from '../state/useOrderFailure';

/** From the summary's button to an open payment, or to a confirmed order when there is nothing to pay. */
export function useGoToPayment(order: BookingDetails | undefined) {
  const store = useStore();
  const { updateOrder } = useUpdateOrder();
  const { handlePayInitiated } = usePayAction();
  const resetSearch = useResetSearch();
  const showOrderFailure = useOrderFailure();
  const [isPaymentDrawerOpen, setIsPaymentDrawerOpen] = useState(false);
  const [isBusy, setIsBusy] = useState(false);
  const [hasPriceChanged, setHasPriceChanged] = useState(false);

  /** The seats are held from now on. */
  const reserve = async (shown: BookingDetails): Promise<BookingDetails> => {
    try {
      return await updateOrder(shown, () => bookItinerary(shown.id));
    } catch (error) {
      if ((await askOrder(shown.id)) !== 'paid') throw error;
      keepOrder(toJourneyOrder(shown)); // the payment looks into that, and leads home
      return shown;
    }
  };

  const handleGoToPayment = async () => {
    if (!order) return;
    await handlePayInitiated(order, {
      async prepare() {
        setHasPriceChanged(false);
        if (!(await isStepfareSwitchSaved(order.id))) return undefined;
        return isFree(order) ? order : reserve(order);
      },
      showNewPrice: () => setHasPriceChanged(true),
      openCheckout: () => setIsPaymentDrawerOpen(true),
      buyer: getBuyer(order, store.get(typedContactAtom)),
      onConfirmed: resetSearch,
      onFailure: showOrderFailure,
      setProgress: ({ state }) => setIsBusy(state === 'loading'),
    });
  };
  return { handleGoToPayment, isBusy, hasPriceChanged, isPaymentDrawerOpen, setIsPaymentDrawerOpen };
}
