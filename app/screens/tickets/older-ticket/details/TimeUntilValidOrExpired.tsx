import { stringFormatDiff } from '../../../../core/formatting/durations';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import { Countdown } from '../../../../travel/trips/card-parts/Countdown';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { getCountdown, isValid } from '../../../../travel/trips/olderTicketRules';
import { olderDetailsTexts as text } from '../olderDetailsTexts';

interface TimeUntilValidOrExpiredProps {
  ticket: Ticket;
  onTicketStateChange: () => void;
}

/** Counts down to the ticket's start, then to its end. */
export function TimeUntilValidOrExpired({ ticket, onTicketStateChange }: TimeUntilValidOrExpiredProps) {
  const isActive = isValid(ticket);
  const left = getCountdown(ticket, isActive);
  const caption = text(isActive ? 'expires_in' : 'starts_in');
  return (
    <Box accessible role="group" accessibilityLabel={`${caption} ${stringFormatDiff(left)}`}>
      <Text variant="sm" color={isActive ? 'darkGrey' : 'dimGrey'}>
        {caption}
      </Text>
      {left.asDays() >= 1 ? (
        <Text variant="xl-display" fontWeight="bold">
          {stringFormatDiff(left)}
        </Text>
      ) : (
        <Countdown
          to={isActive ? ticket.validTo : ticket.validFrom}
          active={isActive}
          onTicketStateChange={onTicketStateChange}
        />
      )}
    </Box>
  );
}
