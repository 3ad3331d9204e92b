import { useRef } from 'react';
import { useLatestRequest } from '../../../core/lifecycle/latestRequest';
import { waitAtMost } from '../../../core/lifecycle/waitAtMost';
import { getTicketIdOfType } from '../../../travel/seat-reservations/reservationTickets';
import { getReservationDataForTicket } from '../../../travel/seat-reservations/seatReservationApi';
import type { SeatReservationData } from '../../../travel/seat-reservations/seatReservationData';
import { JourneyType } from '../../../travel/trips/ticketEnumerations';
import type { Trip } from '../../../travel/trips/trip';

/** Milliseconds that a search waits for the reservations. */
const PATIENCE = 10_000;

/** The reservations of a ticket, reloaded on demand. Ignores answers to older requests. */
export function useReservations(trip: Trip, updateReservationData: (data: SeatReservationData) => void) {
  const latestRequest = useLatestRequest();
  const data = useRef<SeatReservationData>(undefined);
  const newestLoad = useRef<Promise<void>>(undefined);
  const load = async () => {
    const isNewest = latestRequest.begin();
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
  /** Resolves with an empty list if the answer takes too long. */
  const getReservations = async () => {
    if (newestLoad.current) await waitAtMost(newestLoad.current, PATIENCE);
    return data.current?.journeyReservations ?? [];
  };
  return { fetchReservations, getReservations };
}
