import moment from 'moment-timezone';
import { useMemo } from 'react';
import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { NavigatedFrom } from '../../core/navigation/NavigatedFrom';
import { MainAppRoute } from '../../core/navigation/routes/MainAppRoute';
import { TravelPlannerStackRoute } from '../../core/navigation/routes/TravelPlannerStackRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import type { ItineraryV2 } from '../../travel/itineraries/itineraryV2';
import { JourneyType } from '../../travel/search/journeyState';
import type { TravelPlannerSearchQuery } from '../../travel/search/searchQuery';
import type { Favorite } from '../favourites/favoritesApi';
import { getAutoSuggestPlaceUsingNSR } from './getAutoSuggestPlaceUsingNSR';
import { useOpenJourney } from './useOpenJourney';

const analyticsEvents = createAnalyticsEvents('FAVORITE_SEE_MORE_DEPARTURES');

/** A search for departures after the last one shown. */
function getSearchForLater(favorite: Favorite, departures: ItineraryV2[]): TravelPlannerSearchQuery | undefined {
  const last = departures.at(-1);
  const [from, to] = [favorite.from, favorite.to].map(getAutoSuggestPlaceUsingNSR);
  if (!last || !from || !to) return undefined;
  const datetime = moment(last.departure).add(1, 'minute');
  return {
    from,
    to,
    journeyState: { type: JourneyType.SingleTrip, departureSearchTime: { type: 'departAfter', datetime } },
    filterSelection: { includeModes: [favorite.type] },
  };
}

/** Opens the travel planner with one departure, or with later ones. */
export function useFavoriteDepartureNavigation() {
  const navigation = useNavigation();
  const onNavigateToFavoriteDepartureDetails = useOpenJourney(NavigatedFrom.FAVORITE);
  return useMemo(
    () => ({
      onNavigateToFavoriteDepartureDetails,
      onNavigateToFavoriteDepartures: (favorite: Favorite, departures: ItineraryV2[]) => {
        const predefinedSearchQuery = getSearchForLater(favorite, departures);
        if (!predefinedSearchQuery) return;
        analyticsEvents.FAVORITE_SEE_MORE_DEPARTURES();
        navigation.navigate(MainAppRoute.TRAVEL_PLANNER_STACK, {
          screen: TravelPlannerStackRoute.TRAVEL_PLANNER_SEARCH,
          params: {
            predefinedSearchQuery,
            fromHomeScreen: true,
            fromFavoritesScreen: false,
            shouldAutoOpenSearchSettings: false,
          },
        });
      },
    }),
    [navigation, onNavigateToFavoriteDepartureDetails],
  );
}
