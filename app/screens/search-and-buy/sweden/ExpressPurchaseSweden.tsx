import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { Badge } from '../../../design-system/Badge';
import { Box } from '../../../design-system/Box';
import { useRebuySingleTickets } from '../../../travel/recent-purchases/rebuySingleTickets';
import { ExpressPurchaseContainer } from '../buy-again/ExpressPurchaseContainer';
import { RebuySingleTicketButton } from '../buy-again/RebuySingleTicketButton';
import { expressPurchaseTexts } from '../expressPurchaseTexts';

/** Journeys that were bought with the discount on frequent journeys, to be bought again. */
export function ExpressPurchaseSweden() {
  const isOn = useFeatureFlag('show-ladder-fare-express-buy-sweden');
  const tickets = useRebuySingleTickets();
  if (!isOn || tickets.length === 0) return null;
  return (
    <Box marginBottom={5} gap={2}>
      <Badge colorScheme="grey" size="md" alignSelf="flex-start">
        {expressPurchaseTexts('repeat_purchase')}
      </Badge>
      <ExpressPurchaseContainer tickets={tickets} ButtonComponent={RebuySingleTicketButton} getKey={({ id }) => id} />
    </Box>
  );
}
