import moment, { type Moment } from 'moment-timezone';
import { useCallback, useEffect, useReducer, useState } from 'react';
import { showAlert } from '../../../../components/dialogs/useAlertState';
import { Currency } from '../../../../core/formatting/Currency';
import { isSameDay } from '../../../../core/formatting/days';
import { useLatestRequest } from '../../../../core/lifecycle/latestRequest';
import { useRerenderEvery } from '../../../../core/lifecycle/useRerenderEvery';
import { useRetry } from '../../../../core/remoteData/failedReads';
import {
  getLoadableErrorMessage,
  hasError,
  hasValue,
  isLoading,
  type LocalLoadable,
} from '../../../../core/remoteData/LocalLoadable';
import { useIsAppRegionSweden } from '../../../../core/texts/appRegionState';
import { randomUuid } from '../../../../platform/randomUuid';
import type { ItineraryOffer, ItineraryOffersResponse } from '../../../../travel/offers/ItineraryOffer';
import { SearchContext } from '../../../../travel/search/api/SearchContext';
import { itineraryReducer } from '../../../../travel/search/itinerary-context/itineraryReducer';
import { getFirstTicketId } from '../../../../travel/seat-reservations/reservationTickets';
import type { Trip } from '../../../../travel/trips/trip';
import { whenSpotIsReserved } from '../receipt/reserveSpot';
import type { SpotReservationStation } from '../SpotReservationStation';
import { getExistingItineraries, getWhatIsBookable } from './bookableSpots';
import { createSpotQuery, findSpotDepartures, type SpotDepartures } from './findSpotDepartures';

interface Work extends Partial<Pick<SpotDepartures, 'isDayOver' | 'isForOtherDay'>> {
  offersLoadable: LocalLoadable<ItineraryOffersResponse>;
}

const NOTHING: Work = { offersLoadable: { state: 'hasNoValue' } };

const createWork = (itineraryOffers: ItineraryOffer[], { isDayOver, isForOtherDay }: SpotDepartures): Work => ({
  offersLoadable: { state: 'hasValue', content: { itineraryOffers } },
  isDayOver,
  isForOtherDay,
});

/** The start of the search in Oslo time: now if the date is today, otherwise midnight. */
const getStartOfSearch = (date: Moment): Moment => {
  const day = moment(date.format('YYYY-MM-DD'));
  return isSameDay(day, moment()) ? moment() : day;
};

/** The buses between two stops on a day, with the spots that the season ticket can reserve. */
export function useSpotReservationDepartures(
  trip: Trip,
  activeDate: Moment,
  fromStation: SpotReservationStation | undefined,
  toStation: SpotReservationStation | undefined,
) {
  const [itineraryState, dispatch] = useReducer(itineraryReducer, { type: 'not-asked' });
  const [work, setWork] = useState(NOTHING);
  const searches = useLatestRequest();
  const currency = useIsAppRegionSweden() ? Currency.SEK : Currency.NOK;
  const travelPassNumber = getFirstTicketId(trip);
  const day = activeDate.format('YYYY-MM-DD');
  useRerenderEvery(30_000); // hides departures that have left

  const search = useCallback(async () => {
    const isNewest = searches.begin();
    if (!fromStation || !toStation || !travelPassNumber) return setWork(NOTHING);
    const time = getStartOfSearch(moment(day));
    const searchQuery = createSpotQuery(fromStation, toStation, time);
    const asked = { queryParams: { searchQuery }, requestId: randomUuid() };
    dispatch({ type: 'started-fetching-initial-itineraries', ...asked });
    setWork({ offersLoadable: { state: 'loading' } });
    try {
      await whenSpotIsReserved();
      const searchContext = SearchContext.FIND_JOURNEY_INITIAL_SEARCH;
      const found = await findSpotDepartures({ searchQuery, time, searchContext, travelPassNumber, currency });
      if (!isNewest()) return;
      dispatch({ type: 'got-initial-itineraries', ...found.page, ...asked });
      setWork(createWork(found.offers, found));
    } catch (error) {
      if (!isNewest()) return;
      dispatch({ type: 'failed-fetching-initial-itineraries', ...asked });
      setWork({ offersLoadable: { state: 'hasError', content: error } });
    }
  }, [fromStation, toStation, travelPassNumber, day, currency, searches]);

  useEffect(() => void search(), [search]);

  const { offersLoadable, isDayOver = false, isForOtherDay = false } = work;
  const currentState = isLoading(offersLoadable) ? 'SEARCHING' : 'FINISHED';
  useRetry(hasError(offersLoadable), search);

  const offers = hasValue(offersLoadable) ? offersLoadable.content.itineraryOffers : [];

  const onFetchLaterItineraries = async () => {
    const last = getExistingItineraries(itineraryState).at(-1);
    if (!last || !travelPassNumber || itineraryState.type === 'not-asked' || currentState !== 'FINISHED') return;
    const isNewest = searches.join();
    const { currentQueryParams: queryParams, requestId } = itineraryState;
    const asked = { queryParams, requestId };
    dispatch({ type: 'started-fetching-additional-itineraries', ...asked, requestType: 'later' });
    try {
      const found = await findSpotDepartures({
        searchQuery: queryParams.searchQuery,
        time: moment(last.departure).add(1, 'minute'),
        searchContext: SearchContext.FIND_JOURNEY_SCROLL_LATER,
        travelPassNumber,
        currency,
      });
      if (!isNewest()) return;
      dispatch({ type: 'got-additional-itineraries', ...found.page, ...asked });
      setWork(createWork([...offers, ...found.offers], found));
    } catch (error) {
      if (!isNewest()) return;
      dispatch({ type: 'failed-fetching-additional-itineraries', ...asked, requestType: 'later' });
      showAlert({ defaultText: getLoadableErrorMessage(), error });
    }
  };

  return {
    itineraryState,
    offersLoadable,
    onFetchLaterItineraries,
    ...getWhatIsBookable({ itineraryState, offers, day: moment(day), isDayOver, isForOtherDay }),
    hideFetchButton: isDayOver,
    currentState,
    /** Searches again, for example after a reservation. */
    search,
  };
}
