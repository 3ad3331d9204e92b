import {
  createStackNavigator,
  type StackCardInterpolationProps,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { Animated, useWindowDimensions, View } from 'react-native';
import { navigationOptionsWithDefaults } from '../../components/layout/navigationOptions';
import { screenLoader } from '../../components/screenLoader';
import { lazyScreen } from '../../core/navigation/lazyScreen';
import { DeparturesAndArrivalsStackRoute as Route } from '../../core/navigation/routes/DeparturesAndArrivalsStackRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useRouteParams } from '../../core/navigation/useRouteParams';
import { JourneyDetailsScreen } from './journey/JourneyDetailsScreen';
import { StopPlaceSearchScreen } from './search/StopPlaceSearchScreen';
import { TimetableScreen } from './timetable/TimetableScreen';

/** Also used on the front page. Exported here, so that it loads with these screens. */
export { StopPlaceSearchScreen };

const Stack = createStackNavigator();
const MapScreen = lazyScreen(() => import('./stop-map/MapScreen'), 'MapScreen');

/** Departures and arrivals of a stop, as full screens or as a drawer over the current screen. */
export function DeparturesAndArrivalsStack() {
  const { isBottomDrawer } = useRouteParams<{ isBottomDrawer: boolean }>();
  return isBottomDrawer === true ? <DrawerStack /> : <PlainStack />;
}

const PlainStack = () => (
  <Stack.Navigator
    initialRouteName={Route.STOP_PLACE_SEARCH}
    screenOptions={() => navigationOptionsWithDefaults({ headerShown: false })}
    screenLayout={screenLoader}
  >
    <Stack.Screen name={Route.STOP_PLACE_SEARCH} component={StopPlaceSearchScreen} />
    <Stack.Screen name={Route.MAP_SCREEN} component={MapScreen} />
    <Stack.Screen name={Route.TIMETABLE} component={TimetableScreen} initialParams={{ isBottomDrawer: false }} />
    <Stack.Screen
      name={Route.JOURNEY_DETAILS}
      component={JourneyDetailsScreen}
      initialParams={{ isBottomDrawer: false }}
    />
  </Stack.Navigator>
);

/** Keeps touches on the screen from closing the drawer. */
function withStopPropagatingTouchEnd(Screen: ComponentType) {
  const Shielded = () => (
    <View style={{ flex: 1 }} onTouchEnd={(event) => event.stopPropagation()}>
      <Screen />
    </View>
  );
  return Shielded;
}

const DrawerSearch = withStopPropagatingTouchEnd(StopPlaceSearchScreen);
const DrawerMap = withStopPropagatingTouchEnd(MapScreen);
const DrawerTimetable = withStopPropagatingTouchEnd(TimetableScreen);
const DrawerJourneyDetails = withStopPropagatingTouchEnd(JourneyDetailsScreen);

const slideInFromRight = ({ current, inverted, layouts }: StackCardInterpolationProps) => {
  const offset = current.progress.interpolate({
    inputRange: [0, 1],
    outputRange: [layouts.screen.width, 0],
    extrapolate: 'clamp',
  });
  return { cardStyle: { transform: [{ translateX: Animated.multiply(offset, inverted) }] } };
};

const drawerOptions: StackNavigationOptions = {
  headerShown: false,
  gestureEnabled: true,
  cardOverlayEnabled: false,
  gestureDirection: 'horizontal',
  presentation: 'modal',
  cardStyleInterpolator: slideInFromRight,
};

function DrawerStack() {
  const navigation = useNavigation();
  const { height } = useWindowDimensions();
  const cardStyle = { backgroundColor: 'transparent', marginTop: 0.3 * height };
  const close = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };
  return (
    <View style={{ flex: 1 }} onTouchEnd={close}>
      <Stack.Navigator
        initialRouteName={Route.STOP_PLACE_SEARCH}
        screenOptions={() => navigationOptionsWithDefaults({ ...drawerOptions, cardStyle })}
        screenLayout={screenLoader}
      >
        <Stack.Screen name={Route.STOP_PLACE_SEARCH} component={DrawerSearch} />
        <Stack.Screen name={Route.MAP_SCREEN} component={DrawerMap} />
        <Stack.Screen name={Route.TIMETABLE} component={DrawerTimetable} initialParams={{ isBottomDrawer: true }} />
        <Stack.Screen
          name={Route.JOURNEY_DETAILS}
          component={DrawerJourneyDetails}
          initialParams={{ isBottomDrawer: true }}
        />
      </Stack.Navigator>
    </View>
  );
}
