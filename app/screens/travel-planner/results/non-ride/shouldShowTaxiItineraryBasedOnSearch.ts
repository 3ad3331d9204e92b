import type { FetchRequestState } from '../../../../core/remoteData/FetchRequestState';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { getMomentForDepartureSelection } from '../../../../travel/search/departureSelection';
import type { SearchQuery } from '../../../../travel/search/searchQuery';
import { travelPlannerRules } from '../../travelPlannerRules';
import type { TaxiPitchItinerary } from './useTaxiPitchItinerary';

/** Whether to show a taxi among the journeys: at night, when nothing leaves soon. */
export function shouldShowTaxiItineraryBasedOnSearch(
  entries: { itinerary: Pick<ItineraryV2, 'departure'> }[],
  { searchTime }: Pick<SearchQuery, 'searchTime'>,
  taxiState: FetchRequestState<TaxiPitchItinerary>,
): boolean {
  const time = getMomentForDepartureSelection(searchTime);
  if (time.hour() > travelPlannerRules.lastHourOfNight) return false;
  const latest = time.valueOf() + travelPlannerRules.minutesToWaitAtNight * 60_000;
  const leavesSoon = entries.some(({ itinerary }) => Date.parse(itinerary.departure) <= latest);
  return !leavesSoon && taxiState.type === 'success' && taxiState.body.showTaxiPitch === true;
}
