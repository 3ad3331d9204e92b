import { StackActions } from '@react-navigation/native';
import { useStore } from 'jotai';
import { RESET } from 'jotai/utils';
import type { Moment } from 'moment-timezone';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TravelPlannerStackRoute } from '../../../core/navigation/routes/TravelPlannerStackRoute';
import { type Navigation, useNavigation } from '../../../core/navigation/useNavigation';
import type { StopPlace } from '../../../travel/legs/StopPlace';
import { toSearchedEnd } from '../../../travel/places/journeyEnds';
import { roundTripItinerarySelectionsAtom } from '../../../travel/search/roundTripItinerarySelectionsAtom';
import { searchQueryState } from '../../../travel/search/searchAtoms';
import type { TravelPlannerSearchQuery } from '../../../travel/search/searchQuery';

type Stop = Pick<StopPlace, 'displayName' | 'location' | 'externalReferences'>;

/** Leaves the purchase for a new search between the same places, now or at `datetime`, with the same settings. */
export function useSearchAgain(): (from: Stop, to: Stop, datetime?: Moment) => void {
  const navigation = useNavigation();
  const store = useStore();
  return (from, to, datetime) => {
    const search = store.get(searchQueryState);
    const predefinedSearchQuery: TravelPlannerSearchQuery = {
      ...search,
      from: toSearchedEnd(from),
      to: toSearchedEnd(to),
      journeyState: {
        ...search.journeyState,
        departureSearchTime: datetime ? { type: 'departAfter', datetime } : { type: 'departNow' },
      },
    };
    store.set(roundTripItinerarySelectionsAtom, RESET); // or it would search for the return journey
    const main = navigation.getParent<Navigation>() ?? navigation;
    main.dispatch(StackActions.popToTop());
    main.navigate(MainAppRoute.TRAVEL_PLANNER_STACK, {
      screen: TravelPlannerStackRoute.TRAVEL_PLANNER_SEARCH,
      params: { predefinedSearchQuery },
    });
  };
}
