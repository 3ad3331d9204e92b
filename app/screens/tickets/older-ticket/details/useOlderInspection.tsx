import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { canShowInspectionButtonForTicket } from '../../../../travel/trips/inspectionRules';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { OlderTicketSheet } from '../../../inspection/older-ticket/OlderTicketSheet';

/** The inspection sheet for an older ticket. It starts loading the code before it is opened, if the ticket has one. */
export function useOlderInspection(ticket: Ticket) {
  const { isOpen, onOpen, onClose } = useDisclosure();
  const isNeeded = isOpen || canShowInspectionButtonForTicket(ticket);
  return {
    openInspection: onOpen,
    sheet: <OlderTicketSheet ticket={isNeeded ? ticket : undefined} isVisible={isOpen} onClose={onClose} />,
  };
}
