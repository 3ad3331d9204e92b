import { StackActions } from '@react-navigation/native';
import { useStore } from 'jotai';
import { RESET } from 'jotai/utils';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TravelPlannerStackRoute } from '../../../core/navigation/routes/TravelPlannerStackRoute';
import { type Navigation, useNavigation } from '../../../core/navigation/useNavigation';
import type { Location } from '../../../travel/legs/Location';
import { mapItineraryV2PlaceToSelectablePlace } from '../../../travel/places/mapItineraryV2PlaceToSelectablePlace';
import { roundTripItinerarySelectionsAtom } from '../../../travel/search/roundTripItinerarySelectionsAtom';
import { searchQueryState } from '../../../travel/search/searchAtoms';
import type { TravelPlannerSearchQuery } from '../../../travel/search/searchQuery';

interface End {
  displayName: string;
  location?: Location | undefined;
}

const toPlace = ({ displayName, location }: End) =>
  location && mapItineraryV2PlaceToSelectablePlace({ displayName, location });

/** Leaves the purchase for what goes between the same places from now on; all else stays as it was searched for. */
export function useSearchAgain(): (from: End, to: End) => void {
  const navigation = useNavigation();
  const store = useStore();
  return (from, to) => {
    const search = store.get(searchQueryState);
    const predefinedSearchQuery: TravelPlannerSearchQuery = {
      ...search,
      from: toPlace(from),
      to: toPlace(to),
      journeyState: { ...search.journeyState, departureSearchTime: { type: 'departNow' } },
    };
    store.set(roundTripItinerarySelectionsAtom, RESET); // with a way out, it would search for the way back
    const main = navigation.getParent<Navigation>() ?? navigation;
    main.dispatch(StackActions.popToTop());
    main.navigate(MainAppRoute.TRAVEL_PLANNER_STACK, {
      screen: TravelPlannerStackRoute.TRAVEL_PLANNER_SEARCH,
      params: { predefinedSearchQuery },
    });
  };
}
