import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { canShowInspectionButtonForTicket } from '../../../../travel/trips/inspectionRules';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { OlderTicketSheet } from '../../../inspection/older-ticket/OlderTicketSheet';

/** The sheet for the inspector over a ticket's details. It looks for the code before anybody asks, if there is one. */
export function useOlderInspection(ticket: Ticket) {
  const { isOpen, onOpen, onClose } = useDisclosure();
  const isNeeded = isOpen || canShowInspectionButtonForTicket(ticket);
  return {
    openInspection: onOpen,
    sheet: <OlderTicketSheet ticket={isNeeded ? ticket : undefined} isVisible={isOpen} onClose={onClose} />,
  };
}
