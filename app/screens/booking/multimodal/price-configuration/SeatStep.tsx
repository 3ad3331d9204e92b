import { useIsMounted } from '../../../../core/lifecycle/useIsMounted';
import { useBookingContext } from '../../../../travel/orders/BookingContextProvider';
import type { BookedSegment } from '../../../../travel/orders/journeyRecords';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { SeatReservationWhileBuying } from '../../../seat-reservation/while-buying/SeatReservationWhileBuying';

interface SeatStepProps {
  bookingDetails: BookingDetails;
  segment: BookedSegment;
  currentLegIndex: number;
  onClose: () => void;
  onContinue: () => void;
}

/** The seat map of a leg. Always reloads the order, which may have new seats. */
export function SeatStep({ onClose, onContinue, ...leg }: SeatStepProps) {
  const { getBookingDetails } = useBookingContext();
  const isShown = useIsMounted();
  return (
    <SeatReservationWhileBuying
      {...leg}
      goBack={() => {
        onClose();
        void getBookingDetails();
      }}
      onSuccess={async () => {
        await getBookingDetails();
        // The traveller may have closed the map before the answer came.
        if (isShown.current) onContinue();
      }}
    />
  );
}
