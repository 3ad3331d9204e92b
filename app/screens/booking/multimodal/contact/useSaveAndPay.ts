import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useBookingContext } from '../../../../travel/orders/BookingContextProvider';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { orderTexts } from '../../../../travel/orders/orderTexts';
import { usePayOrder } from '../../order-payment/usePayOrder';
import { useFlexRideReceipt } from '../useFlexRideReceipt';
import { type MultiModalContactEntries, toTravellersToSave } from './contactEntries';

const analyticsEvents = createAnalyticsEvents('TP_TO_PAYMENT_BUTTON_PRESSED');

/** Saves the entries in the order, then pays the order that the backend returns. */
export function useSaveAndPay(booking: BookingDetails, entries: MultiModalContactEntries, openPayment: () => void) {
  const navigation = useNavigation();
  const { setTravellerInformation, showFailure } = useBookingContext();
  const { payOrder, progress, hasPriceChanged } = usePayOrder();
  const openReceipt = useFlexRideReceipt(booking);

  /** Resolves with the order to pay, or undefined if the traveller has left the screen. */
  const save = async (): Promise<BookingDetails | undefined> => {
    const travellers = toTravellersToSave(booking, entries);
    try {
      const saved = travellers.length > 0 ? await setTravellerInformation(travellers) : booking;
      return navigation.isFocused() ? saved : undefined;
    } catch (error) {
      showFailure(error, booking.id, orderTexts('create_order'));
      return undefined;
    }
  };
  const saveAndPay = async () => {
    analyticsEvents.TP_TO_PAYMENT_BUTTON_PRESSED({ origin: 'contact-information' });
    await payOrder(booking, {
      prepare: save,
      openCheckout: openPayment,
      openReceipt,
      onFailure: (error, defaultText) => showFailure(error, booking.id, defaultText),
    });
  };
  return { saveAndPay, progress, hasPriceChanged };
}
