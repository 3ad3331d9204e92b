import { createStackNavigator } from '@react-navigation/stack';
import { blueGreyHeaderStyle, navigationOptionsWithDefaults } from '../../components/layout/navigationOptions';
import { screenLoader } from '../../components/screenLoader';
import { ExtraZonesModalStackRoute } from '../../core/navigation/routes/ExtraZonesModalStackRoute';
import { ExtraZonesScreen } from './ExtraZonesScreen';
import { extraZonesTexts } from './extraZonesTexts';

const Stack = createStackNavigator();

/** Buying further zones for a season ticket. */
export const ExtraZonesModalStack = () => (
  <Stack.Navigator
    screenOptions={navigationOptionsWithDefaults({ headerStyle: blueGreyHeaderStyle, headerMode: 'float' })}
    screenLayout={screenLoader}
  >
    <Stack.Screen
      name={ExtraZonesModalStackRoute.EXTRA_ZONES_SCREEN}
      component={ExtraZonesScreen}
      options={{ title: extraZonesTexts('page_title') }}
    />
  </Stack.Navigator>
);
