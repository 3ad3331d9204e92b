import { getUserId } from '../../../../core/session/userId';
import { fetchCancelledTrips } from '../../../../travel/trips/api/fetchPastTrips';
import { refundTicket } from '../../../../travel/trips/api/olderTicketApi';
import { removeActiveTicket } from '../../../../travel/trips/trips-state/activeTrips';
import { reloadCancelledTrips } from '../../../../travel/trips/trips-state/cancelledTrips';
import { isSameTicket } from '../../../../travel/trips/ValidationData';
import { createCancellation } from '../../../compensation/refunds/createCancellation';

async function isCancelled(ticketId: string): Promise<boolean> {
  if (!getUserId()) throw new Error('Nobody is signed in');
  const { tickets } = await fetchCancelledTrips();
  return tickets.some((ticket) => isSameTicket(ticket.ticketId, ticketId));
}

/** For tickets of the older kind, by their ids. */
export const { cancel: cancelTicket, settle: settleTicketCancellation } = createCancellation({
  getKey: (ticketId: string) => ticketId,
  request: refundTicket,
  isCancelled,
  remove: (ticketId) => {
    removeActiveTicket(ticketId);
    reloadCancelledTrips();
  },
});
