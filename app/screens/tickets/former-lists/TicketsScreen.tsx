/*
 * Feeds the list of active tickets from the shared trips state. Each complete answer is merged,
 * sorted and copied into local state, so the rows stay in place while a reload runs or fails.
 * Because an empty answer doesn't clear that copy, the key on ActiveTickets does: a new user id or
 * a changed removal value mounts it again with no items.
 */
import { useEffect, useState } from 'react';
import { useUserId } from '../../../core/session/userIdAtom';
import { createTicketslist, sortActiveList } from '../../../travel/trips/activeListOrder';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';
import {
  useActiveTrips,
  useActiveTripsRemoteState,
  useReloadActiveTripsRemotely,
  useTripRemovals,
} from '../../../travel/trips/trips-state/activeTrips';
import { getUpdateTime } from '../my-trips/getUpdateTime';
import { TicketsContainer } from './TicketsContainer';

/** The traveller's active tickets in the former layout. The key resets the list when another traveller signs in. */
export const TicketsScreen = () => <ActiveTickets key={`${useUserId()} ${useTripRemovals()}`} />;

/** An empty response never replaces tickets that are already shown. */
function ActiveTickets() {
  const activeTrips = useActiveTrips();
  const isLoading = useActiveTripsRemoteState() === 'loading';
  const reload = useReloadActiveTripsRemotely();
  const [items, setItems] = useState<TicketListItem[]>([]);
  const [updated, setUpdated] = useState('');
  useEffect(() => {
    // Both parts must have a value. Until then the effect leaves the items and the time as they
    // were.
    if (activeTrips.state !== 'hasValue' || activeTrips.tripsState !== 'hasValue') return;
    const { trips, tickets, fetchedAt } = activeTrips.contents;
    const found = createTicketslist({ trips, tickets, taxiTrips: [], contracts: [] }).sort(sortActiveList);
    if (found.length > 0) setItems(found);
    // Runs for an empty answer too. TicketsContainer treats an empty time as loading, so without
    // this a traveller with no tickets would never get past the loading state.
    setUpdated(getUpdateTime(fetchedAt));
  }, [activeTrips]);
  return (
    <TicketsContainer
      trips={items}
      tripsStatus="ACTIVE"
      latestRefreshDateTime={updated}
      isLoading={isLoading}
      hasFailed={activeTrips.tripsState === 'hasError'}
      onRefreshTripsList={reload}
    />
  );
}
