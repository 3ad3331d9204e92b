import { useEffect, useRef, useState } from 'react';
import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';
import { MultiModalBookingStackRoute } from '../../../../core/navigation/routes/MultiModalBookingStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import type { LocalLoadable } from '../../../../core/remoteData/LocalLoadable';
import { useIsAppRegionSweden } from '../../../../core/texts/appRegionState';
import { useBookingContext } from '../../../../travel/orders/BookingContextProvider';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { useReloadStepfarePeriods } from '../../../../travel/period-discounts/useStepfarePeriods';
import { mayBePaid } from '../../../payment/outcome/mayBePaid';
import { usePayAction } from '../../../payment/pay-action/usePayAction';
import { isStepfareSwitchSaved } from '../../../period-discounts/activation/stepfareStart';
import { useResetSearch } from '../../order-payment/useResetSearch';
import { mustTellContact } from '../contact/mustTellContact';
import { useFlexRideReceipt } from '../useFlexRideReceipt';

const analyticsEvents = createAnalyticsEvents('TP_TO_PAYMENT_BUTTON_PRESSED');

/** Reserves the order when its summary opens, and again at the press of the button when that has failed. */
export function useGoToPayment(shown: BookingDetails, openPayment: () => void) {
  const navigation = useNavigation();
  const isSweden = useIsAppRegionSweden();
  const { bookItinerary } = useBookingContext();
  const { handlePayInitiated } = usePayAction();
  const resetSearch = useResetSearch();
  const openReceipt = useFlexRideReceipt(shown);
  const reloadStepfarePeriods = useReloadStepfarePeriods();
  const [progress, setProgress] = useState<LocalLoadable<never>>({ state: 'hasNoValue' });
  const [hasPriceChanged, setHasPriceChanged] = useState(false);
  const isReserved = useRef(false);
  const isRunning = useRef(false);

  /** Resolves with whether the traveller may go on at the price that is shown. */
  const reserve = async (): Promise<boolean> => {
    setProgress({ state: 'loading' });
    const mayGoOn = await tryToReserve();
    setProgress({ state: 'hasNoValue' });
    return mayGoOn;
  };
  const tryToReserve = async (): Promise<boolean> => {
    // A payment that was left may have gone through by now. The drawer looks into that, and leads home or back.
    if (await mayBePaid(shown.id)) {
      if (navigation.isFocused()) openPayment();
      return false;
    }
    const reserved = await bookItinerary();
    isReserved.current = reserved !== undefined;
    const isSamePrice = reserved?.order.totalPrice.value === shown.order.totalPrice.value;
    setHasPriceChanged(isReserved.current && !isSamePrice);
    return isReserved.current && isSamePrice;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, for this visit
  useEffect(() => void reserve(), []);

  const goOn = () => {
    if (mustTellContact(shown, isSweden)) navigation.navigate(MultiModalBookingStackRoute.CONTACT_INFORMATION);
    else
      handlePayInitiated(shown, {
        openCheckout: openPayment,
        onConfirmed: resetSearch,
        onStepfareQualified: reloadStepfarePeriods,
        openReceipt,
        setProgress,
      });
  };

  const goToPayment = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    analyticsEvents.TP_TO_PAYMENT_BUTTON_PRESSED({ origin: 'order-summary' });
    setProgress({ state: 'loading' });
    const isSaved = await isStepfareSwitchSaved(shown.id);
    setProgress({ state: 'hasNoValue' });
    if (isSaved && (isReserved.current || (await reserve()))) goOn();
    isRunning.current = false;
  };
  return { goToPayment, progress, hasPriceChanged };
}
