import { useEffect, useState } from 'react';
import { createTicketslist } from '../../../travel/trips/activeListOrder';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';
import { useCancelledTrips, useReloadCancelledTrips } from '../../../travel/trips/trips-state/cancelledTrips';
import { getUpdateTime } from './getUpdateTime';
import { sortNonActiveList } from './pastListOrder';
import { type ListProps, TripsList } from './TripsList';

export function useCancelledItems() {
  const cancelledTrips = useCancelledTrips();
  const [items, setItems] = useState<TicketListItem[]>([]);
  const [lastUpdated, setLastUpdated] = useState<string>();
  useEffect(() => {
    if (cancelledTrips.state !== 'hasValue') return;
    const found = createTicketslist(cancelledTrips.contents).sort(sortNonActiveList);
    if (found.length > 0) setItems(found);
    setLastUpdated(getUpdateTime());
  }, [cancelledTrips]);
  return { items, lastUpdated, state: cancelledTrips.state };
}

export function CancelledList({ itemStyle }: ListProps) {
  const { items, lastUpdated, state } = useCancelledItems();
  return (
    <TripsList
      items={items}
      status="CANCELLED"
      itemStyle={itemStyle}
      lastUpdated={lastUpdated}
      state={state}
      isRefreshing={state === 'loading' && lastUpdated !== undefined}
      onRefresh={useReloadCancelledTrips()}
    />
  );
}
