import { useStore } from 'jotai';
import { RESET } from 'jotai/utils';
import { useCallback } from 'react';
import { isSingleton } from '../../core/decoding/lists';
import type { NavigatedFrom } from '../../core/navigation/NavigatedFrom';
import { MainAppRoute } from '../../core/navigation/routes/MainAppRoute';
import { TravelPlannerStackRoute } from '../../core/navigation/routes/TravelPlannerStackRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import type { ItineraryV2 } from '../../travel/itineraries/itineraryV2';
import { passengersTravelPlannerAtom } from '../../travel/passengers/planner-passengers/passengersTravelPlannerAtom';
import { getSearchedEnds } from '../../travel/places/journeyEnds';
import { fromAtom, searchQueryState, toAtom } from '../../travel/search/searchAtoms';

/**
 * Opens a journey without a search. Resets the last search, whose round trip or promotion code would change the price.
 */
export function useOpenJourney(navigatedFrom: NavigatedFrom): (itinerary: ItineraryV2) => void {
  const navigation = useNavigation();
  const store = useStore();
  return useCallback(
    (itinerary) => {
      store.set(searchQueryState, RESET);
      // With these two places, the app finds the traveller's flex ticket for this route. A group gets none: the ticket
      // covers only one of them, and only a search asks whether to use it.
      if (isSingleton(store.get(passengersTravelPlannerAtom).passengers)) {
        const { from, to } = getSearchedEnds(itinerary);
        if (from) store.set(fromAtom, { type: 'selected-place', value: from });
        if (to) store.set(toAtom, { type: 'selected-place', value: to });
      }
      navigation.navigate(MainAppRoute.TRAVEL_PLANNER_STACK, {
        screen: TravelPlannerStackRoute.TRAVEL_PLANNER_ITINERARY_DETAILS,
        params: { itinerary, navigatedFrom },
      });
    },
    [navigation, store, navigatedFrom],
  );
}
