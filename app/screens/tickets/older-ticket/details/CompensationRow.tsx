import moment from 'moment-timezone';
import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { RefundKroneOutline24Icon } from '../../../../design-system/icons';
import { OPERATORS } from '../../../../travel/operators/OperatorLogo';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { Operators } from '../../../../travel/trips/ticketEnumerations';
import { CompensationAndDiscountSeasonAndZoneTicketScreen } from '../../../compensation/information/CompensationAndDiscountSeasonAndZoneTicketScreen';
import { periodTicketDetailsTexts as text } from '../periodTicketDetailsTexts';
import { ActionRow } from './ActionRow';

/** Operator ids come in upper or lower case, and one operator has two ids. */
function getOperator({ operator, operatorDisplayName: displayName }: Ticket) {
  const id = operator.toUpperCase() || Operators.TAVO;
  return { id: id === OPERATORS.SJ ? Operators.SJ_NORD : id, displayName: displayName || operator };
}

interface CompensationRowProps {
  ticket: Ticket;
  /** Opens the claim form for an order. Exists only for this operator's own journeys. */
  openOwnForm?: () => void;
}

/** Leads to compensation from the responsible operator. Hidden for buses and before the ticket starts. */
export function CompensationRow({ ticket, openOwnForm }: CompensationRowProps) {
  const { isOpen, onOpen, onClose } = useDisclosure();
  if (ticket.isBusTicket || moment(ticket.validFrom).isAfter(moment())) return null;
  const operator = getOperator(ticket);
  const openForm = operator.id === Operators.TAVO ? openOwnForm : undefined;
  return (
    <>
      <ActionRow
        icon={<RefundKroneOutline24Icon />}
        text={text('compensation_and_discount_title_no')}
        onPress={openForm ?? onOpen}
      />
      <CompensationAndDiscountSeasonAndZoneTicketScreen isVisible={isOpen} onClose={onClose} operator={operator} />
    </>
  );
}
