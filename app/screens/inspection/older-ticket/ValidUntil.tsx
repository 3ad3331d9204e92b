import moment from 'moment-timezone';
import { stringFormatDiff } from '../../../core/formatting/durations';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { Countdown } from '../../../travel/trips/card-parts/Countdown';
import { getExpiresInText } from '../../../travel/trips/card-parts/olderTicketLines';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { getCountdown, isExpired, isValid } from '../../../travel/trips/olderTicketRules';

const large = { fontSize: 60, lineHeight: 68 };

/** The remaining time, or the time until the ticket starts. An expired ticket shows when it ended. */
export function ValidUntil({ ticket }: { ticket: Ticket }) {
  const { validFrom, validTo } = ticket;
  const isActive = isValid(ticket);
  const left = getCountdown(ticket, isActive);
  const color = isActive ? 'primaryGreen' : 'darkGrey';
  return (
    <Box alignItems="center" justifyContent="center" flexGrow={1}>
      {isExpired(ticket) ? (
        <Text variant="xl-display" fontWeight="bold" textAlign="center">
          {getExpiresInText(moment(validTo))}
        </Text>
      ) : left.asDays() >= 1 ? (
        <Text variant="xl-display" fontWeight="bold" textAlign="center" color={color}>
          {stringFormatDiff(left)}
        </Text>
      ) : (
        <Countdown to={isActive ? validTo : validFrom} active={isActive} style={large} />
      )}
    </Box>
  );
}
