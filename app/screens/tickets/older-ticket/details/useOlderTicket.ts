import type { Ticket } from '../../../../travel/trips/olderTicket';
import { useHeldTicket } from '../../../../travel/trips/trips-state/useHeldTicket';

/** The ticket as it is by now. One that was taken away while its details were open looks like any other cancelled one. */
export function useOlderTicket(given: Ticket): Ticket {
  const { ticket, isGone } = useHeldTicket(given);
  return isGone ? { ...ticket, isCancelled: true } : ticket;
}
