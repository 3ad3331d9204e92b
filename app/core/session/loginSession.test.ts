import { act, renderHook } from '@testing-library/react-native';
import { host } from '../../platform/host';
import { keyValueStore } from '../../platform/keyValueStore';
import { userStore } from '../../platform/userStore';
import { settle } from '../../testing/settle';
import { getLoginGeneration } from '../auth/loginInfo';
import { JsonDecoder } from '../decoding/JsonDecoder';
import { connectFeatures } from '../featureCalls';
import { appStore } from '../state/appStore';
import { createAtom } from '../state/createAtom';
import { asyncStorageWithSetSelfEffect } from '../storage/asyncStorageWithSetSelfEffect';
import { TravellersKeys } from '../storage/travellersKeys';
import { createSimpleStateStore } from './createSimpleStateStore';
import { endedLoginAtom, readEndedLogin } from './endedLogin';
import { loginSession } from './loginSession';
import { clearLoginState, followLogin, getShownProfile, markLoginOutdated, useLoginState } from './loginState';
import { getUserStateFromAsyncStorage } from './storedUser';
import type { UserProfile } from './UserProfile';
import { getUserId, setUserId } from './userId';
import { userIdAtom } from './userIdAtom';

jest.mock('../auth/loginInfo', () => ({ doLogOut: jest.fn(async () => {}), getLoginGeneration: jest.fn(() => 1) }));

const profile = { userId: '42', firstName: 'Kari' };
const getUserProfile = jest.fn();
const features = {
  getUserProfile,
  updatePushToken: jest.fn(),
  showSignInFailure: jest.fn(),
  setMoengageLanguage: jest.fn(),
  trackScreenViewToMoengange: jest.fn(),
  logOutOfMarketing: jest.fn(),
};
const login = { username: 'kari@example.com', password: '', coldToken: 'deprecated', userId: '42' };

beforeEach(async () => {
  connectFeatures(features);
  getUserProfile.mockReset().mockResolvedValue(profile);
  await loginSession.logout();
});

test('signs in and out in the app, its storage and the host', async () => {
  const { result } = await renderHook(useLoginState);
  await act(() => loginSession.storeLoginState(login));
  expect(result.current).toEqual([{ isLoggedIn: true, userProfile: profile }]);
  expect(await getUserStateFromAsyncStorage()).toMatchObject(profile);
  expect([getUserId(), await loginSession.getNativeUserId(), await loginSession.hasLoginToken()]).toEqual([
    '42',
    '42',
    true,
  ]);

  await act(() => loginSession.logout());
  expect(result.current).toEqual([{ isLoggedIn: false, userProfile: undefined }]);
  expect(await keyValueStore.getItem('user.auth')).toBeNull();
  expect([getUserId(), await loginSession.hasLoginToken()]).toEqual([null, false]);
  expect(features.logOutOfMarketing).toHaveBeenCalled();
});

test('updates who is signed in at once, even if signing out is slow', async () => {
  const stop = followLogin();
  await loginSession.storeLoginState(login);
  expect(appStore.get(userIdAtom)).toBe('42');
  const logout = loginSession.logout();
  expect(appStore.get(userIdAtom)).toBeNull();
  await logout;
  stop();
});

test('loads everything again and forgets nothing when a new login replaces one without a token', async () => {
  const shown: (string | null)[] = [];
  const stops = [followLogin(), appStore.sub(userIdAtom, () => shown.push(appStore.get(userIdAtom)))];
  await loginSession.storeLoginState(login);
  markLoginOutdated(getShownProfile() as UserProfile);
  await keyValueStore.setItem(TravellersKeys.ReceiptEmail, 'post@example.com');
  const removal = jest.spyOn(userStore, 'removeItem');
  await loginSession.storeLoginState(login);
  await settle();
  expect(removal).not.toHaveBeenCalledWith('user.auth'); // the app may be closed right then
  expect(shown).toEqual(['42', null, '42']);
  expect(await keyValueStore.getItem(TravellersKeys.ReceiptEmail)).toBe('post@example.com');
  for (const stop of stops) stop();
});

test.each([
  [
    'a login that ends by itself keeps what its traveller has stored, even if somebody else signs in',
    () => loginSession.expire(),
    '42',
    '"Hamar"',
  ],
  ['a logout deletes what the traveller has stored', () => loginSession.logout(), null, null],
])('%s', async (_how, end, ended, kept) => {
  const key = TravellersKeys.BookmarkedItinerary;
  const persistence = asyncStorageWithSetSelfEffect(key, JsonDecoder.string, true);
  const bookmark = createAtom({ key: `Bookmark ${ended}`, owner: 'traveller', default: 'none', persistence });
  const stops = [followLogin(), appStore.sub(bookmark, () => {})];
  await loginSession.storeLoginState(login);
  appStore.set(bookmark, 'Hamar');
  await settle();
  await end();
  await settle();
  expect([appStore.get(endedLoginAtom), await readEndedLogin()]).toEqual([ended, ended]);
  expect([appStore.get(bookmark), await keyValueStore.getItem(key)]).toEqual(['none', null]);

  getUserProfile.mockResolvedValueOnce({ userId: '43', firstName: 'Sven' });
  await loginSession.storeLoginState({ ...login, userId: '43' });
  await settle();
  expect([appStore.get(endedLoginAtom), appStore.get(bookmark)]).toEqual([null, 'none']);
  await loginSession.logout();
  await loginSession.storeLoginState(login);
  await settle();
  expect([appStore.get(bookmark), await keyValueStore.getItem(key)]).toEqual([kept ? 'Hamar' : 'none', kept]);
  await loginSession.logout();
  for (const stop of stops) stop();
});

test('shows nobody as signed in if the profile can’t be loaded', async () => {
  const { result } = await renderHook(useLoginState);
  getUserProfile.mockResolvedValueOnce({ userId: '43', firstName: 'Sven' });
  await act(() => loginSession.storeLoginState({ ...login, userId: '43' }));
  getUserProfile.mockRejectedValue('down');
  await act(() => expect(loginSession.storeLoginState(login)).rejects.toBe('down'));
  expect(result.current[0].isLoggedIn).toBe(false);
});

test('ignores a profile that arrives after somebody else has signed in', async () => {
  let answer: (profile: object) => void = () => {};
  getUserProfile.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const slow = loginSession.storeLoginState(login);
  await settle();
  jest.mocked(getLoginGeneration).mockReturnValue(2);
  getUserProfile.mockResolvedValueOnce({ userId: '43', firstName: 'Sven' });
  await loginSession.storeLoginState({ ...login, userId: '43' });
  answer(profile);
  await expect(slow).rejects.toThrow('This login is over');
  expect(await getUserStateFromAsyncStorage()).toMatchObject({ firstName: 'Sven' });
  jest.mocked(getLoginGeneration).mockReturnValue(1);
});

test('a logout that the host refuses fails, but still clears the stored user', async () => {
  await loginSession.storeLoginState(login);
  jest.spyOn(host.UserAuthentication, 'clearLoginContext').mockRejectedValueOnce('host');
  await expect(loginSession.logout()).rejects.toBe('host');
  expect([getUserId(), await getUserStateFromAsyncStorage()]).toEqual(['42', null]);
});

test('a slow logout doesn’t sign out the next traveller', async () => {
  await loginSession.storeLoginState(login);
  let finish = () => {};
  const clearing = new Promise<null>((resolve) => (finish = () => resolve(null)));
  jest.spyOn(host.UserAuthentication, 'clearLoginContext').mockReturnValueOnce(clearing as Promise<never>);
  features.logOutOfMarketing.mockClear();
  const logout = loginSession.logout();
  await loginSession.storeLoginState({ ...login, userId: '43' });
  jest.mocked(getLoginGeneration).mockReturnValueOnce(2);
  finish();
  await logout;
  expect(getUserId()).toBe('43');
  expect(features.logOutOfMarketing).not.toHaveBeenCalled();
});

test.each([
  ['nobody if it is unreadable', '{', null],
  ['nobody if it has no id', '{"firstName":"Kari"}', null],
  [
    'with empty fields for what an earlier version left out',
    '{"userId":42,"address":null}',
    { userId: '42', email: '', address: {} },
  ],
])('reads the stored user: %s', async (_name, stored, expected) => {
  await keyValueStore.setItem('user.auth', stored);
  const user = await getUserStateFromAsyncStorage();
  if (expected) expect(user).toMatchObject(expected);
  else expect(user).toBeNull();
  await clearLoginState();
});

test('createSimpleStateStore calls all listeners at each set and rejects a function as state', () => {
  const store = createSimpleStateStore(1, 'phone');
  const calls: string[] = [];
  const leave = store.subscribe(() => {
    calls.push('a');
    leave();
  });
  store.subscribe(() => calls.push('b'));
  store.set(1);
  store.set((current) => current + 1);
  expect([store.get(), calls]).toEqual([2, ['a', 'b', 'b']]);
  expect(() => createSimpleStateStore(() => 1, 'phone')).toThrow(
    'SimpleStateStore can not have a function as its state',
  );
  expect(setUserId(42)).toBe('42');
});
