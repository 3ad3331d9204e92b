import { useAtomValue, useStore } from 'jotai';
import moment from 'moment-timezone';
import { useCallback, useMemo } from 'react';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { withTimeout } from '../../../core/lifecycle/waitAtMost';
import { randomUuid } from '../../../platform/randomUuid';
import { findChangedItineraries } from '../../itineraries/getUpdatedItinerary';
import { hasOnlyWalkSuggestions, type ItineraryV2, isWalkSuggestion } from '../../itineraries/itineraryV2';
import { isCancelled } from '../../legs/itineraryPredicates';
import { SearchContext } from '../api/SearchContext';
import {
  type DepartureSelection,
  getMomentForDepartureSelection,
  isArriveBeforeSelection,
} from '../departureSelection';
import { isRoundTripType } from '../journeyState';
import {
  earliestReturnSelector,
  returnSearchTimeSelector,
  useIsSingleTripOrSelectingOutbound,
} from '../roundTripSelections';
import { journeyStateAtom } from '../searchAtoms';
import type { SearchQuery } from '../searchQuery';
import { chooseAdditionalItineraries } from './chooseAdditionalItineraries';
import { fetchPage } from './fetchPage';
import { useItineraryContext } from './ItineraryProvider';
import { isSuccessItinerariesState, type RequestType, type SuccessItinerariesState } from './itineraryReducer';

const analyticsEvents = createAnalyticsEvents('TP_FETCHED_EARLIER_ITINERARIES', 'TP_FETCHED_LATER_ITINERARIES');

/**
 * The time and direction for the next page. Walks are ignored, as one can take hours and says nothing about the
 * departures.
 */
function getPageTime(requestType: RequestType, itineraries: ItineraryV2[], isArriveBefore: boolean) {
  const rides = itineraries.filter((one) => !isWalkSuggestion(one));
  if (requestType === 'earlier') {
    const [first] = rides;
    return { time: moment(isArriveBefore ? first?.departure : first?.arrival), arriveBy: !isArriveBefore };
  }
  const last = rides.findLast((itinerary) => !isCancelled(itinerary)) ?? rides.at(-1);
  return { time: moment(isArriveBefore ? last?.arrival : last?.departure), arriveBy: isArriveBefore };
}

const byArrival = (one: ItineraryV2, other: ItineraryV2) => Date.parse(one.arrival) - Date.parse(other.arrival);

/** Milliseconds for a search when there is an earlier result to fall back on. */
const PATIENCE = 10_000;

/** Resolves with whether the search succeeded. If it fails, the `former` result is shown again, if given. */
function useFetchInitialItineraries() {
  const [, dispatch] = useItineraryContext();
  const store = useStore();
  return useCallback(
    async (searchQuery: SearchQuery, isRefresh = false, former?: SuccessItinerariesState): Promise<boolean> => {
      const request = { queryParams: { searchQuery }, requestId: randomUuid() };
      dispatch({
        type: isRefresh ? 'started-refreshing-itineraries' : 'started-fetching-initial-itineraries',
        ...request,
      });
      const fail = (type: 'failed-to-get-current-location' | 'failed-fetching-initial-itineraries') => {
        dispatch(former ? { ...former, type: 'got-initial-itineraries', ...request } : { type, ...request });
        return false;
      };
      try {
        const search = fetchPage({
          searchQuery,
          time: getMomentForDepartureSelection(searchQuery.searchTime),
          arriveBy: isArriveBeforeSelection(searchQuery.searchTime),
          searchContext: isRoundTripType(store.get(journeyStateAtom))
            ? SearchContext.FIND_JOURNEY_INITIAL_SEARCH_ROUND_TRIP
            : SearchContext.FIND_JOURNEY_INITIAL_SEARCH,
          earliestDeparture: store.get(earliestReturnSelector),
        });
        const page = await (former ? withTimeout(search, PATIENCE, 'No journeys in time') : search);
        if (!page) return fail('failed-to-get-current-location');
        dispatch({ type: 'got-initial-itineraries', ...page, ...request });
        return true;
      } catch {
        return fail('failed-fetching-initial-itineraries');
      }
    },
    [dispatch, store],
  );
}

export function useItineraries() {
  const [itineraryState, dispatch] = useItineraryContext();
  const store = useStore();

  const fetchInitialItineraries = useFetchInitialItineraries();

  return useMemo(() => {
    const fetchAdditional = async (searchQuery: SearchQuery, requestType: RequestType) => {
      if (itineraryState.type !== 'has-itineraries' || hasOnlyWalkSuggestions(itineraryState.itineraries)) return;
      const request = { queryParams: { searchQuery }, requestId: itineraryState.requestId };
      const fail = () => dispatch({ type: 'failed-fetching-additional-itineraries', ...request, requestType });
      const isArriveBefore = isArriveBeforeSelection(searchQuery.searchTime);
      dispatch({ type: 'started-fetching-additional-itineraries', ...request, requestType });
      try {
        const isLater = requestType === 'later';
        const shown = itineraryState.itineraries;
        const fetchAt = async (pageTime: ReturnType<typeof getPageTime>) => {
          const page = await fetchPage({
            searchQuery,
            ...pageTime,
            searchContext: isLater ? SearchContext.FIND_JOURNEY_SCROLL_LATER : SearchContext.FIND_JOURNEY_EARLIER,
            earliestDeparture: store.get(earliestReturnSelector),
          });
          const added = chooseAdditionalItineraries(requestType, shown, page?.itineraries ?? [], isArriveBefore);
          return page && { ...page, itineraries: added };
        };
        const pageTime = getPageTime(requestType, shown, isArriveBefore);
        let page = await fetchAt(pageTime);
        if (page?.itineraries.length === 0 && !isLater && !isArriveBefore) {
          // If the first ride is slow, the page may only hold rides that overtake it. Then the earliest arrival is used.
          const earliest = getPageTime(requestType, shown.toSorted(byArrival), isArriveBefore);
          if (earliest.time.isBefore(pageTime.time)) page = await fetchAt(earliest);
        }
        if (!page) return dispatch({ type: 'failed-to-get-current-location', ...request });
        if (page.itineraries.length === 0) return fail();
        dispatch({ type: 'got-additional-itineraries', ...page, ...request });
        if (isLater) analyticsEvents.TP_FETCHED_LATER_ITINERARIES();
        else analyticsEvents.TP_FETCHED_EARLIER_ITINERARIES();
      } catch {
        fail();
      }
    };
    return {
      itineraryState,
      fetchInitialItineraries,
      fetchEarlierItineraries: (searchQuery: SearchQuery) => fetchAdditional(searchQuery, 'earlier'),
      fetchLaterItineraries: (searchQuery: SearchQuery) => fetchAdditional(searchQuery, 'later'),
      /** Loads delays, platform changes and cancellations. If that fails, the list stays as it is. */
      updateItineraries: async () => {
        if (!isSuccessItinerariesState(itineraryState)) return;
        const rides = itineraryState.itineraries.filter((one) => !isWalkSuggestion(one));
        if (rides.length === 0) return;
        const itineraries = await findChangedItineraries(rides).catch(() => []);
        if (itineraries.length === 0) return;
        dispatch({ type: 'itineraries-changed', itineraries, requestId: itineraryState.requestId });
      },
      resetItineraries: () => {
        if (itineraryState.type !== 'has-itineraries') return;
        dispatch({ type: 'resetting-itineraries', requestId: itineraryState.requestId });
      },
    };
  }, [itineraryState, dispatch, store, fetchInitialItineraries]);
}

/** The search time of the results shown; in a round trip, that of the direction being chosen. */
export function useSearchTime(): DepartureSelection {
  const journeyState = useAtomValue(journeyStateAtom);
  const isOutbound = useIsSingleTripOrSelectingOutbound();
  const returnSearchTime = useAtomValue(returnSearchTimeSelector);
  return isOutbound || !isRoundTripType(journeyState) ? journeyState.departureSearchTime : returnSearchTime;
}
