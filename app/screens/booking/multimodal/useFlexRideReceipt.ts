import { MultiModalBookingStackRoute } from '../../../core/navigation/routes/MultiModalBookingStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { useUsableFlexTicket } from '../../../travel/passengers/planner-passengers/useUsableFlexTicket';

/** Opens the receipt of a ride on a flex ticket; nothing when the traveller searched without one. */
export function useFlexRideReceipt(): ((bookingDetails: BookingDetails) => void) | undefined {
  const navigation = useNavigation();
  const flexTicket = useUsableFlexTicket();
  return (
    flexTicket &&
    ((bookingDetails) => navigation.navigate(MultiModalBookingStackRoute.FLEX_RIDE_RECEIPT, { bookingDetails }))
  );
}
