import { createStackNavigator, type StackCardInterpolationProps } from '@react-navigation/stack';
import { Animated } from 'react-native';
import { navigationOptionsWithDefaults } from '../../components/layout/navigationOptions';
import { screenLoader } from '../../components/screenLoader';
import { OnboardingStackRoute as Route } from '../../core/navigation/routes/OnboardingStackRoute';
import { OnboardingHeader } from './OnboardingHeader';
import { CookieScreen } from './steps/CookieScreen';
import { EnableNotificationScreen } from './steps/EnableNotificationScreen';
import { HaveAGoodTripScreen } from './steps/HaveAGoodTripScreen';
import { RequestLocationPermissionScreen } from './steps/RequestLocationPermissionScreen';
import { WelcomeScreen } from './steps/WelcomeScreen';

const Stack = createStackNavigator();

/** The steps in order. The dots and the background waves depend on it. */
const screens = [
  [Route.WELCOME, WelcomeScreen],
  [Route.REQUEST_LOCATION_PERMISSION, RequestLocationPermissionScreen],
  [Route.ENABLE_NOTIFICATION, EnableNotificationScreen],
  [Route.COOKIE_CONSENT, CookieScreen],
  [Route.HAVE_A_GOOD_TRIP, HaveAGoodTripScreen],
] as const;

/** Moves both screens at the same speed, so that the wave in the background looks continuous. */
function slideTogether({ current, next, inverted, layouts: { screen } }: StackCardInterpolationProps) {
  const own = current.progress.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolate: 'clamp' });
  const above = next?.progress.interpolate({ inputRange: [0, 2], outputRange: [0, 2], extrapolate: 'clamp' });
  const offset = (above ? Animated.add(own, above) : own).interpolate({
    inputRange: [0, 1, 2],
    outputRange: [screen.width, 0, -screen.width],
    extrapolate: 'clamp',
  });
  return { cardStyle: { transform: [{ translateX: Animated.multiply(offset, inverted) }] } };
}

export const OnboardingStack = () => (
  <Stack.Navigator
    screenOptions={({ navigation }) =>
      navigationOptionsWithDefaults({
        header: (props) => <OnboardingHeader {...props} />,
        headerShown: navigation.getState().index !== 0,
        headerMode: 'float',
        cardStyleInterpolator: slideTogether,
      })
    }
    screenLayout={screenLoader}
  >
    {screens.map(([name, component]) => (
      <Stack.Screen key={name} name={name} component={component} />
    ))}
  </Stack.Navigator>
);
