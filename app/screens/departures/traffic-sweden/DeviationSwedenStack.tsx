import { createStackNavigator } from '@react-navigation/stack';
import { navigationOptionsWithDefaults, whiteHeaderStyle } from '../../../components/layout/navigationOptions';
import { screenLoader } from '../../../components/screenLoader';
import { DeviationSwedenStackRoute as Route } from '../../../core/navigation/routes/DeviationSwedenStackRoute';
import { DeviationInfoSwedenScreen } from './DeviationInfoSwedenScreen';
import { deviationSwedenTexts } from './deviationSwedenTexts';

const Stack = createStackNavigator();

export const DeviationSwedenStack = () => (
  <Stack.Navigator
    screenOptions={() => navigationOptionsWithDefaults({ headerStyle: whiteHeaderStyle, headerMode: 'float' })}
    screenLayout={screenLoader}
  >
    <Stack.Screen
      name={Route.DEVIATION_SWEDEN}
      component={DeviationInfoSwedenScreen}
      options={() => ({ title: deviationSwedenTexts('deviation_screen_title') })}
    />
  </Stack.Navigator>
);
