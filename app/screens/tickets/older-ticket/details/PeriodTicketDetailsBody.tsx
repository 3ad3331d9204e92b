import { DashedLine } from '../../../../components/layout/DashedLine';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import { OperatorLogo } from '../../../../travel/operators/OperatorLogo';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { isCancelledOrExpired } from '../../../../travel/trips/olderTicketRules';
import { TicketValidityArea } from '../TicketValidityArea';
import { TimeUntilValidOrExpired } from './TimeUntilValidOrExpired';

interface PeriodTicketDetailsBodyProps {
  ticket: Ticket;
  onTicketStateChange: () => void;
  /** For the zone that a journey's ticket includes. */
  onlyZoneInfo?: boolean;
}

/** Where and how long a period ticket is valid. */
export const PeriodTicketDetailsBody = ({
  ticket,
  onTicketStateChange,
  onlyZoneInfo = false,
}: PeriodTicketDetailsBodyProps) => (
  <Box backgroundColor="white" padding={onlyZoneInfo ? 0 : 3} gap={2}>
    {onlyZoneInfo ? (
      <Box flexDirection="row" alignItems="center" gap={2}>
        <OperatorLogo operatorName={ticket.operator} isBusTicket={ticket.isBusTicket} />
        <Text variant="xl-display" fontWeight="bold" flex={1}>
          {ticket.zoneInfo}
        </Text>
      </Box>
    ) : (
      <TicketValidityArea ticket={ticket} />
    )}
    <DashedLine />
    {isCancelledOrExpired(ticket) ? null : (
      <TimeUntilValidOrExpired ticket={ticket} onTicketStateChange={onTicketStateChange} />
    )}
  </Box>
);
