/*
 * Wraps the passenger selector in a stack of its own with a single route; the navigator's header
 * is off because the screen passes its own header to Page.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { navigationOptionsWithDefaults } from '../../../components/layout/navigationOptions';
import { PassengerSelectorStackRoute } from '../../../core/navigation/routes/PassengerSelectorStackRoute';
import { PassengerSelectorScreen } from './PassengerSelectorScreen';

const Stack = createStackNavigator();

export const PassengerSelectorStack = () => (
  <Stack.Navigator screenOptions={() => navigationOptionsWithDefaults({ headerShown: false })}>
    <Stack.Screen name={PassengerSelectorStackRoute.PASSENGER_SELECTOR_SCREEN} component={PassengerSelectorScreen} />
  </Stack.Navigator>
);
