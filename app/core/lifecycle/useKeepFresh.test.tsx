import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { CommonActions, useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { AppState } from 'react-native';
import { renderInStack } from '../../testing/renderInStack';
import { retryFailedReads } from '../remoteData/failedReads';
import { hasUserInternetAtom } from './networkState';
import { useKeepFresh } from './useKeepFresh';

const MINUTE = 60_000;

const reload = jest.fn();
const draw = jest.fn();
const Nothing = () => null;

function Shown() {
  draw();
  useKeepFresh(reload);
  return null;
}

function Followed() {
  useKeepFresh(reload, MINUTE);
  return null;
}

async function open(Screen: ComponentType) {
  jest.useFakeTimers();
  reload.mockClear();
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: () => {} } as never);
  let setInternet = (_hasInternet: boolean) => {};
  const { navigation } = await renderInStack({ Screen, Other: Nothing }, undefined, (store) => {
    setInternet = (hasInternet) => store.set(hasUserInternetAtom, hasInternet);
  });
  /** Counts the loads caused by a change. */
  const countLoads = async (change: () => void, wait = 0) => {
    reload.mockClear();
    await act(async () => {
      change();
      await jest.advanceTimersByTimeAsync(wait);
    });
    return reload.mock.calls.length;
  };
  const setAppState = (currentState: 'active' | 'background') => {
    Object.assign(AppState, { currentState });
    for (const [, listener] of listen.mock.calls) listener(currentState);
  };
  return { navigation, countLoads, setAppState, setInternet };
}

afterEach(() => jest.useRealTimers());

test('reloads when the screen, the app or the network returns, but not when first shown', async () => {
  const { navigation, countLoads, setAppState, setInternet } = await open(Shown);
  expect(reload).not.toHaveBeenCalled();
  const away = 5 * MINUTE;
  expect(await countLoads(() => navigation.navigate('Other'), away)).toBe(0);
  expect(await countLoads(() => setAppState('background'), away)).toBe(0);
  expect(await countLoads(() => setAppState('active'), away)).toBe(0); // another screen lies on top
  expect(await countLoads(() => navigation.goBack())).toBe(1);
  expect(await countLoads(() => setAppState('background'), away)).toBe(0);
  expect(await countLoads(() => setAppState('active'))).toBe(1);
  expect(await countLoads(() => setAppState('background'), 500)).toBe(0);
  expect(await countLoads(() => setAppState('active'))).toBe(0); // just loaded
  expect(await countLoads(() => setInternet(false), 500)).toBe(0);
  expect(await countLoads(() => setInternet(true))).toBe(1); // the last load may have been lost
});

test('doesn’t redraw a screen when another opens above it', async () => {
  const { navigation } = await open(Shown);
  draw.mockClear();
  await act(async () => navigation.navigate('Other'));
  expect(draw).not.toHaveBeenCalled();
});

test('reloads once each period while the screen is visible', async () => {
  const { navigation, countLoads, setAppState } = await open(Followed);
  expect(await countLoads(() => {}, 3 * MINUTE)).toBe(3);
  expect(await countLoads(() => setAppState('background'), 3 * MINUTE)).toBe(0);
  expect(await countLoads(() => setAppState('active'), 3 * MINUTE)).toBe(4);
  expect(await countLoads(() => navigation.navigate('Other'), 3 * MINUTE)).toBe(0);
});

function WithChangingPeriod() {
  const { params } = useRoute();
  useKeepFresh(reload, (params as { period?: number } | undefined)?.period ?? MINUTE);
  return null;
}

test('a new period doesn’t reload, and an attempt doesn’t delay the next reload', async () => {
  const { navigation, countLoads } = await open(WithChangingPeriod);
  const changePeriod = () => navigation.dispatch(CommonActions.setParams({ period: 4 * MINUTE }));
  expect(await countLoads(() => {}, 1.5 * MINUTE)).toBe(1);
  expect(await countLoads(changePeriod, 3 * MINUTE)).toBe(0);
  expect(await countLoads(retryFailedReads)).toBe(1);
  expect(await countLoads(() => {}, MINUTE)).toBe(1);
});

const Tab = createBottomTabNavigator();
const Inner = createStackNavigator();

const Tabs = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    <Tab.Screen name="First" component={Followed} />
    <Tab.Screen name="Second" component={Nothing} />
  </Tab.Navigator>
);
const InnerStack = () => (
  <Inner.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
    <Inner.Screen name="First" component={Followed} />
    <Inner.Screen name="Second" component={Nothing} />
  </Inner.Navigator>
);
const TabsWithStack = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    <Tab.Screen name="Home" component={InnerStack} />
    <Tab.Screen name="Search" component={Nothing} />
  </Tab.Navigator>
);

test.each([
  ['a tab', Tabs, 'Second'],
  ['a stack inside a screen', InnerStack, 'Second'],
  ['a stack inside a tab', TabsWithStack, 'Search'],
])('in %s, rests while a screen of any navigator covers it', async (_name, Screen, sibling) => {
  const { navigation, countLoads, setAppState } = await open(Screen);
  const away = 3 * MINUTE;
  const coverInside = () => navigation.navigate('Screen', { screen: sibling });
  const coverAll = () => navigation.navigate('Other');
  expect(await countLoads(() => {}, away)).toBe(3);
  for (const cover of [coverInside, coverAll]) {
    expect(await countLoads(cover, away)).toBe(0);
    expect(await countLoads(() => setAppState('background'), away)).toBe(0);
    expect(await countLoads(() => setAppState('active'), away)).toBe(0);
    expect(await countLoads(() => navigation.goBack())).toBe(1);
  }
  const coverBoth = () => {
    coverInside();
    coverAll();
  };
  expect(await countLoads(coverBoth, away)).toBe(0); // here the navigation sends no blur event
});
