import { waitFor } from '@testing-library/react-native';
import type { AppState, Linking, Platform } from 'react-native';
import { fakeNetwork, jsonResponse, type SentRequest } from '../../testing/fakeNetwork';
import { settle } from '../../testing/settle';
import type * as Keychain from './keychainItems';

// Uses the real sign-in packages. Only the phone's browser is mocked.
const mockOpenBrowser = jest.fn(async (_url: string) => ({ type: 'opened' }));
jest.mock('../../../node_modules/expo-web-browser/build/ExpoWebBrowser', () => ({
  __esModule: true,
  default: { openBrowserAsync: mockOpenBrowser },
}));
jest.mock('expo-crypto', () => ({
  ...jest.requireActual('expo-crypto'),
  getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => crypto.getRandomValues(bytes),
  digestStringAsync: async () => 'digest',
}));

const token = `h.${Buffer.from(JSON.stringify({ email: 'a@example.com', knr: '42' })).toString('base64url')}.s`;

/** Starts the app with what an earlier run has left in the keychain. */
function startApp(kept?: unknown) {
  jest.resetModules();
  jest.replaceProperty((require('react-native') as { Platform: typeof Platform }).Platform, 'OS', 'android');
  const { AppState: state } = require('react-native') as { AppState: typeof AppState };
  const listen = jest.spyOn(state, 'addEventListener').mockReturnValue({ remove: () => {} } as never);
  const keychain: typeof Keychain = require('./keychainItems');
  if (kept) keychain.setItem('openSignInPage', kept);
  const { links } = require('../../platform/links') as typeof import('../../platform/links');
  const { doLogin, followLateSignIns } = require('./identityFlows') as typeof import('./identityFlows');
  const { connectFeatures } = require('../featureCalls') as typeof import('../featureCalls');
  connectFeatures({ updatePushToken: () => {}, getUserProfile: async () => ({ userId: '42' }) } as never);
  const { getLoginInfo } = require('./loginInfo') as typeof import('./loginInfo');
  links.setOwnPrefixes(['com.tavo://']);
  followLateSignIns();
  const comeBack = () => {
    for (const [, listener] of listen.mock.calls) listener('active');
  };
  return { keychain, links, doLogin, getLoginInfo, comeBack };
}

/** Opens the page, and comes back to the app while it is still open. */
async function leavePage(app: ReturnType<typeof startApp>) {
  mockOpenBrowser.mockClear();
  const onLateResult = jest.fn();
  const result = app.doLogin(onLateResult);
  await waitFor(() => expect(mockOpenBrowser).toHaveBeenCalled());
  await settle();
  app.comeBack();
  expect(await result).toBe(false);
  const state = new URL(mockOpenBrowser.mock.calls[0]?.[0] ?? '').searchParams.get('state');
  return { onLateResult, answer: `com.tavo://oauth2callback/?state=${state}&code=c` };
}

test('on Android, signs in once if the traveller visits another app before answering', async () => {
  const app = startApp();
  const { onLateResult, answer } = await leavePage(app);
  const network = fakeNetwork(() => jsonResponse({ access_token: token, refresh_token: 'r' }));
  await app.links.follow('com.tavo://oauth2callback/?state=made-up&code=x');
  expect(onLateResult).not.toHaveBeenCalled();
  await app.links.follow(answer);
  await settle();
  expect(onLateResult).toHaveBeenCalledTimes(1);
  expect(await onLateResult.mock.calls[0][0]).toBe(true);
  expect(await app.getLoginInfo()).toMatchObject({ refreshToken: 'r' });
  const countTrades = () => network.requests.filter(({ url }) => url.endsWith('/token')).length;
  expect(countTrades()).toBe(1);
  await app.links.follow(answer);
  await settle();
  expect(countTrades()).toBe(1);
});

test('signs in even if Android has ended the app meanwhile', async () => {
  const before = startApp();
  const { answer } = await leavePage(before);
  const after = startApp(await before.keychain.getItem('openSignInPage'));
  fakeNetwork(() => jsonResponse({ access_token: token, refresh_token: 'r' }));
  await after.links.follow(answer);
  await waitFor(async () => expect(await after.getLoginInfo()).toMatchObject({ refreshToken: 'r' }));
});

test('a sign-in that fails late doesn’t disturb the next one', async () => {
  const app = startApp();
  const { Linking: linking } = require('react-native') as { Linking: typeof Linking };
  /** Like the phone, sends the link to all listeners: the app, and the package that waits for its page. */
  const answer = (page: number) => {
    const state = new URL(mockOpenBrowser.mock.calls[page]?.[0] ?? '').searchParams.get('state');
    for (const [, listener] of jest.mocked(linking.addEventListener).mock.calls)
      listener({ url: `com.tavo://oauth2callback/?state=${state}&code=${page}` });
  };
  const openPage = async (page: number) => {
    const result = app.doLogin();
    await waitFor(() => expect(mockOpenBrowser).toHaveBeenCalledTimes(page + 1));
    await settle();
    return { result };
  };
  mockOpenBrowser.mockClear();
  let breakOff = (_: Error) => {};
  const tunnel = new Promise<Response>((_, reject) => (breakOff = reject));
  const network = fakeNetwork(({ body }: SentRequest) =>
    String(body).includes('code=0') ? tunnel : jsonResponse({ access_token: token, refresh_token: 'r' }),
  );
  const first = await openPage(0);
  answer(0);
  await settle();
  app.comeBack();
  const second = await openPage(1);
  breakOff(new TypeError('Network request failed'));
  expect(await first.result).toBe(false);
  answer(1);
  expect(await second.result).toBe(true);
  await settle();
  expect(network.requests.filter(({ body }) => String(body).includes('code=1'))).toHaveLength(1);
});

test('a sign-in fails if the provider never sends the tokens', async () => {
  const app = startApp();
  const { onLateResult, answer } = await leavePage(app);
  fakeNetwork(() => new Promise(() => {}));
  jest.useFakeTimers();
  await app.links.follow(answer);
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  expect(await onLateResult.mock.calls[0][0]).toBe(false);
});
