import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { isSeasonTicketBus } from '../../../travel/seat-reservations/reservationTickets';
import { BusDepartures } from '../bus-spot/BusDepartures';
import type { SeatReservationDeparturesParams } from './SeatReservationParams';
import { TrainDepartures } from './TrainDepartures';

/** A link or a restored browser page may lead here without a ticket: there is nothing to show then. */
export function SeatReservationDeparturesScreen() {
  const params = useRouteParams<SeatReservationDeparturesParams>();
  if (!params.trip) return null;
  if (isSeasonTicketBus(params.trip)) return <BusDepartures trip={params.trip} />;
  return <TrainDepartures {...(params as SeatReservationDeparturesParams)} />;
}
