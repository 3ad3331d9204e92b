import { renderHook, waitFor } from '@testing-library/react-native';
import * as identityClient from '../../platform/identityClient';
import { keychain } from '../../platform/keychain';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { settle } from '../../testing/settle';
import { baseFetch } from '../http/baseFetch';
import { useRetryCount } from '../remoteData/failedReads';
import { loginSession } from '../session/loginSession';
import { getAccessToken } from './accessToken';
import { doLogOut, getLoginInfo, isLoggedInWithB2C, startLogin } from './loginInfo';

jest.mock('../../platform/identityClient', () => ({ refresh: jest.fn(), authorize: jest.fn() }));

const refresh = jest.mocked(identityClient.refresh);
const inSeconds = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString();
const signIn = (accessTokenExpirationDate?: string, issuer = 'B2C_1A_SIGNIN') =>
  startLogin({ accessToken: 'old', accessTokenExpirationDate, refreshToken: 'r1', issuer });

let network: ReturnType<typeof fakeNetwork>;
beforeEach(async () => {
  network = fakeNetwork();
  refresh.mockReset().mockResolvedValue({ accessToken: 'new', accessTokenExpirationDate: inSeconds(3600) });
  await doLogOut();
  await settle();
  network.logs.length = 0;
});

test('gives no token if nobody is signed in', async () => {
  expect(await getAccessToken()).toBeUndefined();
  expect(await isLoggedInWithB2C()).toBe(false);
});

test.each([
  ['without an expiry', undefined],
  ['with an unreadable expiry', 'soon'],
  ['with time left', inSeconds(3600)],
])('uses a token %s without renewing it', async (_name, expiry) => {
  await signIn(expiry);
  expect(await getAccessToken()).toBe('old');
  expect(refresh).not.toHaveBeenCalled();
});

test('uses a token that ends within a minute while fetching a new one', async () => {
  await signIn(inSeconds(30));
  expect(await getAccessToken()).toBe('old');
  await settle();
  expect(await getAccessToken()).toBe('new');
});

test('renews a token if the phone’s clock was set back', async () => {
  const accessToken = `.${btoa(JSON.stringify({ iat: 1000, exp: 4600 }))}.`;
  const login = { accessToken, refreshToken: 'r1', issuer: 'B2C_1A_SIGNIN' };
  await startLogin({ ...login, accessTokenExpirationDate: inSeconds(3600) });
  expect(await getAccessToken()).toBe(accessToken);
  await startLogin({ ...login, accessTokenExpirationDate: inSeconds(3 * 3600) });
  expect(await getAccessToken()).toBe('new');
});

test('ten requests with an expired token share one refresh, which keeps the old refresh token', async () => {
  await signIn(inSeconds(-1), 'https://login.example/tenant/B2C_1A_OLD/v2.0/');
  const tokens = await Promise.all(Array.from({ length: 10 }, getAccessToken));
  expect(new Set(tokens)).toEqual(new Set(['new']));
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(refresh.mock.calls[0]?.[0].tokenEndpoint).toMatch(/\/B2C_1A_OLD\/oauth2\/v2.0\/token$/);
  expect(await getLoginInfo()).toMatchObject({ refreshToken: 'r1', issuer: 'B2C_1A_OLD' });
});

test('repeats a token refresh that got lost', async () => {
  await signIn(inSeconds(-1));
  refresh.mockRejectedValueOnce(new TypeError('Network request failed'));
  expect(await getAccessToken()).toBe('new');
});

test('sends no personal request while signed in without a valid token', async () => {
  await signIn(inSeconds(-1));
  refresh.mockRejectedValue(new TypeError('Network request failed'));
  await expect(baseFetch('http://localhost/price', { isPersonal: true })).rejects.toThrow();
  await baseFetch('http://localhost/stops');
  await doLogOut();
  await baseFetch('http://localhost/price', { isPersonal: true });
  expect(network.requests.map(({ url }) => url)).toEqual(['http://localhost/stops', 'http://localhost/price']);
});

test.each([
  ['an expired refresh token signs out', { code: 'invalid_grant' }, 'WARN', 1],
  ['the provider’s own code signs out', { params: { error_description: 'AADB2C90080: expired' } }, 'WARN', 1],
  ['any other failure leaves the user signed in', { code: 'server_error' }, 'ERROR', 0],
])('%s', async (_name, failure, level, logouts) => {
  const logout = jest.spyOn(loginSession, 'logout').mockResolvedValue();
  await signIn(inSeconds(-1));
  refresh.mockRejectedValue(failure);
  expect(await getAccessToken()).toBeUndefined();
  await settle();
  expect(logout).toHaveBeenCalledTimes(logouts);
  expect(network.logs.at(-1)).toMatchObject({ level });
  logout.mockRestore();
});

test.each([
  ['a logout', () => doLogOut(), false],
  ['another sign-in', () => signIn(inSeconds(3600)), { accessToken: 'old' }],
])('a background refresh that ends after %s stores nothing', async (_name, meanwhile, expected) => {
  let finish: (tokens: { accessToken: string }) => void = () => {};
  refresh.mockReturnValue(new Promise((resolve) => (finish = resolve)));
  await signIn(inSeconds(30));
  await getAccessToken();
  await meanwhile();
  finish({ accessToken: 'late' });
  await settle();
  const loginInfo = await getLoginInfo();
  if (expected) expect(loginInfo).toMatchObject(expected);
  else expect(loginInfo).toBe(false);
});

test('renews a login without an access token, and logs out if there is no refresh token', async () => {
  await startLogin({ accessToken: undefined as never, refreshToken: 'r1', issuer: 'B2C_1A_SIGNIN' });
  expect(await getAccessToken()).toBe('new');
  const logout = jest.spyOn(loginSession, 'logout').mockResolvedValue();
  await startLogin({ accessToken: '', refreshToken: '', issuer: 'B2C_1A_SIGNIN' });
  expect(await getAccessToken()).toBeUndefined();
  expect(logout).toHaveBeenCalledTimes(1);
  logout.mockRestore();
});

test('a failed refresh of an earlier login doesn’t affect the new login', async () => {
  const logout = jest.spyOn(loginSession, 'logout').mockResolvedValue();
  let fail: (error: object) => void = () => {};
  refresh.mockReturnValue(new Promise((_, reject) => (fail = reject)));
  await signIn(inSeconds(-1));
  const before = getAccessToken();
  await settle();
  await startLogin({
    accessToken: 'of the next',
    accessTokenExpirationDate: inSeconds(3600),
    refreshToken: 'r2',
    issuer: '',
  });
  expect(await getAccessToken()).toBe('of the next');
  fail({ code: 'invalid_grant' });
  expect(await before).toBeUndefined();
  expect(logout).not.toHaveBeenCalled();
  expect(await getLoginInfo()).toMatchObject({ refreshToken: 'r2' });
  logout.mockRestore();
});

test('gives no token after 15 seconds without an answer; a late one triggers new attempts', async () => {
  await signIn(inSeconds(-1));
  const attempt = await renderHook(useRetryCount);
  const before = attempt.result.current;
  jest.useFakeTimers();
  let finish: (tokens: { accessToken: string }) => void = () => {};
  refresh.mockReturnValue(new Promise((resolve) => (finish = resolve)));
  const token = getAccessToken();
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await token).toBeUndefined();
  expect(await isLoggedInWithB2C()).toBe(true);
  expect(attempt.result.current).toBe(before);
  jest.useRealTimers();
  finish({ accessToken: 'late' });
  await waitFor(() => expect(attempt.result.current).toBe(before + 1));
  expect(await getLoginInfo()).toMatchObject({ accessToken: 'late' });
});

test('gives no token if the keychain doesn’t answer for 5 seconds, but keeps the login', async () => {
  await signIn(inSeconds(3600));
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
  const read = jest.spyOn(keychain, 'read').mockReturnValue(new Promise(() => {}));
  const token = getAccessToken();
  await jest.advanceTimersByTimeAsync(5000);
  expect(await token).toBeUndefined();
  read.mockRestore();
  expect(await getAccessToken()).toBe('old');
  jest.useRealTimers();
});

test.each([
  ['slow', () => new Promise<void>(() => {})],
  ['unwilling', () => Promise.reject(new Error('locked'))],
])('a logout ends the login at once, even if the keychain is %s', async (_name, answer) => {
  await signIn(inSeconds(-1));
  const remove = jest.spyOn(keychain, 'remove').mockImplementation(answer);
  void doLogOut();
  expect([await getAccessToken(), await isLoggedInWithB2C()]).toEqual([undefined, false]);
  expect(refresh).not.toHaveBeenCalled();
  remove.mockRestore();
  await signIn(inSeconds(3600));
  expect(await getAccessToken()).toBe('old');
});
