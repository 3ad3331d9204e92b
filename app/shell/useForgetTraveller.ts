import { useStore } from 'jotai';
import { RESET } from 'jotai/utils';
import { useEffect, useRef } from 'react';
import { useSWRConfig } from 'swr';
import { useUserId } from '../core/session/userIdAtom';
import { forgetSeenMessages } from '../screens/notifications';
import { forgetRecentSearches } from '../screens/taxi/addresses/recentSearches';
import { forgetLastUsedEmail } from '../screens/tickets/receipt/panel/lastUsedEmail';
import { bookmarkedItineraryAtom } from '../screens/travel-planner/details/bookmark/bookmarkedItinerary';
import { forgetTravellersOfUser } from '../travel/passengers/planner-passengers/passengersTravelPlannerAtom';
import { searchQueryState } from '../travel/search/searchAtoms';

/** What one user chose, typed or fetched is nobody else's. A start with the user of last time ends nothing. */
export function useForgetTraveller(): void {
  const userId = useUserId();
  const previous = useRef<string>(null);
  const store = useStore();
  const { mutate } = useSWRConfig();
  useEffect(() => {
    const hasLeft = previous.current !== null && previous.current !== userId;
    previous.current = userId;
    if (!hasLeft) return;
    forgetTravellersOfUser(store);
    store.set(searchQueryState, RESET);
    forgetSeenMessages(store);
    store.set(bookmarkedItineraryAtom, RESET);
    forgetRecentSearches();
    forgetLastUsedEmail();
    mutate(() => true, undefined);
  }, [userId, store, mutate]);
}
