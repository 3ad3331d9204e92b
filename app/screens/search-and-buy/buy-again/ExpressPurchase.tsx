import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { Badge } from '../../../design-system/Badge';
import { Box } from '../../../design-system/Box';
import { LegMode } from '../../../travel/legs/LegMode';
import { useMostRecentZoneTickets } from '../../../travel/recent-purchases/expressPurchaseZoneTickets';
import { useMostRecentSeasonTickets } from '../../../travel/recent-purchases/purchasedSeasonTickets';
import { useRebuySingleTickets } from '../../../travel/recent-purchases/rebuySingleTickets';
import { useActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { isTripValid } from '../../../travel/trips/tripTimes';
import { expressPurchaseTexts as text } from '../expressPurchaseTexts';
import { ExpressPurchaseContainer } from './ExpressPurchaseContainer';
import { RebuySeasonTicketButton } from './RebuySeasonTicketButton';
import { RebuySingleTicketButton } from './RebuySingleTicketButton';
import { RebuyZoneTicketButton } from './RebuyZoneTicketButton';

const CLOCK_PERIOD = 60_000;

/** Leaves out tickets that are still valid: a ticket for 30 days bought in February lasts longer than the stored month. */
function useEndedSeasonTickets() {
  const active = useActiveTrips();
  const valid = active.state === 'hasValue' ? active.contents.trips.filter(isTripValid) : [];
  const validOrders = valid.flatMap(({ externalReferences = [] }) => externalReferences.map(({ id }) => id));
  return useMostRecentSeasonTickets().filter(({ orderId }) => !validOrders.includes(orderId));
}

/** Recent purchases that can be bought again with one press. */
export function ExpressPurchase() {
  useRerenderEvery(CLOCK_PERIOD); // a season ticket appears here once it has ended
  const singles = useRebuySingleTickets().filter(({ mode }) => mode !== LegMode.UNKNOWN);
  const zones = useMostRecentZoneTickets();
  const seasons = useEndedSeasonTickets();
  if (singles.length + zones.length + seasons.length === 0) return null;
  return (
    <Box marginBottom={5} gap={2}>
      <Badge colorScheme="grey" size="md" alignSelf="flex-start" accessibilityRole="header">
        {text('repeat_purchase')}
      </Badge>
      {singles.length > 0 ? (
        <ExpressPurchaseContainer tickets={singles} ButtonComponent={RebuySingleTicketButton} getKey={({ id }) => id} />
      ) : null}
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
