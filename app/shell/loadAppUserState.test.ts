import { AppState } from 'react-native';
import { connectFeatures } from '../core/featureCalls';
import { loginSession } from '../core/session/loginSession';
import { clearLoginState, followLogin, setUserProfileState } from '../core/session/loginState';
import { getUserStateFromAsyncStorage, saveUserStateToAsyncStorage } from '../core/session/storedUser';
import type { UserProfile } from '../core/session/UserProfile';
import { clearUserId, getUserId } from '../core/session/userId';
import { userIdAtom } from '../core/session/userIdAtom';
import { appStore } from '../core/state/appStore';
import { TravellersKeys } from '../core/storage/travellersKeys';
import { host } from '../platform/host';
import { keyValueStore } from '../platform/keyValueStore';
import { fakeNetwork, jsonResponse, networkFailure } from '../testing/fakeNetwork';
import { settle } from '../testing/settle';
import { PlaceType } from '../travel/places/selectablePlace';
import { loadAppUserState } from './loadAppUserState';

jest.mock('../core/auth/loginInfo', () => ({
  doLogOut: jest.fn(async () => {}),
  getLoginInfo: async () => false,
  getLoginGeneration: () => 0,
}));

const stored = { userId: '42', firstName: 'Kari' } as UserProfile;
const refreshed = { userId: '42', firstName: 'Kari Anne', lastName: 'Moe', email: 'k@example.com', address: {} };
const setAppState = (state: string) => Object.assign(AppState, { currentState: state });

let network: ReturnType<typeof fakeNetwork>;
beforeEach(async () => {
  network = fakeNetwork(() => jsonResponse(refreshed));
  connectFeatures({
    getUserProfile: jest.fn(),
    updatePushToken: () => {},
    showSignInFailure: () => {},
    setMoengageLanguage: () => {},
    trackScreenViewToMoengange: () => {},
    logOutOfMarketing: () => {},
  });
  setAppState('active');
  clearUserId();
  await clearLoginState();
  await host.UserAuthentication.clearLoginContext();
});

const start = async ({ hasStoredUser = true, hasHostLogin = true }) => {
  if (hasStoredUser) await saveUserStateToAsyncStorage(stored);
  if (hasHostLogin) await host.BrenkNativeBridge.saveBasicUserInfoInNative('k', '', '', '42');
  await loadAppUserState();
  await settle();
};
const loggedMessages = () => network.logs.map(({ level, message }) => `${level} ${message}`);
const LACKING = 'ERROR User has data in async storage, but lacking in native layer';

test('restores a stored user whom the host knows, then refreshes the profile', async () => {
  await start({});
  expect(getUserId()).toBe('42');
  expect(await getUserStateFromAsyncStorage()).toMatchObject({ firstName: 'Kari Anne' });
  expect(loggedMessages()).toEqual([]);
});

test('keeps the traveller’s data if the backend sends the user ID as a number', async () => {
  const stop = followLogin();
  await keyValueStore.setItem(TravellersKeys.ReceiptEmail, 'kari@example.com');
  network.answer = () => jsonResponse({ ...refreshed, userId: 42 });
  await start({});
  expect(await getUserStateFromAsyncStorage()).toMatchObject({ firstName: 'Kari Anne' });
  expect(appStore.get(userIdAtom)).toBe('42');
  expect(await keyValueStore.getItem(TravellersKeys.ReceiptEmail)).toBe('kari@example.com');
  stop();
});

test('an incomplete profile signs nobody out', async () => {
  const stop = followLogin();
  network.answer = () => jsonResponse({ address: {} });
  await start({});
  expect([getUserId(), appStore.get(userIdAtom)]).toEqual(['42', '42']);
  expect(await getUserStateFromAsyncStorage()).toMatchObject({ userId: '42', firstName: 'Kari' });
  stop();
});

test('signs out a stored user whom the host doesn’t know while the app is in use', async () => {
  await keyValueStore.setItem(TravellersKeys.TaxiAddresses, '[]');
  const door = { id: '1', type: PlaceType.RecentPlace, name: 'Storgata 1', shortDescription: '', categories: [] };
  const recent = JSON.stringify([{ ...door, position: { latitude: 60, longitude: 10 } }]);
  await keyValueStore.setItem('@travelPlannerRecentSearch:key', recent);
  await start({ hasHostLogin: false });
  expect(await keyValueStore.getItem(TravellersKeys.TaxiAddresses)).toBeNull();
  expect(await keyValueStore.getItem('@travelPlannerRecentSearch:key')).toBe(recent);
  expect([getUserId(), await getUserStateFromAsyncStorage()]).toEqual([null, null]);
  expect(loggedMessages()).toEqual([LACKING]);
  expect(network.requests).toEqual([]);
});

test('keeps a stored user whom the host doesn’t know while the app is in the background', async () => {
  setAppState('background');
  await start({ hasHostLogin: false });
  expect([getUserId(), await getUserStateFromAsyncStorage()]).toMatchObject(['42', stored]);
  expect(loggedMessages()).toEqual([expect.stringMatching(/^WARN .*background/), LACKING]);
  expect(network.logs[0].data).toEqual({
    asyncStorageUserId: '42',
    hasNativeLoginToken: false,
    hasNativeUserId: false,
    appState: 'background',
  });
  expect(network.requests).toEqual([]);
});

test('clears the traveller’s data even if the host fails to end the login', async () => {
  await keyValueStore.setItem(TravellersKeys.ReceiptEmail, 'kari@example.com');
  jest.spyOn(host.UserAuthentication, 'clearLoginContext').mockRejectedValueOnce(new Error('host'));
  await expect(start({ hasHostLogin: false })).rejects.toThrow('host');
  await settle();
  expect(await keyValueStore.getItem(TravellersKeys.ReceiptEmail)).toBeNull();
  jest.restoreAllMocks();
});

test('a host that doesn’t answer signs nobody out', async () => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
  jest.spyOn(host.UserAuthentication, 'isLoggedIn').mockReturnValue(new Promise(() => {}));
  const started = start({});
  await jest.advanceTimersByTimeAsync(4000);
  await started;
  expect([getUserId(), await getUserStateFromAsyncStorage()]).toMatchObject(['42', stored]);
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('signs nobody out if the stored user can’t be read at first, and reads again', async () => {
  const read = jest.spyOn(keyValueStore, 'getItem').mockRejectedValueOnce(new Error('disk'));
  await start({});
  expect([getUserId(), await loginSession.hasLoginToken()]).toEqual(['42', true]);
  expect(loggedMessages()).toEqual(['ERROR The phone does not tell who was signed in']);
  read.mockRestore();
});

test('a start on a locked phone signs nobody out, however long it stays locked', async () => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
  const listen = jest.spyOn(AppState, 'addEventListener');
  const read = jest.spyOn(keyValueStore, 'getItem').mockRejectedValue(new Error('locked'));
  const isLoggedIn = jest.spyOn(host.UserAuthentication, 'isLoggedIn').mockResolvedValue(false);
  setAppState('background');
  const started = start({});
  await jest.advanceTimersByTimeAsync(100_000);
  expect(getUserId()).toBeNull();
  read.mockRestore();
  isLoggedIn.mockRestore();
  setAppState('active');
  listen.mock.lastCall?.[1]('active');
  await jest.advanceTimersByTimeAsync(1000);
  await started;
  expect([getUserId(), await loginSession.hasLoginToken()]).toEqual(['42', true]);
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('asks the host again if it answered “not signed in” before the app was in use', async () => {
  setAppState('background');
  jest.spyOn(host.UserAuthentication, 'isLoggedIn').mockImplementationOnce(async () => {
    setAppState('active');
    return false;
  });
  await start({});
  expect([getUserId(), await loginSession.hasLoginToken()]).toEqual(['42', true]);
  expect(loggedMessages()).toEqual([]);
  jest.restoreAllMocks();
});

test('ends a login that only the host knows', async () => {
  await start({ hasStoredUser: false });
  expect(await loginSession.hasLoginToken()).toBe(false);
});

test.each([
  [
    'an error status',
    () => jsonResponse({}, 500),
    'ERROR Failed to update user from backend on startup with statusCode',
  ],
  ['no network', networkFailure, 'ERROR Failed to update user from backend on startup'],
])('keeps the stored profile if the refresh fails with %s', async (_name, answer, message) => {
  network.answer = answer;
  await start({});
  expect(await getUserStateFromAsyncStorage()).toMatchObject(stored);
  expect(loggedMessages().filter((text) => text.startsWith('ERROR'))).toEqual([message, 'ERROR Failed to update user']);
});

test('a late refresh doesn’t undo a change to the profile', async () => {
  let answerRequest: (response: Response) => void = () => {};
  network.answer = () => new Promise<Response>((resolve) => (answerRequest = resolve));
  await start({});
  await setUserProfileState({ ...stored, firstName: 'Karianne' });
  answerRequest(jsonResponse(refreshed));
  await settle();
  expect(await getUserStateFromAsyncStorage()).toMatchObject({ firstName: 'Karianne' });
});

test('a late refresh signs nobody in again after a logout', async () => {
  let answerRequest: (response: Response) => void = () => {};
  network.answer = () => new Promise<Response>((resolve) => (answerRequest = resolve));
  await start({});
  await loginSession.logout();
  answerRequest(jsonResponse(refreshed));
  await settle();
  expect(await getUserStateFromAsyncStorage()).toBeNull();
});
