import moment from 'moment-timezone';
import { useCallback, useEffect, useMemo, useState } from 'react';
import useSWR from 'swr';
import { useKeepFresh } from '../../../core/lifecycle/useKeepFresh';
import { useOneAtATime } from '../../../core/lifecycle/useOneAtATime';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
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

/** Includes the type, because a train route and a bus route can share the same stations. */
export const getFavoriteSearchKey = ({ stationPairId, type }: Favorite) =>
  [GlobalSWRKeys.FavoritesTravelSearch, stationPairId, type] as const;

const MINUTE = 60_000;
/** Responses newer than this many milliseconds aren't fetched again. */
const FRESH = 10_000;

/** Departures stay listed during the minute in which they leave. */
const hasLeft = ({ departure }: ItineraryV2): boolean => Date.parse(departure) + MINUTE <= moment.now();

/** The next departures and the later ones that the traveller has loaded. Past departures are left out. */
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
    // Must happen before the request ends, or the list would reach its old end and fetch again.
    setGathered((former) => [...former, ...added]);
    return added;
  };
  const [laterRequest, startRequest] = useFetchRequest(findLater, [], false);
  const fetchLater = () => run(startRequest);

  useRetry(laterRequest.type === 'error', fetchLater);

  useRerenderEvery(MINUTE / 2);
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

/** Fetches the first departures when the route opens or its screen gets the focus, and every minute while visible. */
function useFirstPage(favorite: Favorite) {
  const { data, isValidating, mutate } = useSWR(
    getFavoriteSearchKey(favorite),
    () => fetchTravelSuggestionsForFavorite(favorite),
    { revalidateIfStale: true, dedupingInterval: FRESH },
  );
  const refresh = useCallback(() => void mutate(), [mutate]);
  // SWR already reloads when the app or the network returns.
  useKeepFresh(() => !isValidating && refresh(), MINUTE);
  // A route that can't be searched counts as one without departures.
  return { firstPage: data && (data.travelSuggestions ?? []), isValidating, refresh };
}
