import { Box } from '../../../design-system/Box';
import { useActiveFlexTickets } from '../../../travel/flex-tickets/activeFlexTickets';
import { FlexTicketButton } from './FlexTicketButton';
import { FlexTicketPlaceholder } from './FlexTicketPlaceholder';
import { useFlexTicketPlaceholders } from './useFlexTicketPlaceholders';
import { useReloadFlexTicketsAfterRides } from './useReloadFlexTicketsAfterRides';

/** The traveller's flex tickets on the home screen, and places for those that were just bought. */
export function FlexTicketsContainer() {
  const flexTickets = useActiveFlexTickets();
  useReloadFlexTicketsAfterRides();
  const placeholders = useFlexTicketPlaceholders();
  if (flexTickets.length === 0 && placeholders.length === 0) return null;
  return (
    <Box gap={3}>
      {flexTickets.map((flexTicket) => (
        <FlexTicketButton key={flexTicket.id} flexTicket={flexTicket} />
      ))}
      {placeholders.map(({ timestamp }) => (
        <FlexTicketPlaceholder key={timestamp} />
      ))}
    </Box>
  );
}
