import { useIsFocused } from '@react-navigation/native';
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
 * The journeys of one search, from the moment in which its list is first in front. They stay true: what changes by the minute is asked for
 * each minute, and all of them anew after a failure, or when the traveller comes back so late that others are wanted.
 */
export function useJourneysOfSearch(searchQuery: SearchQuery) {
  const { itineraryState, fetchInitialItineraries, fetchEarlierItineraries, fetchLaterItineraries, updateItineraries } =
    useItineraries();
  // A second search screen may lie on top of this one, over the same search.
  const isFocused = useIsFocused();
  // What an earlier visit found, or failed to find, may be hours old.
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
    if (!isFocused) return;
    if (!isAsked) {
      setHasAskedHere(true);
      void search(false);
    } else if (
      itineraryState.type === 'has-itineraries' &&
      itineraryState.itineraries.length < travelPlannerRules.fewestJourneys
    ) {
      fetchLaterItineraries(searchQuery);
    }
  }, [isFocused, isAsked, itineraryState, searchQuery, search, fetchLaterItineraries]);

  const hasFailed = ['initial-error', 'failed-to-get-current-location'].includes(itineraryState.type);
  useRetry(isFocused && isAsked && hasFailed, refresh);

  const isOlderThan = (age: number) => isAsked && Date.now() - lastAsked.current > age;
  const areOthersWanted = () => {
    if (!found || !isOlderThan(travelPlannerRules.minutesUntilNextDepartures * MINUTE)) return false;
    const { from, to, searchTime } = searchQuery;
    const haveSomeLeft = found.itineraries.some(({ departure }) => moment(departure).isBefore());
    // The traveller may be elsewhere by now.
    return [from, to].some(isCurrentPosition) || (isDepartNowSelection(searchTime) && haveSomeLeft);
  };
  const renew = async () => {
    const before = lastAsked.current;
    const answer = search(true, found);
    const now = lastAsked.current;
    // The traveller may have searched for something else meanwhile.
    if (!(await answer) && lastAsked.current === now) lastAsked.current = before;
  };
  useKeepFresh(() => areOthersWanted() && renew());
  useKeepFresh(() => isOlderThan(MINUTE / 2) && updateItineraries(), MINUTE);

  return {
    // The journeys of another search are never shown as those of this one.
    itineraryState: isAsked ? itineraryState : NOT_ASKED,
    refresh,
    fetchEarlier: useCallback(() => fetchEarlierItineraries(searchQuery), [fetchEarlierItineraries, searchQuery]),
    fetchLater: useCallback(() => fetchLaterItineraries(searchQuery), [fetchLaterItineraries, searchQuery]),
  };
}
