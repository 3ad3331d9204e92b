import type { Ticket } from '../../../../travel/trips/olderTicket';
import { useHeldTicket } from '../../../../travel/trips/trips-state/useHeldTicket';

/** The newest version of the ticket. A ticket that was removed while its details were open is shown as cancelled. */
export function useOlderTicket(given: Ticket): Ticket {
  const { ticket, isGone } = useHeldTicket(given);
  return isGone ? { ...ticket, isCancelled: true } : ticket;
}
