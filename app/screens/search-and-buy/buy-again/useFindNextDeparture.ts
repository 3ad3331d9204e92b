import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TravelPlannerStackRoute } from '../../../core/navigation/routes/TravelPlannerStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { LegMode } from '../../../travel/legs/LegMode';
import type { SearchQueryPlace } from '../../../travel/legs/SearchQueryDecoder';
import {
  useReplacePassengersState,
  useUpdateTravelPlannerPassengers,
} from '../../../travel/passengers/planner-passengers/useTravelPlannerPassengers';
import { type AutosuggestPlace, PlaceType } from '../../../travel/places/selectablePlace';
import type { RebuySingleTicket } from '../../../travel/recent-purchases/rebuySingleTickets';
import { createPredefinedTravelPlannerSearchQuery } from '../../../travel/search/predefinedQueries';

const toPlace = ({ userQuery, externalReferences, latitude, longitude }: SearchQueryPlace): AutosuggestPlace => ({
  type: PlaceType.AutosuggestPlace,
  id: externalReferences[0]?.id ?? userQuery.searchTerm,
  name: userQuery.searchTerm,
  shortDescription: '',
  position: { latitude, longitude },
  categories: [],
  externalReferences,
});

/** Returns a function that opens the next departures for an earlier purchase, with prices for the same passengers. */
export function useFindNextDeparture() {
  const navigation = useNavigation();
  const { replacePassengersInState } = useReplacePassengersState();
  const { setAddons } = useUpdateTravelPlannerPassengers();
  return ({ from, to, mode, passengers, addons = [] }: RebuySingleTicket): void => {
    setAddons(addons);
    replacePassengersInState(passengers).catch(doNothingAndReturnUndefined);
    const query = createPredefinedTravelPlannerSearchQuery(toPlace(from), toPlace(to));
    const includeModes = mode === LegMode.UNKNOWN ? [] : [mode];
    navigation.navigate(MainAppRoute.TRAVEL_PLANNER_STACK, {
      screen: TravelPlannerStackRoute.TRAVEL_PLANNER_SEARCH,
      params: {
        predefinedSearchQuery: { ...query, filterSelection: { includeModes } },
        fromHomeScreen: false,
        fromFavoritesScreen: false,
      },
    });
  };
}
