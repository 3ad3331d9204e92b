import type { Ticket } from '../../../../travel/trips/olderTicket';

export interface TicketHeaderProps {
  ticket: Ticket;
  /** Called when the ticket expires. */
  onTicketStateChange: () => void;
  onInspectionClicked: (ticket: Ticket) => void;
}
