import { useEffect, useState } from 'react';
import { createTicketslist } from '../model/activeListOrder';
import { sortNonActiveList } from '../model/pastListOrder';
import type { TicketListItem } from '../model/ticketListItem';
import { useCancelledTrips, useReloadCancelledTrips } from '../trips-state/cancelledTrips';
import { getUpdateTime } from './getUpdateTime';
import { type ListProps, TripsList } from './TripsList';

export function CancelledList({ itemStyle }: ListProps) {
  const cancelledTrips = useCancelledTrips();
  const [items, setItems] = useState<TicketListItem[]>([]);
  const [lastUpdated, setLastUpdated] = useState<string>();
  useEffect(() => {
    if (cancelledTrips.state !== 'hasValue') return;
    const found = createTicketslist(cancelledTrips.contents).sort(sortNonActiveList);
    if (found.length > 0) setItems(found);
    setLastUpdated(getUpdateTime());
  }, [cancelledTrips]);
  const { state } = cancelledTrips;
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
