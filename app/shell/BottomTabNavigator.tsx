import { BottomTabBar, type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { CommonActions, type EventArg, type NavigationState } from '@react-navigation/native';
import { useSetAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsLowWindow } from '../components/layout/useIsLowWindow';
import { screenLoader } from '../components/screenLoader';
import { analyticsEvents } from '../core/analytics/analyticsEvents';
import { SearchAndBuyStackRoute } from '../core/navigation/routes/SearchAndBuyStackRoute';
import { TabNavigatorRoute } from '../core/navigation/routes/TabNavigatorRoute';
import type { Navigation } from '../core/navigation/useNavigation';
import { useIsAppRegionSweden } from '../core/texts/appRegionState';
import { LARGEST_IN_BAR, useTextGrowth } from '../design-system/base/useTextGrowth';
import { rememberPressedView } from '../platform/rememberFocus';
import { SearchAndBuyStack } from '../screens/search-and-buy';
import { roundTripItinerarySelectionsAtom } from '../travel/search/roundTripItinerarySelectionsAtom';
import { useTravelPlannerFrontSearchField } from '../travel/search/useTravelPlannerFrontSearchField';
import { HomeScreenStack } from './HomeScreenStack';
import { TabContent } from './TabContent';
import { getLabelForRoute, TabIconContainer } from './TabIconContainer';

const Tab = createBottomTabNavigator();
const TAB_BAR_HEIGHT = 60;
const LABEL_HEIGHT = 18;
const SEARCH_TAB = 1;

export function BottomTabNavigator() {
  const handleSearchAndBuyPress = useSearchAndBuyPress();
  const { isSearchFieldExpanded } = useTravelPlannerFrontSearchField();
  const isInTheWay = useIsLowWindow() && isSearchFieldExpanded;
  return (
    <Tab.Navigator
      screenOptions={{ headerShown: false }}
      tabBar={(bar) => (isInTheWay && bar.state.index === SEARCH_TAB ? null : <BottomTabBar {...bar} />)}
      screenListeners={{ tabPress: () => rememberPressedView() }}
      screenLayout={(screen) => <TabContent>{screenLoader(screen)}</TabContent>}
    >
      <Tab.Screen
        name={TabNavigatorRoute.HOME_SCREEN_STACK}
        component={HomeScreenStack}
        options={useGetTabDefaultNavigationOptions(TabNavigatorRoute.HOME_SCREEN_STACK)}
        listeners={{ tabPress: () => analyticsEvents.HBO_HOME_SCREEN_CLICKED() }}
      />
      <Tab.Screen
        name={TabNavigatorRoute.SEARCH_AND_BUY_STACK}
        component={SearchAndBuyStack}
        options={useGetTabDefaultNavigationOptions(TabNavigatorRoute.SEARCH_AND_BUY_STACK)}
        listeners={({ navigation }) => ({
          tabPress: (event) => handleSearchAndBuyPress(event, navigation),
        })}
      />
    </Tab.Navigator>
  );
}

/** Pressing the active tab closes an expanded search, forgets the round trip and returns to the front page. */
function useSearchAndBuyPress() {
  const { isSearchFieldExpanded } = useTravelPlannerFrontSearchField();
  const isSweden = useIsAppRegionSweden();
  const setSelections = useSetAtom(roundTripItinerarySelectionsAtom);
  return (event: Pick<EventArg<'tabPress', true, unknown>, 'preventDefault'>, navigation: Navigation) => {
    analyticsEvents.SEARCH_AND_BUY_TAB_PRESSED();
    if (!navigation.isFocused() || !isSearchFieldExpanded || isSweden) return;
    setSelections(RESET);
    event.preventDefault();
    const tab = navigation.getState()?.routes.find(({ name }) => name === TabNavigatorRoute.SEARCH_AND_BUY_STACK);
    const stack = tab?.state as NavigationState | undefined;
    const routes = [{ name: SearchAndBuyStackRoute.SEARCH_AND_BUY_SCREEN }];
    if (stack?.key) navigation.dispatch({ ...CommonActions.reset({ index: 0, routes }), target: stack.key });
  };
}

export function useGetTabDefaultNavigationOptions(route: TabNavigatorRoute): BottomTabNavigationOptions {
  const { bottom } = useSafeAreaInsets();
  const growth = Math.min(useTextGrowth(), LARGEST_IN_BAR);
  const label = getLabelForRoute(route);
  return {
    tabBarIcon: ({ focused }) => <TabIconContainer route={route} focused={focused} />,
    title: label,
    tabBarAccessibilityLabel: label,
    tabBarShowLabel: false,
    tabBarLabelPosition: 'below-icon',
    tabBarStyle: { height: TAB_BAR_HEIGHT + LABEL_HEIGHT * (growth - 1) + bottom },
    // The icon container also draws the label, so it gets the whole space.
    tabBarIconStyle: { width: '100%', height: '100%' },
  };
}
