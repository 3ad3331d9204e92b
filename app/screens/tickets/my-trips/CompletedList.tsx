import { useEffect, useRef, useState } from 'react';
import { Button } from '../../../design-system/Button';
import { createTicketslist } from '../../../travel/trips/activeListOrder';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';
import {
  useCompletedTrips,
  useReloadCompletedTrips,
  useSetCompletedTripsNextCursor,
} from '../../../travel/trips/trips-state/completedTrips';
import { LadderfareList } from '../../period-discounts/cards/LadderfareList';
import { myTripsScreenTexts } from '../myTripsScreenTexts';
import { getUpdateTime } from './getUpdateTime';
import { sortNonActiveList } from './pastListOrder';
import { type ListProps, TripsList } from './TripsList';

/** Number of items on a full page. A full page means that there may be more. */
const PAGE_SIZE = 20;

/** Collects completed trips. The trips state holds only one page at a time. */
export function useCompletedItems() {
  const completedTrips = useCompletedTrips();
  const loadPage = useSetCompletedTripsNextCursor();
  const cursor = useRef<number>(undefined);
  const [items, setItems] = useState<TicketListItem[]>([]);
  const [lastUpdated, setLastUpdated] = useState<string>();
  const [hasMore, setHasMore] = useState(false);
  useEffect(() => {
    if (completedTrips.state !== 'hasValue') return;
    const { nextCursor, recordCount, ...page } = completedTrips.contents;
    const isFirstPage = nextCursor === 1;
    if (nextCursor > 1 && cursor.current === undefined) {
      loadPage(); // the state still holds a later page from an earlier visit
      return;
    }
    setHasMore(recordCount === PAGE_SIZE);
    if (!nextCursor) return;
    cursor.current = nextCursor;
    const found = createTicketslist(page).sort(sortNonActiveList);
    if (found.length > 0) setItems((shown) => (isFirstPage ? found : [...shown, ...found]));
    setLastUpdated(getUpdateTime());
  }, [completedTrips, loadPage]);
  return {
    items,
    lastUpdated,
    hasMore,
    state: completedTrips.state,
    fetchMore: () => loadPage(cursor.current),
  };
}

export function CompletedList({ itemStyle }: ListProps) {
  const { items, lastUpdated, hasMore, state, fetchMore } = useCompletedItems();
  const isLoading = state === 'loading';
  return (
    <TripsList
      items={items}
      status="COMPLETED"
      itemStyle={itemStyle}
      lastUpdated={lastUpdated}
      state={state}
      isRefreshing={isLoading && lastUpdated !== undefined}
      onRefresh={useReloadCompletedTrips()}
      initialNumToRender={items.length}
      footer={
        <>
          <LadderfareList showExpired />
          {hasMore ? (
            <Button variant="secondary" size="lg" isLoading={isLoading} onPress={fetchMore}>
              {myTripsScreenTexts('fetch_more_completed_trips')}
            </Button>
          ) : null}
        </>
      }
    />
  );
}
