import moment from 'moment-timezone';
import { GreyLine } from '../../../../components/layout/GreyLine';
import { DateFormat, getFormattedDate } from '../../../../core/formatting/DateFormat';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { isCancelled, isTransferable } from '../../../../travel/trips/olderTicketRules';
import { olderDetailsTexts as text } from '../olderDetailsTexts';
import { TransferTicketButton } from '../TransferTicketButton';
import { formatTime } from './formatTime';
import { LegLine } from './LegLine';
import { TicketStatusText } from './TicketStatusText';

/** An expired or cancelled ticket for a journey. */
export function InvalidSingleTicket({ ticket }: { ticket: Ticket }) {
  const { legs = [], validFrom, validTo, cancelledAt } = ticket;
  return (
    <Box backgroundColor="white" padding={3} gap={2}>
      <Box flexDirection="row" gap={2}>
        <LegLine />
        <Box flex={1} gap={2}>
          <Stop name={ticket.stationFrom} time={legs[0]?.departureTime ?? validFrom} />
          <GreyLine />
          <TicketStatusText ticket={ticket} />
          {isTransferable(ticket) ? <TransferTicketButton ticket={ticket} /> : null}
          <Stop name={ticket.stationTo} time={legs.at(-1)?.arrivalTime ?? validTo} />
        </Box>
      </Box>
      {isCancelled(ticket) && cancelledAt ? (
        <Text variant="sm" color="dimGrey" textAlign="center">
          {`${text('cancelled_text')} ${formatTime(cancelledAt)}`}
        </Text>
      ) : null}
    </Box>
  );
}

/** Shows no track: nobody needs it after the journey. */
const Stop = ({ name, time }: { name: string; time: string }) => (
  <Box flexDirection="row" gap={2}>
    <Box flex={1}>
      <Text variant="md">{name}</Text>
      <Text variant="xl-display">{getFormattedDate(moment(time), DateFormat.Time)}</Text>
    </Box>
    <Box alignItems="center">
      <Text variant="sm">{text('ticket_details_track')}</Text>
      <Text variant="xl-display" fontWeight="bold">
        -
      </Text>
    </Box>
  </Box>
);
