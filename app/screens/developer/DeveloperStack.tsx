import { createStackNavigator } from '@react-navigation/stack';
import { navigationOptionsWithDefaults } from '../../components/layout/navigationOptions';
import { screenLoader } from '../../components/screenLoader';
import { DeveloperStackRoute } from '../../core/navigation/routes/DeveloperStackRoute';
import { AbtScreen } from '../inspection';
import { inspectionTexts } from '../inspection/inspectionTexts';
import { DeveloperScreen } from './DeveloperScreen';
import { developerTexts } from './developerTexts';

const Stack = createStackNavigator();

export const DeveloperStack = () => (
  <Stack.Navigator screenOptions={() => navigationOptionsWithDefaults({})} screenLayout={screenLoader}>
    <Stack.Screen
      name={DeveloperStackRoute.DEVELOPER_SCREEN}
      component={DeveloperScreen}
      options={{ title: developerTexts('developer') }}
    />
    <Stack.Screen
      name={DeveloperStackRoute.ABT_SCREEN}
      component={AbtScreen}
      options={{ title: inspectionTexts('abt') }}
    />
  </Stack.Navigator>
);
