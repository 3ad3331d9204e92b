import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { useScreenData } from '../../../core/remoteData/useScreenData';
import { getReservationDataForTicket } from '../../../travel/seat-reservations/seatReservationApi';
import type { JourneyReservation, JourneyReservationLeg } from '../../../travel/seat-reservations/seatReservationData';
import { sortByDepartureTime } from '../../../travel/seat-reservations/sortByDepartureTime';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { isPeriodTicketWithSeatReservations } from '../../../travel/trips/olderTicketRules';
import { isJourneyActive } from './isJourneyActive';

const isUnderWay = ({ departureTime, arrivalTime }: JourneyReservationLeg | JourneyReservation) =>
  isJourneyActive(departureTime, arrivalTime);

/** The seat reservation that a period ticket's holder is using now. */
export function useActiveSeatReservation(ticket: Ticket): JourneyReservationLeg | undefined {
  const { ticketId } = ticket;
  const hasReservations = isPeriodTicketWithSeatReservations(ticket);
  const [reservations] = useScreenData(
    async () => (hasReservations ? (await getReservationDataForTicket(ticketId)).journeyReservations : []),
    [hasReservations, ticketId],
  );
  useRerenderEvery(60_000); // the next train may depart while the ticket is shown
  const journeys = reservations.type === 'success' ? reservations.body : [];
  return [...journeys].sort(sortByDepartureTime).find(isUnderWay)?.legs.find(isUnderWay);
}
