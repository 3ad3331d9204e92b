import { useBookingContext } from '../../../../travel/orders/BookingContextProvider';
import { hasMultiModalBookingDetails } from '../../../../travel/orders/bookingState';
import { MissingBooking } from '../MissingBooking';
import { ContactInformation } from './ContactInformation';

/** Who travels, and how to reach them when the journey changes. */
export function ContactInformationScreen() {
  const { bookingState } = useBookingContext();
  return hasMultiModalBookingDetails(bookingState) ? (
    <ContactInformation bookingState={bookingState} />
  ) : (
    <MissingBooking />
  );
}
