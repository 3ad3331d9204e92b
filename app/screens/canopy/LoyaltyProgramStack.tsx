import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { navigationOptionsWithDefaults } from '../../components/layout/navigationOptions';
import { screenLoader } from '../../components/screenLoader';
import { LoyaltyProgramStackRoute as Route } from '../../core/navigation/routes/LoyaltyProgramStackRoute';
import { operatingSystem } from '../../platform/operatingSystem';
import { canopyTexts } from './canopyTexts';
import { EnvironmentScreen } from './EnvironmentScreen';
import { LoyaltyProgramLanding } from './LoyaltyProgramLanding';
import { LocalMediaContent } from './media/LocalMediaContent';
import { mediaTexts } from './media/mediaTexts';

const Stack = createStackNavigator();

/** In a browser, the keyboard could reach floating headers that are covered by others. */
const headerMode = operatingSystem.name === 'web' ? 'screen' : 'float';

const screens: [route: Route, component: ComponentType, getTitle: () => string][] = [
  [Route.LOYALTY_PROGRAM_LANDING, LoyaltyProgramLanding, () => canopyTexts('canopy')],
  [Route.LOCAL_MEDIA_CONTENT, LocalMediaContent, () => mediaTexts('title')],
  [Route.ENVIRONMENT_SCREEN, EnvironmentScreen, () => canopyTexts('environment')],
];

/** The screens of the loyalty programme. It has its own headers, whichever stack it is opened in. */
export const LoyaltyProgramStack = () => (
  <Stack.Navigator screenOptions={() => navigationOptionsWithDefaults({ headerMode })} screenLayout={screenLoader}>
    {screens.map(([name, component, getTitle]) => (
      <Stack.Screen key={name} name={name} component={component} options={() => ({ title: getTitle() })} />
    ))}
  </Stack.Navigator>
);
