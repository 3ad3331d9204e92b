import { removeDuplicatesAndSortByDeparture } from '../../itineraries/formatting/removeDuplicatesAndSortByDeparture';
import type { ItineraryV2 } from '../../itineraries/itineraryV2';
import type { TravelPlannerResponse } from '../api/fetchTravelSuggestions';
import { getKeyOfDepartureSelection, isArriveBeforeSelection } from '../departureSelection';
import type { SearchQuery } from '../searchQuery';

export interface QueryParams {
  searchQuery: SearchQuery;
}

export type RequestType = 'earlier' | 'later';

interface Request {
  queryParams: QueryParams;
  /** Answers to any other request than the current one are dropped. */
  requestId: string;
}

type Lists = Omit<TravelPlannerResponse, 'suggestions'> & { itineraries: ItineraryV2[] };

interface Asked {
  currentQueryParams: QueryParams;
  requestId: string;
}

export type ItineraryState =
  | { type: 'not-asked' }
  | (Asked & {
      type: 'initial-loading' | 'refreshing-itineraries' | 'initial-error' | 'failed-to-get-current-location';
    })
  | SuccessItinerariesState;

export type SuccessItinerariesState = Asked &
  Lists & {
    type: 'has-itineraries' | 'fetching-earlier' | 'fetching-later' | 'fetching-earlier-error' | 'fetching-later-error';
  };

export type ItineraryEvent =
  | (Request & {
      type:
        | 'started-fetching-initial-itineraries'
        | 'started-refreshing-itineraries'
        | 'failed-fetching-initial-itineraries'
        | 'failed-to-get-current-location';
    })
  | (Request & Lists & { type: 'got-initial-itineraries' | 'got-additional-itineraries' })
  | (Request & {
      type: 'started-fetching-additional-itineraries' | 'failed-fetching-additional-itineraries';
      requestType: RequestType;
    })
  | { type: 'itineraries-changed'; requestId: string; itineraries: ItineraryV2[] }
  | { type: 'resetting-itineraries'; requestId: string };

export const isSuccessItinerariesState = (state: ItineraryState): state is SuccessItinerariesState =>
  'itineraries' in state;

const noLists: Lists = {
  itineraries: [],
  permittedValueTags: [],
  messages: [],
  plannedDeviationMessages: [],
  unexpectedDeviationMessages: [],
};

const getLists = (state: ItineraryState): Lists => {
  if (!isSuccessItinerariesState(state)) return noLists;
  const { itineraries, permittedValueTags, messages, plannedDeviationMessages, unexpectedDeviationMessages } = state;
  return { itineraries, permittedValueTags, messages, plannedDeviationMessages, unexpectedDeviationMessages };
};

export function itineraryReducer(state: ItineraryState, event: ItineraryEvent): ItineraryState {
  const isStart =
    event.type === 'started-fetching-initial-itineraries' || event.type === 'started-refreshing-itineraries';
  if (!isStart && (state.type === 'not-asked' || state.requestId !== event.requestId)) return state;
  if (event.type === 'resetting-itineraries') return { type: 'not-asked' };
  if (event.type === 'itineraries-changed') {
    if (!isSuccessItinerariesState(state)) return state;
    const newestById = new Map(event.itineraries.map((newest) => [newest.id, newest]));
    return { ...state, itineraries: state.itineraries.map((one) => newestById.get(one.id) ?? one) };
  }

  const asked = { currentQueryParams: event.queryParams, requestId: event.requestId };
  const existing = getLists(state);
  switch (event.type) {
    case 'started-fetching-initial-itineraries':
      return { type: 'initial-loading', ...asked };
    case 'started-refreshing-itineraries':
      return { type: 'refreshing-itineraries', ...asked };
    case 'failed-fetching-initial-itineraries':
      return { type: 'initial-error', ...asked };
    case 'failed-to-get-current-location':
      return { type: 'failed-to-get-current-location', ...asked };
    case 'started-fetching-additional-itineraries':
      return { ...existing, ...asked, type: event.requestType === 'later' ? 'fetching-later' : 'fetching-earlier' };
    case 'failed-fetching-additional-itineraries':
      return {
        ...existing,
        ...asked,
        type: event.requestType === 'later' ? 'fetching-later-error' : 'fetching-earlier-error',
      };
    case 'got-initial-itineraries': {
      const { queryParams: _params, ...lists } = event;
      return { ...lists, ...asked, type: 'has-itineraries' };
    }
    case 'got-additional-itineraries': {
      const { searchTime } = event.queryParams.searchQuery;
      const all = [...existing.itineraries, ...event.itineraries];
      const itineraries = removeDuplicatesAndSortByDeparture(all, isArriveBeforeSelection(searchTime));
      return {
        ...existing,
        ...asked,
        itineraries,
        permittedValueTags: event.permittedValueTags,
        type: itineraries.length > existing.itineraries.length ? 'has-itineraries' : 'fetching-later-error',
      };
    }
  }
}

/** Whether both searches would find the same journeys. The promotion code only affects prices. */
export const isSameQuery = ({ searchQuery }: QueryParams, other: SearchQuery): boolean =>
  getKeyOfQuery(searchQuery) === getKeyOfQuery(other);

const getKeyOfQuery = ({ from, to, searchTime, filterSelection }: SearchQuery): string =>
  JSON.stringify([
    from,
    to,
    getKeyOfDepartureSelection(searchTime),
    [...filterSelection.includeModes].sort(),
    filterSelection.operatorQuery,
  ]);
