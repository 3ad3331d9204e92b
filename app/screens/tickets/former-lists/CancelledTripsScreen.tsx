import { useUserId } from '../../../core/session/userIdAtom';
import { useReloadCancelledTrips } from '../../../travel/trips/trips-state/cancelledTrips';
import { useCancelledItems } from '../my-trips/CancelledList';
import { isTripOrTicket } from './isTripOrTicket';
import { TicketsContainer } from './TicketsContainer';

export const CancelledTripsScreen = () => <CancelledTickets key={useUserId()} />;

function CancelledTickets() {
  const { items, lastUpdated = '', state } = useCancelledItems();
  return (
    <TicketsContainer
      trips={items.filter(isTripOrTicket)}
      tripsStatus="CANCELLED"
      latestRefreshDateTime={lastUpdated}
      isLoading={state === 'loading'}
      hasFailed={state === 'hasError'}
      onRefreshTripsList={useReloadCancelledTrips()}
    />
  );
}
