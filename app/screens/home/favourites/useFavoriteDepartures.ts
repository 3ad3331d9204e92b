import moment from 'moment-timezone';
import { useCallback, useEffect, useMemo, useState } from 'react';
import useSWR from 'swr';
import { useKeepFresh } from '../../../core/lifecycle/useKeepFresh';
import { useOneAtATime } from '../../../core/lifecycle/useOneAtATime';
import { useRedraw } from '../../../core/lifecycle/useRedraw';
import { useRetry } from '../../../core/remoteData/failedReads';
import { GlobalSWRKeys } from '../../../core/remoteData/GlobalSWRKeys';
import { useFetchRequest } from '../../../core/remoteData/useFetchRequest';
import {
  getJourneyKey,
  removeDuplicatesAndSortByDeparture,
} from '../../../travel/itineraries/formatting/removeDuplicatesAndSortByDeparture';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { isCancelled } from '../../../travel/legs/itineraryPredicates';
import type { Favorite } from '../../favourites/favoritesApi';
import { fetchTravelSuggestionsForFavorite } from './fetchTravelSuggestionsForFavorite';

/** A route by train and one by bus can have the same pair of stations. */
export const getFavoriteSearchKey = ({ stationPairId, type }: Favorite) =>
  [GlobalSWRKeys.FavoritesTravelSearch, stationPairId, type] as const;

const MINUTE = 60_000;
/** For so long an answer needn't be asked for again. */
const FRESH = 10_000;

/** Whoever runs may still reach a train in the minute in which it leaves. */
const hasLeft = ({ departure }: ItineraryV2): boolean => Date.parse(departure) + MINUTE <= moment.now();

/** The next departures, and those that the traveller has asked for since. What has left is left out. */
export function useFavoriteDepartures(favorite: Favorite) {
  const { firstPage, isValidating, refresh } = useFirstPage(favorite);
  const [gathered, setGathered] = useState<ItineraryV2[]>([]);
  const all = useMemo(
    () => removeDuplicatesAndSortByDeparture([...(firstPage ?? []), ...gathered]),
    [firstPage, gathered],
  );
  const { run } = useOneAtATime();
  const findLater = async () => {
    if (!firstPage?.length) return [];
    const last = all.findLast((departure) => !isCancelled(departure)) ?? all.at(-1);
    const searchTime = moment(last?.departure).add(1, 'minute');
    const { travelSuggestions = [] } = await fetchTravelSuggestionsForFavorite(favorite, searchTime);
    const known = new Set(all.map(getJourneyKey));
    const added = travelSuggestions.filter((departure) => !known.has(getJourneyKey(departure)));
    // Before the request counts as done, or the end of the old row would ask once more.
    setGathered((former) => [...former, ...added]);
    return added;
  };
  const [laterRequest, startRequest] = useFetchRequest(findLater, [], false);
  const fetchLater = () => run(startRequest);

  useRetry(laterRequest.type === 'error', fetchLater);

  useRedraw(MINUTE / 2);
  const departures = all.filter((departure) => !hasLeft(departure));
  const haveAllLeft = all.length > 0 && departures.length === 0;
  useEffect(() => {
    if (haveAllLeft) refresh();
  }, [haveAllLeft, refresh]);
  return {
    departures,
    state: getState(),
    noMoreSuggestions: firstPage?.length !== 0 && laterRequest.type === 'success' && laterRequest.body.length === 0,
    laterRequest,
    fetchLater,
    refresh,
  };

  function getState(): 'known' | 'none' | 'loading' | 'failed' {
    if (firstPage?.length === 0) return 'none';
    if (!haveAllLeft) return 'known';
    return isValidating ? 'loading' : 'failed';
  }
}

/** Asked for again whenever the route is opened or its screen comes back into sight, and while it is looked at. */
function useFirstPage(favorite: Favorite) {
  const { data, isValidating, mutate } = useSWR(
    getFavoriteSearchKey(favorite),
    () => fetchTravelSuggestionsForFavorite(favorite),
    { revalidateIfStale: true, dedupingInterval: FRESH },
  );
  const refresh = useCallback(() => void mutate(), [mutate]);
  // The return of the app or the network has begun a load of its own.
  useKeepFresh(() => !isValidating && refresh(), MINUTE);
  // A route that can't be searched for has no departures.
  return { firstPage: data && (data.travelSuggestions ?? []), isValidating, refresh };
}
