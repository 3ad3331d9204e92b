import { useRef, useState } from 'react';
import { errorTxt } from '../../../../components/dialogs/alertTexts';
import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import type { LocalLoadable } from '../../../../core/remoteData/LocalLoadable';
import { useBookingContext } from '../../../../travel/orders/BookingContextProvider';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { useReloadStepfarePeriods } from '../../../../travel/period-discounts/useStepfarePeriods';
import { mayBePaid } from '../../../payment/outcome/mayBePaid';
import { usePayAction } from '../../../payment/pay-action/usePayAction';
import { useResetSearch } from '../../order-payment/useResetSearch';
import { useFlexRideReceipt } from '../useFlexRideReceipt';
import { type ContactEntries, toTravellersToSave } from './contactEntries';

const analyticsEvents = createAnalyticsEvents('TP_TO_PAYMENT_BUTTON_PRESSED');

/** Puts the entries on the order, and pays the order that comes back. */
export function useSaveAndPay(booking: BookingDetails, entries: ContactEntries, openPayment: () => void) {
  const navigation = useNavigation();
  const { setTravellerInformation, showFailure } = useBookingContext();
  const { handlePayInitiated } = usePayAction();
  const resetSearch = useResetSearch();
  const openReceipt = useFlexRideReceipt(booking);
  const reloadStepfarePeriods = useReloadStepfarePeriods();
  const [progress, setProgress] = useState<LocalLoadable<never>>({ state: 'hasNoValue' });
  const isRunning = useRef(false);

  /** Resolves with the order to pay; with nothing when a payment or the traveller has gone another way. */
  const save = async (): Promise<BookingDetails | undefined> => {
    // A payment that was left may have gone through by now. The drawer looks into that, and leads home or back.
    if (await mayBePaid(booking.id)) {
      openPayment();
      return undefined;
    }
    const travellers = toTravellersToSave(booking, entries);
    const saved = travellers.length > 0 ? await setTravellerInformation(travellers) : booking;
    return navigation.isFocused() ? saved : undefined;
  };
  const saveAndPay = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    analyticsEvents.TP_TO_PAYMENT_BUTTON_PRESSED({ origin: 'contact-information' });
    setProgress({ state: 'loading' });
    const saved = await save().catch((error) => {
      showFailure(error, booking.id, errorTxt('create_order'));
      return undefined;
    });
    setProgress({ state: 'hasNoValue' });
    isRunning.current = false;
    if (saved)
      handlePayInitiated(saved, {
        openCheckout: openPayment,
        onConfirmed: resetSearch,
        onStepfareQualified: reloadStepfarePeriods,
        openReceipt,
        setProgress,
      });
  };
  return { saveAndPay, progress };
}
