import { MainAppRoute } from '../../core/navigation/routes/MainAppRoute';
import { TravelPlannerStackRoute } from '../../core/navigation/routes/TravelPlannerStackRoute';
import { type Navigation, useNavigation } from '../../core/navigation/useNavigation';
import { Box } from '../../design-system/Box';
import type { SelectablePlace } from '../places/selectable-place/selectablePlace';
import { useTravelPlannerFrontSearchField } from '../travel-planner';
import { createPredefinedTravelPlannerSearchQuery } from '../travel-planner/search-state/predefinedQueries';
import { Header } from './Header';
import { isDistanceBetweenSelectablePlacesMoreThan100km } from './isDistanceBetweenSelectablePlacesMoreThan100km';
import { TravelPlannerFrontSearchField } from './TravelPlannerFrontSearchField';

/** Opens the planner; for a long journey with its settings, since few leave on one at once. */
export const useToAndFromSelected =
  (navigation: Navigation) =>
  async (from: SelectablePlace, to: SelectablePlace): Promise<void> => {
    const shouldAutoOpenSearchSettings = await isDistanceBetweenSelectablePlacesMoreThan100km(from, to);
    openPlanner(navigation, from, to, { shouldAutoOpenSearchSettings });
  };

const openPlanner = (navigation: Navigation, from: SelectablePlace, to: SelectablePlace, more = {}) =>
  navigation.navigate(MainAppRoute.TRAVEL_PLANNER_STACK, {
    screen: TravelPlannerStackRoute.TRAVEL_PLANNER_SEARCH,
    params: {
      predefinedSearchQuery: createPredefinedTravelPlannerSearchQuery(from, to),
      fromHomeScreen: false,
      fromFavoritesScreen: false,
      ...more,
    },
  });

interface FrontProps {
  onToAndFromSelected: (from: SelectablePlace, to: SelectablePlace) => void;
}

function Front({ onToAndFromSelected }: FrontProps) {
  const { isSearchFieldExpanded } = useTravelPlannerFrontSearchField();
  return (
    <Box flex={1} backgroundColor={isSearchFieldExpanded ? 'white' : 'lightGrey'}>
      <Header />
      <TravelPlannerFrontSearchField onToAndFromSelected={onToAndFromSelected} />
    </Box>
  );
}

export const SearchAndBuyScreen = () => <Front onToAndFromSelected={useToAndFromSelected(useNavigation())} />;

export function SearchAndBuySwedenScreen() {
  const navigation = useNavigation();
  return <Front onToAndFromSelected={(from, to) => openPlanner(navigation, from, to)} />;
}
