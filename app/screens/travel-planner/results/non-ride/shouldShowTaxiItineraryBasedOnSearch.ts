import type { FetchRequestState } from '../../../../core/remoteData/FetchRequestState';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { getMomentForDepartureSelection } from '../../../../travel/search/departureSelection';
import type { SearchQuery } from '../../../../travel/search/searchQuery';
import type { TaxiPitchItinerary } from './useTaxiPitchItinerary';

/** Up to 05:59. */
const LAST_HOUR_OF_NIGHT = 5;
const LONGEST_WAIT = 60 * 60 * 1000;

/** At night, when nothing leaves soon, a taxi stands among the journeys. */
export function shouldShowTaxiItineraryBasedOnSearch(
  entries: { itinerary: Pick<ItineraryV2, 'departure'> }[],
  { searchTime }: Pick<SearchQuery, 'searchTime'>,
  taxiState: FetchRequestState<TaxiPitchItinerary>,
): boolean {
  const time = getMomentForDepartureSelection(searchTime);
  if (time.hour() > LAST_HOUR_OF_NIGHT) return false;
  const latest = time.valueOf() + LONGEST_WAIT;
  const leavesSoon = entries.some(({ itinerary }) => Date.parse(itinerary.departure) <= latest);
  return !leavesSoon && taxiState.type === 'success' && taxiState.body.showTaxiPitch === true;
}
