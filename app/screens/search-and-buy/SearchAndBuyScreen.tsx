import { MainAppRoute } from '../../core/navigation/routes/MainAppRoute';
import { TravelPlannerStackRoute } from '../../core/navigation/routes/TravelPlannerStackRoute';
import { type Navigation, useNavigation } from '../../core/navigation/useNavigation';
import { isNorthPole } from '../places/place-search/northPole';
import type { SelectablePlace } from '../places/selectable-place/selectablePlace';
import { createPredefinedTravelPlannerSearchQuery } from '../travel-planner/search-state/predefinedQueries';
import { isDistanceBetweenSelectablePlacesMoreThan100km } from './isDistanceBetweenSelectablePlacesMoreThan100km';
import { SearchAndBuyFront } from './SearchAndBuyFront';

/** Opens the planner; for a long journey with its settings, since few leave on one at once. */
export const useToAndFromSelected =
  (navigation: Navigation) =>
  async (from: SelectablePlace, to: SelectablePlace): Promise<void> => {
    const isFar = await isDistanceBetweenSelectablePlacesMoreThan100km(from, to);
    navigation.navigate(MainAppRoute.TRAVEL_PLANNER_STACK, {
      screen: TravelPlannerStackRoute.TRAVEL_PLANNER_SEARCH,
      params: {
        predefinedSearchQuery: createPredefinedTravelPlannerSearchQuery(from, to),
        shouldAutoOpenSearchSettings: isFar && !isNorthPole(from) && !isNorthPole(to),
        fromHomeScreen: false,
        fromFavoritesScreen: false,
      },
    });
  };

export const SearchAndBuyScreen = () => (
  <SearchAndBuyFront onToAndFromSelected={useToAndFromSelected(useNavigation())} />
);
