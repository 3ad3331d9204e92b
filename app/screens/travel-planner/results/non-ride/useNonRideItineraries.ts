import moment from 'moment-timezone';
import { useCallback, useRef } from 'react';
import { type FetchRequestState, SuccessResponse } from '../../../../core/remoteData/FetchRequestState';
import { useRetry } from '../../../../core/remoteData/failedReads';
import { useFetchRequest } from '../../../../core/remoteData/useFetchRequest';
import { doNothingAndReturnUndefined } from '../../../../core/storage/doNothingAndReturnUndefined';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { LegMode } from '../../../../travel/legs/LegMode';
import { isCurrentPosition, type SelectablePlace } from '../../../../travel/places/selectablePlace';
import { fetchTravelSuggestions } from '../../../../travel/search/api/fetchTravelSuggestions';
import { SearchContext } from '../../../../travel/search/api/SearchContext';
import { toSearchPlace } from '../../../../travel/search/api/toSearchPlace';

const filter = { operatorQuery: 'ALL', includeModes: [LegMode.WALK, LegMode.BIKE] };

/** Walking and cycling routes, starting now. When the places change, the previous request is aborted. */
export function useNonRideItineraries(from: SelectablePlace, to: SelectablePlace): FetchRequestState<ItineraryV2[]> {
  const lastSearch = useRef<AbortController>(undefined);
  const findOwnWays = useCallback(async () => {
    lastSearch.current?.abort();
    const search = new AbortController();
    lastSearch.current = search;
    const places = await Promise.all([toSearchPlace(from), toSearchPlace(to)]);
    const context = SearchContext.FIND_JOURNEY_NON_RIDE_SEARCH;
    return (await fetchTravelSuggestions(...places, moment(), false, filter, context, search.signal)).suggestions;
  }, [from, to]);
  const [state, search, setState] = useFetchRequest(findOwnWays, [from, to]);
  // The traveller's position may have changed while the app was away. The old buttons stay until the new routes are
  // known.
  const update = () => findOwnWays().then((ways) => setState(SuccessResponse(ways)), doNothingAndReturnUndefined);
  useRetry([from, to].some(isCurrentPosition), state.type === 'success' ? update : search);
  return state;
}
