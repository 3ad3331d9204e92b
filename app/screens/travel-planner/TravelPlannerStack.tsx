import { createStackNavigator } from '@react-navigation/stack';
import { navigationOptionsWithDefaults } from '../../components/navigationOptions';
import { screenLoader } from '../../components/screenLoader';
import { TravelPlannerStackRoute } from '../../core/navigation/routes/TravelPlannerStackRoute';
import { TravelPlannerItineraryDetailsScreen } from './details/TravelPlannerItineraryDetailsScreen';
import { LegSituationMessagesScreen } from './messages/LegSituationMessagesScreen';
import { TrafficMessageScreen } from './messages/TrafficMessageScreen';
import { TravelPlannerSearchSuggestionsScreen } from './search/TravelPlannerSearchSuggestionsScreen';

const Stack = createStackNavigator();

/** Finding a journey. */
export const TravelPlannerStack = () => (
  <Stack.Navigator
    screenOptions={() => navigationOptionsWithDefaults({ headerShown: false })}
    screenLayout={screenLoader}
  >
    <Stack.Screen
      name={TravelPlannerStackRoute.TRAVEL_PLANNER_SEARCH}
      component={TravelPlannerSearchSuggestionsScreen}
    />
    <Stack.Screen
      name={TravelPlannerStackRoute.TRAVEL_PLANNER_ITINERARY_DETAILS}
      component={TravelPlannerItineraryDetailsScreen}
    />
    <Stack.Screen name={TravelPlannerStackRoute.TRAFFIC_MESSAGES} component={TrafficMessageScreen} />
    <Stack.Screen name={TravelPlannerStackRoute.LEG_SITUATION_MESSAGES} component={LegSituationMessagesScreen} />
  </Stack.Navigator>
);
