import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { SearchAndBuyStackRoute } from '../core/navigation/routes/SearchAndBuyStackRoute';
import { TabNavigatorRoute } from '../core/navigation/routes/TabNavigatorRoute';
import { appStore } from '../core/state/appStore';
import { appRegionAtom } from '../core/texts/appRegionState';
import { recordedAnalytics } from '../platform/analytics';
import { renderWithApp } from '../testing/renderWithApp';
import { roundTripItinerarySelectionsAtom } from '../travel/search/roundTripItinerarySelectionsAtom';
import { activeFieldTravelPlannerFrontAtom } from '../travel/search/useTravelPlannerFrontSearchField';
import { BottomTabNavigator } from './BottomTabNavigator';

const selection = { selectedOutbound: { itinerary: {} as never } };
const navigation = createNavigationContainerRef<ParamListBase>();

/** Shows the tabs on search and buy, two screens deep. */
async function showTabs({ isSearchFieldExpanded }: { isSearchFieldExpanded: boolean }) {
  appStore.set(activeFieldTravelPlannerFrontAtom, isSearchFieldExpanded ? 'from' : undefined);
  appStore.set(roundTripItinerarySelectionsAtom, selection);
  const tabs = Object.values(TabNavigatorRoute).map((name) => ({ name }));
  await renderWithApp(
    <NavigationContainer ref={navigation} initialState={{ index: 1, routes: tabs }}>
      <BottomTabNavigator />
    </NavigationContainer>,
  );
  const isSweden = appStore.get(appRegionAtom) === 'sweden';
  if (!isSweden)
    await act(async () => navigation.dispatch(CommonActions.navigate(SearchAndBuyStackRoute.DEPARTURES_SCREEN)));
}

const press = (name: string) => act(async () => fireEvent.press(screen.getByLabelText(name)));
const focusedRoute = () => navigation.getCurrentRoute()?.name;

beforeEach(() => appStore.set(appRegionAtom, 'norway'));

test('a press on the current tab closes an expanded search', async () => {
  await showTabs({ isSearchFieldExpanded: true });
  await press('Søk og kjøp');
  expect(focusedRoute()).toBe('SearchAndBuyScreen');
  expect(appStore.get(roundTripItinerarySelectionsAtom)).toEqual({});
  expect(recordedAnalytics.map(({ name }) => name)).toContain('SEARCH_AND_BUY_TAB_PRESSED');
});

test('a press on the other tab only switches tabs', async () => {
  await showTabs({ isSearchFieldExpanded: true });
  await press('Hjem');
  expect(recordedAnalytics.map(({ name }) => name)).toContain('HBO_HOME_SCREEN_CLICKED');
  await press('Søk og kjøp');
  expect(focusedRoute()).toBe('DeparturesScreen');
  expect(appStore.get(roundTripItinerarySelectionsAtom)).toEqual(selection);
});

test('in Sweden, a press on the current tab keeps the selected journeys', async () => {
  appStore.set(appRegionAtom, 'sweden');
  await showTabs({ isSearchFieldExpanded: true });
  await press('Søk og kjøp');
  expect(appStore.get(roundTripItinerarySelectionsAtom)).toEqual(selection);
});

test('in a low window, an expanded search hides the tabs, but only on its own tab', async () => {
  const window = Dimensions.get('window');
  await act(async () => Dimensions.set({ window: { ...window, height: 200 } }));
  await showTabs({ isSearchFieldExpanded: true });
  expect(screen.queryByLabelText('Hjem')).toBeNull();
  await act(async () => navigation.dispatch(CommonActions.navigate(TabNavigatorRoute.HOME_SCREEN_STACK)));
  expect(screen.getByLabelText('Søk og kjøp')).toBeVisible();
  await act(async () => Dimensions.set({ window }));
});
