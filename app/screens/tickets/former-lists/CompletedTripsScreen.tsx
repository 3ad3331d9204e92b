import { useUserId } from '../../../core/session/userIdAtom';
import { useReloadCompletedTrips } from '../../../travel/trips/trips-state/completedTrips';
import { useCompletedItems } from '../my-trips/CompletedList';
import { isTripOrTicket } from './isTripOrTicket';
import { TicketsContainer } from './TicketsContainer';

/** Past trips, loaded page by page. */
export const CompletedTripsScreen = () => <CompletedTickets key={useUserId()} />;

function CompletedTickets() {
  const { items, lastUpdated = '', hasMore, state, fetchMore } = useCompletedItems();
  return (
    <TicketsContainer
      trips={items.filter(isTripOrTicket)}
      tripsStatus="COMPLETED"
      latestRefreshDateTime={lastUpdated}
      isLoading={state === 'loading'}
      hasFailed={state === 'hasError'}
      onRefreshTripsList={useReloadCompletedTrips()}
      fetchMoreTrips={fetchMore}
      showFetchMoreButton={hasMore}
    />
  );
}
