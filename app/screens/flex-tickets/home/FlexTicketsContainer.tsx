import { Box } from '../../../design-system/Box';
import { useActiveFlexTickets } from '../../../travel/flex-tickets/activeFlexTickets';
import { FlexTicketButton } from './FlexTicketButton';
import { FlexTicketPlaceholder } from './FlexTicketPlaceholder';
import { useReloadFlexTicketsAfterRides } from './useReloadFlexTicketsAfterRides';
import { useReloadFlexTicketsWhilePlaceholderExists } from './useReloadFlexTicketsWhilePlaceholderExists';

/** The traveller's flex tickets on the home screen, and the place of one that was just bought. */
export function FlexTicketsContainer() {
  const flexTickets = useActiveFlexTickets();
  useReloadFlexTicketsAfterRides();
  const placeholder = useReloadFlexTicketsWhilePlaceholderExists();
  if (flexTickets.length === 0 && !placeholder) return null;
  return (
    <Box gap={3}>
      {flexTickets.map((flexTicket) => (
        <FlexTicketButton key={flexTicket.id} flexTicket={flexTicket} />
      ))}
      {placeholder ? <FlexTicketPlaceholder /> : null}
    </Box>
  );
}
