import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import { OperatorLogo } from '../../../../travel/operators/OperatorLogo';
import { getStationsOrZones } from '../../../../travel/trips/card-parts/olderTicketLines';
import { getTicketTypeDescription } from '../../../../travel/trips/getTicketTypeDescription';
import type { Ticket } from '../../../../travel/trips/olderTicket';

/** Identifies the ticket at the top of a screen. */
export const TicketInfoScreenHeader = ({ ticket }: { ticket: Ticket }) => (
  <Box flexDirection="row" alignItems="center" gap={2} padding={4} paddingBottom={0}>
    <OperatorLogo operatorName={ticket.operator} isBusTicket={ticket.isBusTicket} style={{ width: 34, height: 34 }} />
    <Box flex={1}>
      <Text variant="sm">
        {`${ticket.operatorDisplayName} ${getTicketTypeDescription(ticket).toLowerCase()}`.trim()}
      </Text>
      <Text variant="md" fontWeight="bold">
        {getStationsOrZones(ticket)}
      </Text>
    </Box>
  </Box>
);
