import { useRef } from 'react';
import { inTime } from '../../../core/lifecycle/inTime';
import { useNewest } from '../../../core/lifecycle/newest';
import { getTicketIdOfType } from '../../../travel/seat-reservations/reservationTickets';
import { getReservationDataForTicket } from '../../../travel/seat-reservations/seatReservationApi';
import type { SeatReservationData } from '../../../travel/seat-reservations/seatReservationData';
import { JourneyType } from '../../../travel/trips/ticketEnumerations';
import type { Trip } from '../../../travel/trips/trip';

/** Milliseconds for which a search waits to know what is reserved. */
const PATIENCE = 10_000;

/** What is reserved with a ticket, read anew on demand. The answer to an older question never counts. */
export function useReservations(trip: Trip, updateReservationData: (data: SeatReservationData) => void) {
  const newest = useNewest();
  const data = useRef<SeatReservationData>(undefined);
  const newestLoad = useRef<Promise<void>>(undefined);
  const load = async () => {
    const isNewest = newest.begin();
    data.current = undefined;
    const ticketId = getTicketIdOfType(trip, JourneyType.SEASON_STATION) ?? getTicketIdOfType(trip, JourneyType.ZONE);
    const found = ticketId ? await getReservationDataForTicket(ticketId).catch(() => undefined) : undefined;
    if (!found || !isNewest()) return;
    data.current = found;
    updateReservationData(found);
  };
  const fetchReservations = () => {
    newestLoad.current = load();
  };
  /** A slow answer is not waited for any longer. */
  const getReservations = async () => {
    if (newestLoad.current) await inTime(newestLoad.current, PATIENCE);
    return data.current?.journeyReservations ?? [];
  };
  return { fetchReservations, getReservations };
}
