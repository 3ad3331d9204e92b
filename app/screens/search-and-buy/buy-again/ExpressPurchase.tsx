import { useRedraw } from '../../../core/lifecycle/useRedraw';
import { Badge } from '../../../design-system/Badge';
import { Box } from '../../../design-system/Box';
import { useMostRecentZoneTickets } from '../../../travel/recent-purchases/expressPurchaseZoneTickets';
import { useMostRecentSeasonTickets } from '../../../travel/recent-purchases/purchasedSeasonTickets';
import { expressPurchaseTexts as text } from '../entrances/expressPurchaseTexts';
import { ExpressPurchaseContainer } from './ExpressPurchaseContainer';
import { RebuySeasonTicketButton } from './RebuySeasonTicketButton';
import { RebuyZoneTicketButton } from './RebuyZoneTicketButton';

const CLOCK_PERIOD = 60_000;

/** What the traveller has bought lately, to be bought again. */
export function ExpressPurchase() {
  useRedraw(CLOCK_PERIOD); // a season ticket appears here once it has ended
  const zones = useMostRecentZoneTickets();
  const seasons = useMostRecentSeasonTickets();
  if (zones.length + seasons.length === 0) return null;
  return (
    <Box marginBottom={5} gap={2}>
      <Badge colorScheme="grey" size="md" alignSelf="flex-start" accessibilityRole="header">
        {text('repeat_purchase')}
      </Badge>
      {zones.length > 0 ? (
        <ExpressPurchaseContainer tickets={zones} ButtonComponent={RebuyZoneTicketButton} getKey={({ id }) => id} />
      ) : null}
      {seasons.length > 0 ? (
        <ExpressPurchaseContainer
          tickets={seasons}
          ButtonComponent={RebuySeasonTicketButton}
          getKey={({ orderId }) => orderId}
        />
      ) : null}
    </Box>
  );
}
