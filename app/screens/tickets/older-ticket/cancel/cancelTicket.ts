import { LogSource } from '../../../../core/logging/LogSource';
import { userIdAtom } from '../../../../core/session/userIdAtom';
import { appStore } from '../../../../core/state/appStore';
import { fetchCancelledTrips } from '../../../../travel/trips/api/fetchPastTrips';
import { refundTicket } from '../../../../travel/trips/api/olderTicketApi';
import { createCancellation } from '../../../../travel/trips/cancellation/createCancellation';
import { removeActiveTicket } from '../../../../travel/trips/trips-state/activeTrips';
import { reloadCancelledTrips } from '../../../../travel/trips/trips-state/cancelledTrips';
import { isSameTicket } from '../../../../travel/trips/ValidationData';

async function isCancelled(ticketId: string): Promise<boolean> {
  if (!appStore.get(userIdAtom)) throw new Error('Nobody is signed in');
  const { tickets } = await fetchCancelledTrips();
  return tickets.some((ticket) => isSameTicket(ticket.ticketId, ticketId));
}

/** Cancels a ticket of the older kind, given its id. */
export const { cancel: cancelTicket, checkAgain: checkTicketCancellation } = createCancellation({
  getKey: (ticketId: string) => ticketId,
  getLogSource: () => LogSource.TICKETS,
  request: refundTicket,
  isCancelled,
  onCancelled: (ticketId) => {
    removeActiveTicket(ticketId);
    reloadCancelledTrips();
  },
});
