import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Button } from '../../../design-system/Button';
import { AccommodationType } from '../../../travel/offers/AccommodationType';
import { getSignedPriceString } from '../../../travel/offers/getSignedPriceString';
import type { AccommodationOnLeg } from '../../../travel/offers/LegInGroup';
import type { BookedLeg, BookedSegment } from '../../../travel/orders/journeyRecords';
import { changeAccommodationV2 } from '../../../travel/orders/orderApi';
import type { BookingDetails } from '../../../travel/orders/orderRecords';

const events = createAnalyticsEvents('REBUY_SINGLE_TICKET_SEAT_RESERVATION');

interface ChangeToOrdinarySeatProps {
  availableAccommodations: AccommodationOnLeg[];
  selectedAccommodation: AccommodationOnLeg | null;
  leg: Pick<BookedLeg, 'originalLeg'>;
  segment: Pick<BookedSegment, 'id'>;
  bookingDetails: BookingDetails;
  isLoading: boolean;
  /** Changes the order and shows its own error message on failure. */
  onUpdateBooking: (change: () => Promise<BookingDetails>) => Promise<void>;
}

/** Changes to an ordinary seat, at what that costs or saves. */
export function ChangeToOrdinarySeat({
  availableAccommodations,
  selectedAccommodation,
  leg,
  segment,
  bookingDetails,
  isLoading,
  onUpdateBooking,
}: ChangeToOrdinarySeatProps) {
  const seat = availableAccommodations.find(
    ({ accommodationType }) => accommodationType === AccommodationType.STANDARD_SEATING,
  );
  if (!seat || seat.name === selectedAccommodation?.name) return null;
  const value = (seat.price?.value ?? 0) - (selectedAccommodation?.price?.value ?? 0);
  const change = () => {
    events.REBUY_SINGLE_TICKET_SEAT_RESERVATION();
    void onUpdateBooking(() =>
      changeAccommodationV2(bookingDetails.id, segment.id, leg.originalLeg.id, seat.accommodationType),
    );
  };
  return (
    <Button variant="tertiary" size="md" marginTop={2} isLoading={isLoading} onPress={change}>
      {`${seat.name} ${getSignedPriceString({ value, currency: bookingDetails.order.totalPrice.currency })}`}
    </Button>
  );
}
