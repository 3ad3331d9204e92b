import moment from 'moment-timezone';
import { View } from 'react-native';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { dateTexts } from '../../../core/formatting/dateTexts';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { OperatorLogo } from '../../../travel/operators/OperatorLogo';
import { Countdown } from '../../../travel/trips/card-parts/Countdown';
import type { Ticket } from '../../../travel/trips/olderTicket';
import {
  belongsToOtherDevice,
  isSingleTicket,
  isTimeTicket,
  isValid,
  isValidLaterToday,
} from '../../../travel/trips/olderTicketRules';
import { TimeUntilValidOrExpired } from '../older-ticket/details/TimeUntilValidOrExpired';
import { olderDetailsTexts } from '../older-ticket/olderDetailsTexts';
import { formerListTexts as text } from './formerListTexts';

interface BodyProps {
  ticket: Ticket;
  onTicketStateChange: () => void;
}

/** Depends on the ticket's kind and on the phone that holds it. */
export function ticketBodyMapper(ticket: Ticket) {
  if (belongsToOtherDevice(ticket)) return ValidOtherDeviceTicketBody;
  if (isTimeTicket(ticket)) return PeriodTicketBody;
  return isSingleTicket(ticket) ? SingleTicketBody : UnknownTicketFallbackBody;
}

const PeriodTicketBody = ({ ticket, onTicketStateChange }: BodyProps) => (
  <Box gap={1} alignItems="flex-start">
    <OperatorLogo operatorName={ticket.operator} isBusTicket={ticket.isBusTicket} />
    <TimeUntilValidOrExpired ticket={ticket} onTicketStateChange={onTicketStateChange} />
    {isValid(ticket) ? (
      <Text variant="sm">
        {`${text('period_ticket_until')} ${getFormattedDate(moment(ticket.validTo), DateFormat.WeekdayDateTimeForTables)}`}
      </Text>
    ) : null}
  </Box>
);

const ValidOtherDeviceTicketBody = () => (
  <Box>
    <Text variant="md" color="brightRed">
      {olderDetailsTexts('ticket_on_other_device')}
    </Text>
    <Text variant="xl-display" color="brightRed">
      {olderDetailsTexts('not_valid_this_device')}
    </Text>
  </Box>
);

const UnknownTicketFallbackBody = () => (
  <Text variant="md" color="brightRed">
    {text('unknown_ticket_info_text')}
  </Text>
);

function SingleTicketBody({ ticket, onTicketStateChange }: BodyProps) {
  const { validFrom, validTo, isBusTicket } = ticket;
  const isActive = isValid(ticket);
  if (isBusTicket) {
    return (
      <Box>
        <DepartureTime ticket={ticket} />
        <Text variant="md" fontWeight="bold">
          {moment(validFrom).format('ddd DD MMM')}
        </Text>
      </Box>
    );
  }
  return (
    <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap={2}>
      <DepartureTime ticket={ticket} />
      {isActive || isValidLaterToday(ticket) ? null : <DepartureDate ticket={ticket} />}
      {/* Invisible: it only reports when the ticket starts or ends. */}
      <View aria-hidden style={{ position: 'absolute', width: 1, height: 1, overflow: 'hidden' }}>
        <Countdown to={isActive ? validTo : validFrom} onTicketStateChange={onTicketStateChange} />
      </View>
    </Box>
  );
}

function DepartureTime({ ticket: { validFrom } }: { ticket: Ticket }) {
  const start = moment(validFrom);
  const day = start.isSame(moment(), 'day') ? `${dateTexts('today').toLowerCase()}, ` : '';
  return (
    <Box>
      <Text variant="md">{text('train_leaves_at')}</Text>
      <Text variant="xl-display" fontWeight="bold">
        {`${day}${getFormattedDate(start, DateFormat.Time)}`}
      </Text>
    </Box>
  );
}

function DepartureDate({ ticket: { validFrom } }: { ticket: Ticket }) {
  const start = moment(validFrom);
  const weekday = start.format('dddd');
  return (
    <Box alignItems="flex-end">
      <Text variant="md">{weekday.charAt(0).toUpperCase() + weekday.slice(1).toLowerCase()}</Text>
      <Text variant="xl-display" fontWeight="bold">
        {getFormattedDate(start, DateFormat.DateShortMonth)}
      </Text>
    </Box>
  );
}
