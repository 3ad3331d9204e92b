import { useRef, useState } from 'react';
import type { TavoError } from '../../../../core/http/TavoError';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { keepOrder, releaseOrder } from '../../../../travel/orders/keptOrders';
import { bookItinerary, confirmZeroPayment } from '../../../../travel/orders/orderApi';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { settlePayment } from '../../../payment/outcome/settlePayment';
import { bookingStackTexts } from '../bookingStackTexts';
import { useUpdateOrder } from '../state/orderState';
import { useOrderFailure } from '../state/useOrderFailure';
import { useExitBooking } from '../useExitBooking';

const isSamePrice = ({ order: one }: BookingDetails, { order: other }: BookingDetails) =>
  one.totalPrice.value === other.totalPrice.value && one.totalPrice.currency === other.totalPrice.currency;

/** Resolves when the free order is confirmed. A lost answer says nothing about that: then the order itself is asked. */
async function confirmFreeOrder({ id, user }: BookingDetails): Promise<void> {
  keepOrder(id);
  try {
    await confirmZeroPayment(id, user);
  } catch (error) {
    const status = (error as Partial<TavoError>).response?.status ?? 0;
    const outcome = await settlePayment(id, status >= 400 && status < 500 ? 'refusal' : 'unclear');
    if (outcome === 'paid') return;
    if (outcome === 'unpaid') releaseOrder(id);
    throw error;
  }
}

/** From the summary's button to an open payment, or to a confirmed order when there is nothing to pay. */
export function useGoToPayment(order: BookingDetails | undefined) {
  const navigation = useNavigation();
  const { updateOrder } = useUpdateOrder();
  const showOrderFailure = useOrderFailure();
  const { resetBookingAndNavigateToHome } = useExitBooking();
  const [isPaymentDrawerOpen, setIsPaymentDrawerOpen] = useState(false);
  const [isBusy, setIsBusy] = useState(false);
  const isRunning = useRef(false); // a second press can come before the button shows that it is busy
  const [hasPriceChanged, setHasPriceChanged] = useState(false);

  const handleZeroPaymentOrders = async (free: BookingDetails) => {
    await confirmFreeOrder(free);
    await resetBookingAndNavigateToHome(() => {});
  };

  /** The seats are held from now on. A price that has changed meanwhile is shown before anybody pays it. */
  const reserve = async (shown: BookingDetails) => {
    const reserved = await updateOrder(shown, () => bookItinerary(shown.id));
    if (!isSamePrice(shown, reserved)) setHasPriceChanged(true);
    else if (navigation.isFocused()) setIsPaymentDrawerOpen(true);
  };

  const handleGoToPayment = async () => {
    if (!order || isRunning.current) return;
    isRunning.current = true;
    setIsBusy(true);
    setHasPriceChanged(false);
    try {
      await (order.order.totalPrice.value === 0 ? handleZeroPaymentOrders(order) : reserve(order));
    } catch (error) {
      showOrderFailure(error, bookingStackTexts('initiate_order_failed_generic_message'));
    } finally {
      isRunning.current = false;
      setIsBusy(false);
    }
  };
  return { handleGoToPayment, isBusy, hasPriceChanged, isPaymentDrawerOpen, setIsPaymentDrawerOpen };
}
