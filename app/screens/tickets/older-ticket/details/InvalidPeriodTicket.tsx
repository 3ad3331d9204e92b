import { DashedLine } from '../../../../components/layout/DashedLine';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { isCancelled, isExpired, isTransferable } from '../../../../travel/trips/olderTicketRules';
import { olderDetailsTexts as text } from '../olderDetailsTexts';
import { TicketValidityArea } from '../TicketValidityArea';
import { TransferTicketButton } from '../TransferTicketButton';
import { formatTime } from './formatTime';
import { TicketStatusText } from './TicketStatusText';

function getTimeText(ticket: Ticket): string | undefined {
  const { cancelledAt, validTo } = ticket;
  if (isCancelled(ticket)) return cancelledAt && `${text('cancelled_text')} ${formatTime(cancelledAt)}`;
  return isExpired(ticket) ? `${text('ticket_expired_at')} ${formatTime(validTo)}` : undefined;
}

/** An expired or cancelled period ticket. */
export const InvalidPeriodTicket = ({ ticket }: { ticket: Ticket }) => (
  <Box backgroundColor="white" padding={3} gap={2}>
    <TicketValidityArea ticket={ticket} />
    <DashedLine />
    {isTransferable(ticket) ? <TransferTicketButton ticket={ticket} /> : null}
    <TicketStatusText ticket={ticket} />
    <Text variant="sm" color="dimGrey" textAlign="right">
      {getTimeText(ticket)}
    </Text>
  </Box>
);
