import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { belongsToOtherDevice, isCancelled, isExpired } from '../../../../travel/trips/olderTicketRules';
import { olderDetailsTexts as text } from '../olderDetailsTexts';

/** Says why a ticket can't be used on this phone. */
export function TicketStatusText({ ticket }: { ticket: Ticket }) {
  if (isCancelled(ticket)) return <Status>{text('cancelled')}</Status>;
  if (isExpired(ticket) || !belongsToOtherDevice(ticket)) return <Status>{text('expired')}</Status>;
  return (
    <Box>
      <Text variant="md" color="brightRed">
        {text('ticket_on_other_device')}
      </Text>
      <Status>{text('not_valid_this_device')}</Status>
    </Box>
  );
}

const Status = ({ children }: { children: string }) => (
  <Text variant="xl-display" fontWeight="bold" color="brightRed">
    {children}
  </Text>
);
