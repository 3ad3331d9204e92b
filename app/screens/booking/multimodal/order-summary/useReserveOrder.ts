import { useEffect, useEffectEvent, useRef } from 'react';
import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';
import { MultiModalBookingStackRoute } from '../../../../core/navigation/routes/MultiModalBookingStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useIsAppRegionSweden } from '../../../../core/texts/appRegionState';
import { useBookingContext } from '../../../../travel/orders/BookingContextProvider';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { isPossiblyPaid } from '../../../payment/outcome/isPossiblyPaid';
import { isFree } from '../../../payment/pay-action/getPayButtonText';
import { bookingRules } from '../../bookingRules';
import { usePayOrder } from '../../order-payment/usePayOrder';
import { needsContactStep } from '../contact/needsContactStep';
import { useFlexRideReceipt } from '../useFlexRideReceipt';

const analyticsEvents = createAnalyticsEvents('TP_TO_PAYMENT_BUTTON_PRESSED');

const RESERVED_FOR = bookingRules.minutesReserved * 60_000;

/** Reserves the order when its summary opens, and again before the payment if that failed or was too long ago. */
export function useReserveOrder(shown: BookingDetails, openPayment: () => void) {
  const navigation = useNavigation();
  const isSweden = useIsAppRegionSweden();
  const { bookItinerary, showFailure } = useBookingContext();
  const { payOrder, progress, setProgress, hasPriceChanged, setHasPriceChanged } = usePayOrder();
  const openReceipt = useFlexRideReceipt(shown);
  const reservedSince = useRef(Number.NEGATIVE_INFINITY);

  const reserve = async (): Promise<BookingDetails | undefined> => {
    const reserved = await bookItinerary();
    reservedSince.current = reserved ? Date.now() : Number.NEGATIVE_INFINITY;
    return reserved;
  };

  /** An unfinished payment may have gone through. In that case, the drawer finds out and leads home or back. */
  const arrive = async () => {
    setProgress({ state: 'loading' });
    if (!(await isPossiblyPaid(shown.id))) {
      const reserved = await reserve();
      setHasPriceChanged(reserved !== undefined && reserved.order.totalPrice.value !== shown.order.totalPrice.value);
    } else if (!isFree(shown) && navigation.isFocused()) openPayment();
    setProgress({ state: 'hasNoValue' });
  };
  const arriveNow = useEffectEvent(arrive);
  useEffect(() => void arriveNow(), []);

  const goToPayment = async () => {
    analyticsEvents.TP_TO_PAYMENT_BUTTON_PRESSED({ origin: 'order-summary' });
    await payOrder(shown, {
      prepare: async () => (Date.now() - reservedSince.current < RESERVED_FOR ? shown : reserve()),
      openMissingStep(order) {
        const isMissing = needsContactStep(order, isSweden);
        if (isMissing) navigation.navigate(MultiModalBookingStackRoute.CONTACT_INFORMATION);
        return isMissing;
      },
      openCheckout: openPayment,
      openReceipt,
      onFailure: (error, defaultText) => showFailure(error, shown.id, defaultText),
    });
  };
  return { goToPayment, progress, hasPriceChanged };
}
