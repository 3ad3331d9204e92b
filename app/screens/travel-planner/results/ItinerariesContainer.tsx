import { useIsFocused } from '@react-navigation/native';
import moment from 'moment-timezone';
import { memo, useCallback, useEffect, useRef, useState } from 'react';
import { useKeepFresh } from '../../../core/lifecycle/useKeepFresh';
import { useRedraw } from '../../../core/lifecycle/useRedraw';
import { useRetry } from '../../../core/remoteData/failedReads';
import { isCurrentPosition } from '../../../travel/places/selectablePlace';
import { getMomentForDepartureSelection, isDepartNowSelection } from '../../../travel/search/departureSelection';
import { isSameQuery, isSuccessItinerariesState } from '../../../travel/search/itinerary-context/itineraryReducer';
import { useItineraries, useSearchTime } from '../../../travel/search/itinerary-context/useItineraries';
import type { SearchQuery } from '../../../travel/search/searchQuery';
import { ItinerariesComponent } from './ItinerariesComponent';
import { useForcedScrollViewMargin } from './scrollValues';

const FEWEST_ITINERARIES = 3;
const MINUTE = 60_000;
/** Milliseconds after which who comes back to the list wants the next departures instead of those that have left. */
const MOMENT = 10 * MINUTE;
const NOT_ASKED = { type: 'not-asked' } as const;

interface ItinerariesContainerProps {
  searchQuery: SearchQuery;
  onOpenSearchSettings: () => void;
}

/** Searches what the screen asks for and shows what is found. */
export const ItinerariesContainer = memo(function ItinerariesContainer({
  searchQuery,
  onOpenSearchSettings,
}: ItinerariesContainerProps) {
  const { itineraryState, fetchInitialItineraries, fetchEarlierItineraries, fetchLaterItineraries, updateItineraries } =
    useItineraries();
  // A second search screen may lie on top of this one, over the same search.
  const isFocused = useIsFocused();
  // What an earlier visit found, or failed to find, may be hours old.
  const [hasAskedHere, setHasAskedHere] = useState(false);
  const lastAsked = useRef(0);
  const isAsked =
    hasAskedHere && itineraryState.type !== 'not-asked' && isSameQuery(itineraryState.currentQueryParams, searchQuery);
  useEffect(() => {
    if (!isFocused) return;
    if (!isAsked) {
      setHasAskedHere(true);
      lastAsked.current = Date.now();
      fetchInitialItineraries(searchQuery);
    } else if (itineraryState.type === 'has-itineraries' && itineraryState.itineraries.length < FEWEST_ITINERARIES) {
      fetchLaterItineraries(searchQuery);
    }
  }, [isFocused, isAsked, itineraryState, searchQuery, fetchInitialItineraries, fetchLaterItineraries]);

  const refresh = useCallback(() => {
    lastAsked.current = Date.now();
    fetchInitialItineraries(searchQuery, true);
  }, [fetchInitialItineraries, searchQuery]);
  const hasFailed = ['initial-error', 'failed-to-get-current-location'].includes(itineraryState.type);
  useRetry(isFocused && isAsked && hasFailed, refresh);
  const isOlderThan = (age: number) => isAsked && Date.now() - lastAsked.current > age;
  const isOld = () => {
    if (!isOlderThan(MOMENT) || !isSuccessItinerariesState(itineraryState)) return false;
    const { from, to, searchTime } = searchQuery;
    const haveSomeLeft = itineraryState.itineraries.some(({ departure }) => moment(departure).isBefore());
    // The traveller may be elsewhere by now.
    return [from, to].some(isCurrentPosition) || (isDepartNowSelection(searchTime) && haveSomeLeft);
  };
  const renew = async () => {
    const before = lastAsked.current;
    const now = Date.now();
    lastAsked.current = now;
    const former = isSuccessItinerariesState(itineraryState) ? itineraryState : undefined;
    const hasAnswer = await fetchInitialItineraries(searchQuery, true, former);
    // The traveller may have searched for something else meanwhile.
    if (!hasAnswer && lastAsked.current === now) lastAsked.current = before;
  };
  useKeepFresh(() => isOld() && renew());
  useKeepFresh(() => isOlderThan(MINUTE / 2) && updateItineraries(), MINUTE);
  useRedraw(MINUTE);

  const [margin] = useForcedScrollViewMargin();
  return (
    <ItinerariesComponent
      // The journeys of another search are never shown as those of this one.
      itineraryState={isAsked ? itineraryState : NOT_ASKED}
      searchQuery={searchQuery}
      searchTime={getMomentForDepartureSelection(useSearchTime())}
      offsetTop={margin?.top ?? 0}
      onOpenSearchSettings={onOpenSearchSettings}
      onFetchEarlierItineraries={useCallback(
        () => fetchEarlierItineraries(searchQuery),
        [fetchEarlierItineraries, searchQuery],
      )}
      onFetchLaterItineraries={useCallback(
        () => fetchLaterItineraries(searchQuery),
        [fetchLaterItineraries, searchQuery],
      )}
      onRefresh={refresh}
    />
  );
});
