import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import { useBookingContext } from '../../../../travel/orders/BookingContextProvider';
import { hasMultiModalBookingDetails } from '../../../../travel/orders/bookingState';
import { MissingBooking } from '../MissingBooking';
import type { OrderSummaryParams } from '../multiModalParams';
import { OrderSummaryContainer } from './OrderSummaryContainer';

/** The last look at what is bought. */
export function OrderSummaryScreen() {
  const { itineraryOffers = [] } = useRouteParams<OrderSummaryParams>();
  const { bookingState } = useBookingContext();
  return hasMultiModalBookingDetails(bookingState) ? (
    <OrderSummaryContainer bookingState={bookingState} itineraryOffers={itineraryOffers} />
  ) : (
    <MissingBooking />
  );
}
