import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import { CheckmarkRound } from '../../../../images/CheckmarkRound';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { olderDetailsTexts as text } from '../olderDetailsTexts';

/** Extras bought with an older ticket. */
export function SupplementaryServices({ ticket: { journeyAddons = [] } }: { ticket: Ticket }) {
  if (journeyAddons.length === 0) return null;
  return (
    <Box gap={1}>
      <Text variant="sm" fontWeight="bold">
        {text('supplementary_services')}
      </Text>
      {journeyAddons.map(({ name, quantity }) => (
        <Box key={name} flexDirection="row" alignItems="center" gap={1}>
          <CheckmarkRound />
          <Text variant="sm" flex={1}>
            {quantity > 1 ? `${quantity} x ${name}` : name}
          </Text>
        </Box>
      ))}
    </Box>
  );
}
