import { useSetAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import { useCallback } from 'react';
import type { NavigatedFrom } from '../../core/navigation/NavigatedFrom';
import { MainAppRoute } from '../../core/navigation/routes/MainAppRoute';
import { TravelPlannerStackRoute } from '../../core/navigation/routes/TravelPlannerStackRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import type { ItineraryV2 } from '../../travel/itineraries/itineraryV2';
import { searchQueryState } from '../../travel/search/searchAtoms';

/** Opens a journey that wasn't searched for: no round trip and no code of an earlier search may change its price. */
export function useOpenJourney(navigatedFrom: NavigatedFrom): (itinerary: ItineraryV2) => void {
  const navigation = useNavigation();
  const resetSearchQuery = useSetAtom(searchQueryState);
  return useCallback(
    (itinerary) => {
      resetSearchQuery(RESET);
      navigation.navigate(MainAppRoute.TRAVEL_PLANNER_STACK, {
        screen: TravelPlannerStackRoute.TRAVEL_PLANNER_ITINERARY_DETAILS,
        params: { itinerary, navigatedFrom },
      });
    },
    [navigation, resetSearchQuery, navigatedFrom],
  );
}
