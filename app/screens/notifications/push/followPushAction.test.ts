import AsyncStorage from '@react-native-async-storage/async-storage';
import { isReadyRef, navigationRef } from '../../../core/navigation/navigationRef';
import { endedLoginAtom } from '../../../core/session/endedLogin';
import { clearLoginState, markLoginOutdated, setUserProfileState } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { clearUserId, setUserId } from '../../../core/session/userId';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { setPendingUserLookup } from '../../../core/session/waitForUserId';
import { appStore } from '../../../core/state/appStore';
import { reloadTravellerState } from '../../../core/state/forgetWithTraveller';
import { links } from '../../../platform/links';
import { boughtTrip } from '../../../testing/boughtTrip';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { followActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { followPushAction } from './followPushAction';

const dispatch = jest.fn();
const open = jest.spyOn(links, 'open');

const setReady = (isReady: boolean) => {
  isReadyRef.current = isReady;
  Object.assign(navigationRef, { current: isReady ? { getRootState: () => undefined } : null, dispatch });
};

beforeEach(async () => {
  await AsyncStorage.clear();
  jest.clearAllMocks();
  jest.useFakeTimers();
  clearUserId();
  setReady(true);
});
afterEach(() => void jest.useRealTimers());

const INBOX = { name: 'MenuStack', params: { screen: 'MessageInbox' } };

test('follows a tap that started the app once navigation and traveller are ready', async () => {
  let restore = () => {};
  setPendingUserLookup(new Promise((resolve) => (restore = resolve)));
  setReady(false);
  followPushAction('tab/varsler');
  await jest.advanceTimersByTimeAsync(800);
  setReady(true);
  await jest.advanceTimersByTimeAsync(100);
  setUserId('1');
  restore();
  await jest.advanceTimersByTimeAsync(99);
  expect(dispatch).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(dispatch.mock.calls).toMatchObject([[{ type: 'NAVIGATE', payload: INBOX }]]);
  await jest.advanceTimersByTimeAsync(5000);
  expect(dispatch).toHaveBeenCalledTimes(1);
});

test.each([
  ['tab/hjem', { name: 'BottomTabNavigator', params: { screen: 'HomeScreenStack' } }],
  ['tab/taxi', { name: 'TaxiStack' }],
  ['tab/billett/123', { name: 'TicketsStack', params: { params: { orderId: '123' } } }],
  ['tab/varsler', undefined], // nobody is signed in
  ['tab/elsewhere', undefined],
  ['tab', undefined],
  ['http://tavo.example', undefined],
  ['', undefined],
])('the push action “%s” opens %j', async (action, payload) => {
  followPushAction(action);
  await jest.advanceTimersByTimeAsync(749);
  expect(dispatch).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(dispatch.mock.calls).toMatchObject(payload ? [[{ payload }]] : []);
  expect(open).not.toHaveBeenCalled();
});

test('opens the inbox for a traveller whose login has expired', async () => {
  appStore.set(endedLoginAtom, '1');
  followPushAction('tab/varsler');
  await jest.advanceTimersByTimeAsync(1000);
  expect(dispatch.mock.calls).toMatchObject([[{ payload: INBOX }]]);
  appStore.set(endedLoginAtom, null);
});

test.each([
  ['its traveller', '1', 'BottomTabNavigator', 1],
  ['nobody else', '2', 'BottomTabNavigator', 0],
  ['nobody who signs in to pay', '1', 'ZoneTicketModalStack', 0],
])('a renewal that was tapped after the login expired opens for %s', async (_name, userId, shown, count) => {
  const stop = followActiveTrips();
  fakeNetwork(() => jsonResponse({ trips: [boughtTrip({ orderId: 'season-1' })], tickets: [] }));
  appStore.set(endedLoginAtom, '1');
  followPushAction('tab/forny/season-1');
  await jest.advanceTimersByTimeAsync(1000);
  Object.assign(navigationRef, { isReady: () => true, getRootState: () => ({ index: 0, routes: [{ name: shown }] }) });
  setUserId(userId);
  appStore.set(userIdAtom, userId);
  reloadTravellerState(appStore.set);
  await jest.advanceTimersByTimeAsync(5000);
  expect(dispatch).toHaveBeenCalledTimes(count);
  appStore.set(userIdAtom, null);
  stop();
});

test.each([
  ['an old login isn’t enough for opens', 401, true, 1],
  ['fails to load with a valid login doesn’t open', 500, false, 0],
])('a renewal that %s at the next sign-in', async (_name, status, isOutdated, count) => {
  const stop = followActiveTrips();
  const network = fakeNetwork(() => jsonResponse({}, status));
  const profile = { userId: '1' } as UserProfile;
  await setUserProfileState(profile);
  if (isOutdated) markLoginOutdated(profile);
  setUserId('1');
  appStore.set(userIdAtom, '1');
  followPushAction('tab/forny/season-0');
  await jest.advanceTimersByTimeAsync(5000);
  expect(dispatch).not.toHaveBeenCalled();
  network.answer = () => jsonResponse({ trips: [boughtTrip({ orderId: 'season-0' })], tickets: [] });
  const root = { index: 0, routes: [{ name: 'BottomTabNavigator' }] };
  Object.assign(navigationRef, { isReady: () => true, getRootState: () => root });
  reloadTravellerState(appStore.set);
  await jest.advanceTimersByTimeAsync(5000);
  expect(dispatch).toHaveBeenCalledTimes(count);
  await clearLoginState();
  appStore.set(userIdAtom, null);
  stop();
});

test('opens a renewal with its trip, even if the trip has ended', async () => {
  jest.useRealTimers();
  const stop = followActiveTrips();
  const trips = [boughtTrip({ orderId: 'season-1' })];
  const ended = [boughtTrip({ orderId: 'season-0' })];
  fakeNetwork(({ url }) => {
    if (url.endsWith('/trips')) return jsonResponse({ trips, tickets: [] });
    return jsonResponse(/renewable/i.test(url) ? { trips: ended, tickets: [] } : []);
  });
  setUserId('1');
  appStore.set(userIdAtom, '1');
  await followPushAction('tab/forny/season-1');
  await followPushAction('tab/forny/season-0');
  await followPushAction('tab/forny/another');
  const renewalOf = (orderId: string) => [
    { payload: { name: 'RenewTicketStack', params: { params: { trip: { orderId } } } } },
  ];
  expect(dispatch.mock.calls).toMatchObject([renewalOf('season-1'), renewalOf('season-0')]);
  appStore.set(userIdAtom, null);
  stop();
});

test('opens a web page at once, and logs an error if the phone can’t', async () => {
  const network = fakeNetwork();
  open.mockRejectedValueOnce(new Error('no browser'));
  await followPushAction('https://tavo.example/avvik');
  expect(open).toHaveBeenCalledWith('https://tavo.example/avvik');
  await network.settle();
  await jest.advanceTimersByTimeAsync(0);
  expect(JSON.stringify(network.logs)).toContain('Opening push action failed. Action: https://tavo.example/avvik');
});
