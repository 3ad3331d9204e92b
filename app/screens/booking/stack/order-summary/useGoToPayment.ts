import { useStore } from 'jotai';
import { useRef, useState } from 'react';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { askOrder } from '../../../../travel/orders/askOrder';
import { keepOrder, toJourneyOrder } from '../../../../travel/orders/keptOrders';
import { bookItinerary } from '../../../../travel/orders/orderApi';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { useReloadStepfarePeriods } from '../../../../travel/period-discounts/useStepfarePeriods';
import { confirmFreeOrder } from '../../../payment/outcome/confirmFreeOrder';
import { mayBePaid } from '../../../payment/outcome/mayBePaid';
import { payActionTexts } from '../../../payment/pay-action/payActionTexts';
import { isStepfareSwitchSaved } from '../../../period-discounts/activation/stepfareStart';
import { getBuyer, typedContactAtom } from '../contact/contactEntries';
import { useUpdateOrder } from '../state/orderState';
import { useOrderFailure } from '../state/useOrderFailure';
import { useExitBooking } from '../useExitBooking';

const isSamePrice = ({ order: one }: BookingDetails, { order: other }: BookingDetails) =>
  one.totalPrice.value === other.totalPrice.value && one.totalPrice.currency === other.totalPrice.currency;

/** From the summary's button to an open payment, or to a confirmed order when there is nothing to pay. */
export function useGoToPayment(order: BookingDetails | undefined) {
  const navigation = useNavigation();
  const store = useStore();
  const { updateOrder } = useUpdateOrder();
  const reloadStepfarePeriods = useReloadStepfarePeriods();
  const showOrderFailure = useOrderFailure();
  const { resetBookingAndNavigateToHome } = useExitBooking();
  const [isPaymentDrawerOpen, setIsPaymentDrawerOpen] = useState(false);
  const [isBusy, setIsBusy] = useState(false);
  const isRunning = useRef(false); // a second press can come before the button shows that it is busy
  const [hasPriceChanged, setHasPriceChanged] = useState(false);

  const handleZeroPaymentOrders = async (free: BookingDetails) => {
    await confirmFreeOrder(toJourneyOrder(free), getBuyer(free, store.get(typedContactAtom)));
    if (free.stepfareBookingDetails?.isQualifiedForStepfare) void reloadStepfarePeriods();
    await resetBookingAndNavigateToHome(() => {});
  };

  const openPayment = () => {
    if (navigation.isFocused()) setIsPaymentDrawerOpen(true);
  };

  /** The seats are held from now on. A price that has changed meanwhile is shown before anybody pays it. */
  const reserve = async (shown: BookingDetails) => {
    try {
      const reserved = await updateOrder(shown, () => bookItinerary(shown.id));
      if (isSamePrice(shown, reserved)) openPayment();
      else setHasPriceChanged(true);
    } catch (error) {
      if ((await askOrder(shown.id)) !== 'paid') throw error;
      keepOrder(toJourneyOrder(shown));
      openPayment();
    }
  };

  /** An order whose payment was left may be paid by now. The payment looks into that, and leads home or back. */
  const goToPayment = async (shown: BookingDetails) => {
    if (await mayBePaid(shown.id)) openPayment();
    else await reserve(shown);
  };

  const handleGoToPayment = async () => {
    if (!order || isRunning.current) return;
    isRunning.current = true;
    setIsBusy(true);
    setHasPriceChanged(false);
    try {
      if (!(await isStepfareSwitchSaved(order.id))) return;
      await (order.order.totalPrice.value === 0 ? handleZeroPaymentOrders(order) : goToPayment(order));
    } catch (error) {
      showOrderFailure(error, payActionTexts('initiate_order_failed_generic_message'));
    } finally {
      isRunning.current = false;
      setIsBusy(false);
    }
  };
  return { handleGoToPayment, isBusy, hasPriceChanged, isPaymentDrawerOpen, setIsPaymentDrawerOpen };
}
