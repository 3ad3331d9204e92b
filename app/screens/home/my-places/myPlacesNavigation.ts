import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { DeparturesAndArrivalsStackRoute } from '../../../core/navigation/routes/DeparturesAndArrivalsStackRoute';
import { HomeScreenStackRoute } from '../../../core/navigation/routes/HomeScreenStackRoute';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TravelPlannerStackRoute } from '../../../core/navigation/routes/TravelPlannerStackRoute';
import type { Navigation } from '../../../core/navigation/useNavigation';
import type { LocationAuthorizationStatus } from '../../../travel/places/position/locationPermission';
import { PlaceType, type PoiPlace, type StopPlace, type UserPlace } from '../../../travel/places/selectablePlace';
import { createPredefinedTravelPlannerSearchQueryOptionalToFrom } from '../../../travel/search/predefinedQueries';
import { DeparturesOrArrivals } from '../../departures/journey/departuresOrArrivals';

const analyticsEvents = createAnalyticsEvents(
  'HBO_MY_PLACES_EMPTYSTATE_CLICKED',
  'HBO_PLACE_STOP_CLICKED',
  'HBO_PLACE_ADDRESS_CLICKED',
);

export function navigateToAddMyPlace(navigation: Navigation): void {
  analyticsEvents.HBO_MY_PLACES_EMPTYSTATE_CLICKED();
  navigation.navigate(HomeScreenStackRoute.MY_PLACES);
}

export function navigateToMyPlaceDepartures(navigation: Navigation, place: UserPlace): void {
  const { name, position, externalReferences } = place;
  const stopPlace: StopPlace = { type: PlaceType.StopPlace, name, position, externalReferences, modes: [] };
  analyticsEvents.HBO_PLACE_STOP_CLICKED();
  navigation.navigate(MainAppRoute.DEPARTURES_STACK, {
    screen: DeparturesAndArrivalsStackRoute.TIMETABLE,
    isBottomDrawer: false,
    params: { stopPlace, showBackButton: true, departuresOrArrivals: DeparturesOrArrivals.DEPARTURES },
  });
}

/** Searches from the traveller's position, if the app has access to it. */
export function navigateToMyPlaceTravelSuggestions(
  navigation: Navigation,
  place: UserPlace,
  locationStatus: LocationAuthorizationStatus,
): void {
  const { name, position, externalReferences } = place;
  const from = locationStatus === 'authorized' ? { type: PlaceType.CurrentPosition } : undefined;
  const to: PoiPlace = { type: PlaceType.PoiPlace, name, position, externalReferences };
  analyticsEvents.HBO_PLACE_ADDRESS_CLICKED();
  navigation.navigate(MainAppRoute.TRAVEL_PLANNER_STACK, {
    screen: TravelPlannerStackRoute.TRAVEL_PLANNER_SEARCH,
    params: {
      predefinedSearchQuery: createPredefinedTravelPlannerSearchQueryOptionalToFrom(from, to),
      fromHomeScreen: false,
      fromFavoritesScreen: false,
    },
  });
}
