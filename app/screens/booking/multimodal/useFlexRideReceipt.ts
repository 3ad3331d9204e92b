import { MultiModalBookingStackRoute } from '../../../core/navigation/routes/MultiModalBookingStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { BookingDetails } from '../../../travel/orders/orderRecords';

/** Returns what opens the receipt for a ride on a flex ticket. Undefined for other orders. */
export function useFlexRideReceipt({
  flexTicketBookingDetails,
}: BookingDetails): ((bookingDetails: BookingDetails) => void) | undefined {
  const navigation = useNavigation();
  if (!flexTicketBookingDetails?.isFlexTicketRide) return undefined;
  return (bookingDetails) => navigation.navigate(MultiModalBookingStackRoute.FLEX_RIDE_RECEIPT, { bookingDetails });
}
