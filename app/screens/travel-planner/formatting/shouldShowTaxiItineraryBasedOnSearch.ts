/*
 * Decides whether a taxi is offered among the search results. The hour searched for, the
 * departures found and the loaded taxi offer must all agree, and a taxi that is still loading or
 * has failed counts as none.
 */
import moment from 'moment-timezone';
import type { FetchRequestState } from '../../../core/remoteData/FetchRequestState';
import type { TaxiPitchItinerary } from '../../taxi/pitch/useTaxiPitchItinerary';
import type { ItineraryV2 } from '../api/itineraryV2';
import { getMomentForDepartureSelection } from '../search-state/departureSelection';
import type { SearchQuery } from '../search-state/searchQuery';

/** Up to 05:59. */
const LAST_HOUR_OF_NIGHT = 5;
const LONGEST_WAIT_IN_HOURS = 1;

/** At night, when nothing leaves soon, a taxi stands among the journeys. */
export function shouldShowTaxiItineraryBasedOnSearch(
  entries: { itinerary: Pick<ItineraryV2, 'departure'> }[],
  { searchTime }: Pick<SearchQuery, 'searchTime'>,
  taxiState: FetchRequestState<TaxiPitchItinerary>,
): boolean {
  const time = getMomentForDepartureSelection(searchTime);
  if (time.hour() > LAST_HOUR_OF_NIGHT) return false;
  // The third argument keeps the fraction. For a search at 01:30, a departure at 02:30 gives
  // exactly 1 and is soon enough, while 03:20 gives 1.83 and isn't; rounded down to 1, it would
  // be. With no entries, nothing leaves soon.
  const leavesSoon = entries.some(
    ({ itinerary }) => moment(itinerary.departure).diff(time, 'hours', true) <= LONGEST_WAIT_IN_HOURS,
  );
  return !leavesSoon && taxiState.type === 'success' && taxiState.body.showTaxiPitch === true;
}
