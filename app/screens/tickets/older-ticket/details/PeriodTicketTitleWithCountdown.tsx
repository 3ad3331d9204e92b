import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import { ProgressBarTicket } from '../../../../travel/trips/card-parts/ProgressBarTicket';
import { TimeRemaining } from '../../../../travel/trips/card-parts/TimeRemaining';
import { getTicketTypeDescription } from '../../../../travel/trips/getTicketTypeDescription';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { isCancelled, isValid } from '../../../../travel/trips/olderTicketRules';

interface PeriodTicketTitleWithCountdownProps {
  ticket: Ticket;
  onTicketStateChange: () => void;
}

/** A season ticket's title, with the time left. */
export const PeriodTicketTitleWithCountdown = ({
  ticket,
  onTicketStateChange,
}: PeriodTicketTitleWithCountdownProps) => (
  <Box gap={1}>
    <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" gap={1}>
      <Text variant="lg" fontWeight="bold">
        {getTicketTypeDescription(ticket)}
      </Text>
      {isValid(ticket) && !isCancelled(ticket) ? (
        <TimeRemaining
          validFrom={ticket.validFrom}
          validTo={ticket.validTo}
          onTicketStateChange={onTicketStateChange}
          size="small"
        />
      ) : null}
    </Box>
    <ProgressBarTicket ticket={ticket} isTicketCancelled={isCancelled(ticket)} />
  </Box>
);
