import type { Ticket } from '../../../travel/trips/olderTicket';

interface TicketInspectionContainerProps {
  ticket: Ticket | undefined;
  isVisible: boolean;
  onClose: () => void;
}

/** The codes of older tickets are still to come. */
export const TicketInspectionContainer = (_props: TicketInspectionContainerProps) => null;
