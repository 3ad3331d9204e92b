import { useRouteParams } from '../../../core/navigation/useRouteParams';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { useActiveTrips } from '../../../travel/trips/trips-state/activeTrips';

/** The ticket that the screen was opened with, as it is by now. */
export function useCurrentTicket(): Ticket | undefined {
  const { ticket: given } = useRouteParams<{ ticket: Ticket }>();
  const activeTrips = useActiveTrips();
  const tickets = activeTrips.state === 'hasValue' ? activeTrips.contents.tickets : [];
  return tickets.find(({ ticketId }) => ticketId === given?.ticketId) ?? given;
}
