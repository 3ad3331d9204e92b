import type { ViewProps } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { isSeasonTicketBus } from '../../../travel/seat-reservations/reservationTickets';
import { isStationBasedSeasonOrZoneTrip } from '../../../travel/trips/itemKinds';
import type { SeasonOrZoneTrip } from '../../../travel/trips/trip';
import { ReservationInfo } from '../../seat-reservation/on-ticket/ReservationInfo';
import { SeatReservation } from '../../seat-reservation/on-ticket/SeatReservation';
import { SpotReservationBox } from '../../seat-reservation/on-ticket/SpotReservationBox';

interface TicketReservationsProps {
  trip: SeasonOrZoneTrip;
  onLayout: ViewProps['onLayout'];
  scrollToBeginningOfSeatReservation: () => void;
}

/** Reservations of places on a bus or seats on a train, if the ticket allows them. */
export function TicketReservations({ trip, onLayout, ...scroll }: TicketReservationsProps) {
  const navigation = useNavigation();
  const isBusTicket = isSeasonTicketBus(trip);
  const hasSeats =
    trip.seasonAndZoneTicketInformation.isEligibleForSeatReservation && isStationBasedSeasonOrZoneTrip(trip);
  if (!isBusTicket && !hasSeats) return null;
  const block = { trip, navigation, infoComponent: <ReservationInfo isBusTicket={isBusTicket} /> };
  return (
    <Box onLayout={onLayout}>
      {isBusTicket ? <SpotReservationBox {...block} /> : <SeatReservation {...block} {...scroll} />}
    </Box>
  );
}
