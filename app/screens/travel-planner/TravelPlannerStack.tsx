/*
 * Registers the travel planner's screens in one stack navigator. The search opens first wherever
 * it stands in the list, because it is named as the initial route. The navigator's own header is
 * hidden by default, so a screen has to draw its own top bar, and screenLoader is wrapped around
 * each screen.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { navigationOptionsWithDefaults } from '../../components/layout/navigationOptions';
import { screenLoader } from '../../components/screenLoader';
import { TravelPlannerStackRoute as Route } from '../../core/navigation/routes/TravelPlannerStackRoute';
import { ItineraryLiveMap, TravelplannerDetailsMap } from '../map/lazyMapScreens';
import { TravelPlannerItineraryDetailsScreen } from './details/TravelPlannerItineraryDetailsScreen';
import { LegSituationMessagesScreen } from './messages/LegSituationMessagesScreen';
import { TrafficMessageScreen } from './messages/TrafficMessageScreen';
import { TravelPlannerSearchSuggestionsScreen } from './search/TravelPlannerSearchSuggestionsScreen';

/**
 * Created once, outside the component: a new navigator on each render would be a new component
 * type, and its screens would be mounted again and lose their state.
 */
const Stack = createStackNavigator();

export const TravelPlannerStack = () => (
  <Stack.Navigator
    initialRouteName={Route.TRAVEL_PLANNER_SEARCH}
    screenOptions={() => navigationOptionsWithDefaults({ headerShown: false })}
    screenLayout={screenLoader}
  >
    <Stack.Screen name={Route.TRAVEL_PLANNER_ITINERARY_DETAILS_MAP} component={TravelplannerDetailsMap} />
    <Stack.Screen name={Route.ITINERARY_LIVE_MAP} component={ItineraryLiveMap} />
    <Stack.Screen name={Route.TRAVEL_PLANNER_ITINERARY_DETAILS} component={TravelPlannerItineraryDetailsScreen} />
    <Stack.Screen name={Route.TRAVEL_PLANNER_SEARCH} component={TravelPlannerSearchSuggestionsScreen} />
    <Stack.Screen name={Route.TRAFFIC_MESSAGES} component={TrafficMessageScreen} />
    <Stack.Screen name={Route.LEG_SITUATION_MESSAGES} component={LegSituationMessagesScreen} />
  </Stack.Navigator>
);
