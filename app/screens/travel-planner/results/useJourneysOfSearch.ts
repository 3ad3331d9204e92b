import moment from 'moment-timezone';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useKeepFresh } from '../../../core/lifecycle/useKeepFresh';
import { useRetry } from '../../../core/remoteData/failedReads';
import { isCurrentPosition } from '../../../travel/places/selectablePlace';
import { isDepartNowSelection } from '../../../travel/search/departureSelection';
import { isSameQuery, isSuccessItinerariesState } from '../../../travel/search/itinerary-context/itineraryReducer';
import { useItineraries } from '../../../travel/search/itinerary-context/useItineraries';
import type { SearchQuery } from '../../../travel/search/searchQuery';
import { travelPlannerRules } from '../travelPlannerRules';

const MINUTE = 60_000;
const NOT_ASKED = { type: 'not-asked' } as const;

/**
 * The journeys of one search, fetched when its list is first in front. Times update every minute. The whole search
 * runs again after a failure, or when the traveller returns after a while and needs later departures.
 */
export function useJourneysOfSearch(searchQuery: SearchQuery, isInFront: boolean) {
  const { itineraryState, fetchInitialItineraries, fetchEarlierItineraries, fetchLaterItineraries, updateItineraries } =
    useItineraries();
  // Results of an earlier visit may be hours old.
  const [hasAskedHere, setHasAskedHere] = useState(false);
  const lastAsked = useRef(0);
  const isAsked =
    hasAskedHere && itineraryState.type !== 'not-asked' && isSameQuery(itineraryState.currentQueryParams, searchQuery);
  const found = isAsked && isSuccessItinerariesState(itineraryState) ? itineraryState : undefined;

  const search = useCallback(
    (isRefresh: boolean, former?: typeof found) => {
      lastAsked.current = Date.now();
      return fetchInitialItineraries(searchQuery, isRefresh, former);
    },
    [fetchInitialItineraries, searchQuery],
  );
  const refresh = useCallback(() => void search(true), [search]);

  useEffect(() => {
    if (!isInFront) return;
    if (!isAsked) {
      setHasAskedHere(true);
      void search(false);
    } else if (
      itineraryState.type === 'has-itineraries' &&
      itineraryState.itineraries.length < travelPlannerRules.fewestJourneys
    ) {
      fetchLaterItineraries(searchQuery);
    }
  }, [isInFront, isAsked, itineraryState, searchQuery, search, fetchLaterItineraries]);

  const hasFailed = ['initial-error', 'failed-to-get-current-location'].includes(itineraryState.type);
  useRetry(isInFront && isAsked && hasFailed, refresh);

  const isOlderThan = (age: number) => isAsked && Date.now() - lastAsked.current > age;
  const areOthersWanted = () => {
    if (!found || !isOlderThan(travelPlannerRules.minutesUntilNextDepartures * MINUTE)) return false;
    const { from, to, searchTime } = searchQuery;
    const haveSomeLeft = found.itineraries.some(({ departure }) => moment(departure).isBefore());
    // The traveller's position may have changed.
    return [from, to].some(isCurrentPosition) || (isDepartNowSelection(searchTime) && haveSomeLeft);
  };
  const renew = async () => {
    const before = lastAsked.current;
    const answer = search(true, found);
    const now = lastAsked.current;
    // The traveller may have started another search during this one.
    if (!(await answer) && lastAsked.current === now) lastAsked.current = before;
  };
  useKeepFresh(() => areOthersWanted() && renew());
  useKeepFresh(() => isOlderThan(MINUTE / 2) && updateItineraries(), MINUTE);

  return {
    // Results of another search are never shown for this one.
    itineraryState: isAsked ? itineraryState : NOT_ASKED,
    refresh,
    fetchEarlier: useCallback(() => fetchEarlierItineraries(searchQuery), [fetchEarlierItineraries, searchQuery]),
    fetchLater: useCallback(() => fetchLaterItineraries(searchQuery), [fetchLaterItineraries, searchQuery]),
  };
}
