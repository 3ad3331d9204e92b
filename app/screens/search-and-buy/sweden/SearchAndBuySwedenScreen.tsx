import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TravelPlannerStackRoute } from '../../../core/navigation/routes/TravelPlannerStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { SelectablePlace } from '../../../travel/places/selectablePlace';
import { createPredefinedTravelPlannerSearchQuery } from '../../../travel/search/predefinedQueries';
import { SearchAndBuyFront } from '../SearchAndBuyFront';
import { DeparturesAndArrivalsButtonSweden } from './DeparturesAndArrivalsButtonSweden';
import { DeviationButton } from './DeviationButton';
import { ExpressPurchaseSweden } from './ExpressPurchaseSweden';
import { OtherTicketsContainerSweden } from './OtherTicketsContainerSweden';

export function SearchAndBuySwedenScreen() {
  const navigation = useNavigation();
  const openPlanner = (from: SelectablePlace, to: SelectablePlace) =>
    navigation.navigate(MainAppRoute.TRAVEL_PLANNER_STACK, {
      screen: TravelPlannerStackRoute.TRAVEL_PLANNER_SEARCH,
      params: {
        predefinedSearchQuery: createPredefinedTravelPlannerSearchQuery(from, to),
        fromHomeScreen: false,
        fromFavoritesScreen: false,
      },
    });
  return (
    <SearchAndBuyFront onToAndFromSelected={openPlanner}>
      <ExpressPurchaseSweden />
      <OtherTicketsContainerSweden />
      <DeparturesAndArrivalsButtonSweden />
      <DeviationButton />
    </SearchAndBuyFront>
  );
}
