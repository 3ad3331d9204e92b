import { useEffect, useEffectEvent } from 'react';
import { useKeepFresh } from '../../../core/lifecycle/useKeepFresh';
import { findChangedItineraries } from '../../../travel/itineraries/getUpdatedItinerary';
import { isBikeSuggestion, isWalkSuggestion } from '../../../travel/itineraries/itineraryV2';
import type { ItineraryDetailsState, SetItineraryState } from './ItineraryDetailsState';

const MINUTE = 60_000;

/**
 * Keeps the times of a journey true while it is looked at, from the start: the list that it was chosen from may have been left
 * open for hours. One that the planner no longer knows stays as it is.
 */
export function useFreshItinerary({ itinerary }: ItineraryDetailsState, setItineraryState: SetItineraryState): void {
  const update = async () => {
    if (isWalkSuggestion(itinerary) || isBikeSuggestion(itinerary)) return;
    const [newest] = await findChangedItineraries([itinerary]).catch(() => []);
    if (!newest) return;
    // Another departure may have been chosen meanwhile.
    setItineraryState((state) =>
      state.itinerary === itinerary && !state.isChangingDeparture ? { ...state, itinerary: newest } : state,
    );
  };
  const updateAtOnce = useEffectEvent(update);
  useEffect(() => void updateAtOnce(), []);
  useKeepFresh(update, MINUTE);
}
