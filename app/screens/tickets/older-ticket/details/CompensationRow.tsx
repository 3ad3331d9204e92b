import moment from 'moment-timezone';
import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { RefundKroneOutline24Icon } from '../../../../design-system/icons';
import { OPERATORS } from '../../../../travel/operators/OperatorLogo';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { Operators } from '../../../../travel/trips/ticketEnumerations';
import { CompensationAndDiscountSeasonAndZoneTicketScreen } from '../../../compensation/information/CompensationAndDiscountSeasonAndZoneTicketScreen';
import { periodTicketDetailsTexts as text } from '../periodTicketDetailsTexts';
import { ActionRow } from './ActionRow';

/** Older tickets name their company in any case, and one of them in two ways. */
function getOperator({ operator, operatorDisplayName: displayName }: Ticket) {
  const id = operator.toUpperCase() || Operators.TAVO;
  return { id: id === OPERATORS.SJ ? Operators.SJ_NORD : id, displayName: displayName || operator };
}

interface CompensationRowProps {
  ticket: Ticket;
  /** For the app's own journeys, which have a form for each order. */
  openOwnForm?: () => void;
}

/** Once a ticket for trains has begun: to the company that answers for it. */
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
