import { useEffect, useEffectEvent } from 'react';
import { useKeepFresh } from '../../../core/lifecycle/useKeepFresh';
import { findChangedItineraries } from '../../../travel/itineraries/getUpdatedItinerary';
import { isBikeSuggestion, isWalkSuggestion } from '../../../travel/itineraries/itineraryV2';
import type { ItineraryDetailsState, SetItineraryState } from './ItineraryDetailsState';

const MINUTE = 60_000;

/**
 * Updates the journey's times every minute, and once at the start, because the list may have been open for hours. A
 * journey that the planner no longer knows stays unchanged.
 */
export function useFreshItinerary({ itinerary }: ItineraryDetailsState, setItineraryState: SetItineraryState): void {
  const update = async () => {
    if (isWalkSuggestion(itinerary) || isBikeSuggestion(itinerary)) return;
    const [newest] = await findChangedItineraries([itinerary]).catch(() => []);
    if (!newest) return;
    // The traveller may have chosen another departure during the request.
    setItineraryState((state) =>
      state.itinerary === itinerary && !state.isChangingDeparture ? { ...state, itinerary: newest } : state,
    );
  };
  const updateAtOnce = useEffectEvent(update);
  useEffect(() => void updateAtOnce(), []);
  useKeepFresh(update, MINUTE);
}
