import { useEffect, useState } from 'react';
import { useRedraw } from '../../../core/lifecycle/useRedraw';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { getReservationDataForTicket } from '../../../travel/seat-reservations/seatReservationApi';
import type { JourneyReservation, JourneyReservationLeg } from '../../../travel/seat-reservations/seatReservationData';
import { sortByDepartureTime } from '../../../travel/seat-reservations/sortByDepartureTime';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { isPeriodTicketWithSeatReservations } from '../../../travel/trips/ticketActions/olderTicketOffers';
import { isJourneyActive } from './isJourneyActive';

const isUnderWay = ({ departureTime, arrivalTime }: JourneyReservationLeg | JourneyReservation) =>
  isJourneyActive(departureTime, arrivalTime);

/** The leg on which the holder of a period ticket sits now. */
export function useActiveSeatReservation(ticket: Ticket): JourneyReservationLeg | undefined {
  const { ticketId } = ticket;
  const hasReservations = isPeriodTicketWithSeatReservations(ticket);
  const [journeys, setJourneys] = useState<JourneyReservation[]>([]);
  useEffect(() => {
    if (!hasReservations) return;
    getReservationDataForTicket(ticketId)
      .then(({ journeyReservations }) => setJourneys([...journeyReservations].sort(sortByDepartureTime)))
      .catch(doNothingAndReturnUndefined);
  }, [hasReservations, ticketId]);
  useRedraw(60_000); // the next train begins while the ticket is shown
  return journeys.find(isUnderWay)?.legs.find(isUnderWay);
}
