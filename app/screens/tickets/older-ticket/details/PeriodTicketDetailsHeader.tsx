import moment from 'moment-timezone';
import { DashedLine } from '../../../../components/layout/DashedLine';
import { DateFormat, getFormattedDate } from '../../../../core/formatting/DateFormat';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import { OperatorLogo } from '../../../../travel/operators/OperatorLogo';
import { getTicketTypeDescription } from '../../../../travel/trips/getTicketTypeDescription';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import {
  belongsToOtherDevice,
  isCancelled,
  isPeriodTicket,
  isValid,
  isValidLaterToday,
} from '../../../../travel/trips/olderTicketRules';
import { RoundInspectionButton } from '../inspection-button/RoundInspectionButton';
import { olderDetailsTexts as text } from '../olderDetailsTexts';
import type { TicketHeaderProps } from './TicketHeaderProps';

/** The validity in days, rounded up. One day is shown as 24 hours. */
export function getValidityLength({ validFrom, validTo }: Pick<Ticket, 'validFrom' | 'validTo'>): string {
  const days = Math.ceil(moment(validTo).diff(moment(validFrom), 'days', true));
  return days <= 1 ? `24 ${text('ticket_hours_plural')}` : `${days} ${text('ticket_days')}`;
}

/** The name and length of a period ticket. */
export function PeriodTicketDetailsHeader({
  ticket,
  onInspectionClicked,
}: Omit<TicketHeaderProps, 'onTicketStateChange'>) {
  const isActive = isValid(ticket);
  const isShowable = !belongsToOtherDevice(ticket) && !isCancelled(ticket);
  const reservations = ticket.hasSeatReservations ? `, ${text('seat_reservation_header').toLowerCase()}` : '';
  return (
    <Box backgroundColor="white" padding={3} gap={2}>
      <Box flexDirection="row" gap={2}>
        <Box flex={1} gap={0.5}>
          <OperatorLogo
            operatorName={ticket.operator}
            isBusTicket={ticket.isBusTicket}
            style={{ width: 40, height: 40 }}
          />
          <Text variant="md">
            {`${ticket.periodTicketName ?? getTicketTypeDescription(ticket)}, ${ticket.passengerCategoryDescription}`}
          </Text>
          {isPeriodTicket(ticket) ? (
            <Text variant="md" fontWeight="bold">{`${getValidityLength(ticket)}${reservations}`}</Text>
          ) : null}
          {isActive ? (
            <Text variant="sm" fontStyle="italic" color="dimGrey">
              {`${text('ticket_valid_until')} ${getFormattedDate(moment(ticket.validTo), DateFormat.WeekdayDateTimeForTables)}`}
            </Text>
          ) : null}
        </Box>
        {isShowable && (isActive || isValidLaterToday(ticket)) ? (
          <RoundInspectionButton ticket={ticket} onClick={onInspectionClicked} />
        ) : null}
      </Box>
      <DashedLine />
    </Box>
  );
}
