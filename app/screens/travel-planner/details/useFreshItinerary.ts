import { useKeepFresh } from '../../../core/lifecycle/useKeepFresh';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { getUpdatedItinerary } from '../../../travel/itineraries/getUpdatedItinerary';
import { isBikeSuggestion, isWalkSuggestion } from '../../../travel/itineraries/itineraryV2';
import type { ItineraryDetailsState, SetItineraryState } from './ItineraryDetailsState';

const MINUTE = 60_000;

/** Keeps the times of a journey true while it is looked at. One that the planner no longer knows stays as it is. */
export function useFreshItinerary({ itinerary }: ItineraryDetailsState, setItineraryState: SetItineraryState): void {
  useKeepFresh(async () => {
    if (isWalkSuggestion(itinerary) || isBikeSuggestion(itinerary)) return;
    const answer = await getUpdatedItinerary(itinerary.id).catch(doNothingAndReturnUndefined);
    const newest = answer?.itineraries.find(({ id }) => id === itinerary.id);
    if (!newest) return;
    // Another departure may have been chosen meanwhile.
    setItineraryState((state) =>
      state.itinerary === itinerary && !state.isChangingDeparture ? { ...state, itinerary: newest } : state,
    );
  }, MINUTE);
}
