import type { FetchRequestState } from '../../../../core/remoteData/FetchRequestState';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { getMomentForDepartureSelection } from '../../../../travel/search/departureSelection';
import type { SearchQuery } from '../../../../travel/search/searchQuery';
import { LAST_HOUR_OF_NIGHT, MINUTES_TO_WAIT_AT_NIGHT } from '../../travelPlannerRules';
import type { TaxiPitchItinerary } from './useTaxiPitchItinerary';

/** At night, when nothing leaves soon, a taxi stands among the journeys. */
export function shouldShowTaxiItineraryBasedOnSearch(
  entries: { itinerary: Pick<ItineraryV2, 'departure'> }[],
  { searchTime }: Pick<SearchQuery, 'searchTime'>,
  taxiState: FetchRequestState<TaxiPitchItinerary>,
): boolean {
  const time = getMomentForDepartureSelection(searchTime);
  if (time.hour() > LAST_HOUR_OF_NIGHT) return false;
  const latest = time.valueOf() + MINUTES_TO_WAIT_AT_NIGHT * 60_000;
  const leavesSoon = entries.some(({ itinerary }) => Date.parse(itinerary.departure) <= latest);
  return !leavesSoon && taxiState.type === 'success' && taxiState.body.showTaxiPitch === true;
}
