import type { Navigation } from '../../../core/navigation/useNavigation';
import { getTicketIdOfType } from '../../../travel/seat-reservations/reservationTickets';
import { JourneyType } from '../../../travel/trips/ticketEnumerations';
import type { SeasonOrZoneTrip } from '../../../travel/trips/trip';
import { useReservedSeats } from '../on-ticket/useReservedSeats';
import { SeatReservationCard } from './SeatReservationCard';
import { SeatReservationCardPlaceholder } from './SeatReservationCardPlaceholder';

interface SeatReservationHomeCardProps {
  trip: SeasonOrZoneTrip;
  navigation: Navigation;
}

/** The day's seats of a season ticket. */
export function SeatReservationHomeCard({ trip, navigation }: SeatReservationHomeCardProps) {
  const ticketId = getTicketIdOfType(trip, JourneyType.SEASON_STATION);
  const seats = useReservedSeats(trip, ticketId, navigation);
  return seats.isFetchingReservationData ? (
    <SeatReservationCardPlaceholder />
  ) : (
    <SeatReservationCard
      trip={trip}
      journeyReservations={seats.seatReservationData?.journeyReservations}
      navigateToSeatDepartures={seats.navigateToSeatDepartures}
    />
  );
}
