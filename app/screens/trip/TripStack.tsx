import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack';
import { navigationOptionsWithDefaults } from '../../components/layout/navigationOptions';
import { screenLoader } from '../../components/screenLoader';
import { lazyScreen } from '../../core/navigation/lazyScreen';
import { TripStackRoute as Route } from '../../core/navigation/routes/TripStackRoute';
import { myTripsTexts } from '../../travel/trips/myTripsTexts';
import { CancelTripResultScreen } from '../compensation/cancel-trip/CancelTripResultScreen';
import { CancelTripScreen } from '../compensation/cancel-trip/CancelTripScreen';
import { ItineraryLiveMap, TripDetailsMapScreen } from '../map/lazyMapScreens';
import { withRequiredLogin } from '../user-account/login/withRequiredLogin';
import { TripDetails } from './details/TripDetails';

const Stack = createStackNavigator();
const CompensationAndDiscountStack = lazyScreen(
  () => import('../claims/CompensationAndDiscountStack'),
  'CompensationAndDiscountStack',
);

const OwnCancelTripScreen = withRequiredLogin(CancelTripScreen);

const withoutHeader = { headerShown: false };

export const TripStack = () => (
  <Stack.Navigator
    screenOptions={() => navigationOptionsWithDefaults({ headerMode: 'float' })}
    screenLayout={screenLoader}
  >
    <Stack.Screen name={Route.TRIP_DETAILS} component={TripDetails} options={withoutHeader} />
    <Stack.Screen name={Route.TRIP_DETAILS_MAP} component={TripDetailsMapScreen} options={withoutHeader} />
    <Stack.Screen name={Route.ITINERARY_LIVE_MAP} component={ItineraryLiveMap} options={withoutHeader} />
    <Stack.Screen
      name={Route.CANCEL_TRIP}
      component={OwnCancelTripScreen}
      options={() => ({ title: myTripsTexts('cancel_trip'), headerMode: 'screen' })}
    />
    <Stack.Screen name={Route.CANCEL_TRIP_RESULT} component={CancelTripResultScreen} options={withoutHeader} />
    <Stack.Screen
      name={Route.COMPENSATION_AND_DISCOUNT_STACK}
      component={CompensationAndDiscountStack}
      options={{ ...withoutHeader, cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS }}
    />
  </Stack.Navigator>
);
