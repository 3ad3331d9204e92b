import { useEffect } from 'react';
import { navigationRef } from '../core/navigation/navigationRef';
import { TravelPlannerStackRoute } from '../core/navigation/routes/TravelPlannerStackRoute';
import { MultiModalBookingStack } from '../screens/booking';
import { TravelPlannerStack } from '../screens/travel-planner';
import { useTravelPlannerFrontSearchField } from '../travel/search/useTravelPlannerFrontSearchField';

/** Loads the next screens' code while the traveller types or reads, so that the next presses react at once. */
export function usePreloadNextScreen(): void {
  const { isSearchFieldExpanded } = useTravelPlannerFrontSearchField();
  useEffect(() => {
    if (isSearchFieldExpanded) TravelPlannerStack.preload();
  }, [isSearchFieldExpanded]);
  useEffect(
    () =>
      navigationRef.addListener('state', () => {
        const route = navigationRef.getCurrentRoute()?.name;
        if (route === TravelPlannerStackRoute.TRAVEL_PLANNER_ITINERARY_DETAILS) MultiModalBookingStack.preload();
      }),
    [],
  );
}
