import * as identityClient from '../../platform/identityClient';
import { keyValueStore } from '../../platform/keyValueStore';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { signIn } from '../../testing/signIn';
import { loginSession } from '../session/loginSession';
import { setLanguage } from '../texts/currentLanguage';
import { setMigrationBeforeUserId } from './authMigration';
import { doChangeEmail, doLogin, doSignUp } from './identityFlows';
import * as loginInfo from './loginInfo';
import { parseJwt } from './parseJwt';

jest.mock('../../platform/identityClient', () => ({ refresh: jest.fn(), authorize: jest.fn() }));

const authorize = jest.mocked(identityClient.authorize);
const storeLoginState = jest.spyOn(loginSession, 'storeLoginState');
const startLogin = jest.spyOn(loginInfo, 'startLogin');
const token = (claims: object) => `h.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.s`;

let network: ReturnType<typeof fakeNetwork>;
beforeEach(() => {
  network = fakeNetwork();
  startLogin.mockReset().mockResolvedValue();
  storeLoginState.mockReset().mockResolvedValue();
  authorize.mockReset().mockResolvedValue({
    accessToken: token({ email: 'åse@example.com', knr: '42' }),
    refreshToken: 'r',
    idToken: token({ knr: '42' }),
  });
});

test('a sign-in stores the tokens, then who it is', async () => {
  expect(await doLogin()).toBe(true);
  expect(startLogin).toHaveBeenCalledWith(expect.objectContaining({ refreshToken: 'r', issuer: 'B2C_1A_SIGNIN' }));
  expect(storeLoginState).toHaveBeenCalledWith({
    username: 'åse@example.com',
    password: '',
    coldToken: 'deprecated',
    userId: '42',
  });
  await network.settle();
  expect(network.logs).toMatchObject([{ level: 'INFO', message: 'Login succeeded' }]);
});

test.each([
  ['the user turns back', new Error('User cancelled flow'), 'WARN', 'Login aborted'],
  ['the client reports it by number', new Error('(org.openid.appauth.general error -3.)'), 'WARN', 'Login aborted'],
  ['the provider fails', new Error('No answer'), 'ERROR', 'Login failed'],
])('%s: false, and the login is left as it was', async (_name, error, level, message) => {
  authorize.mockRejectedValue(error);
  expect(await doLogin()).toBe(false);
  await network.settle();
  expect(network.logs).toMatchObject([{ level, message }]);
  expect(startLogin).not.toHaveBeenCalled();
});

test('a profile that can’t be read fails the sign-in, but no change at the provider', async () => {
  signIn('42');
  storeLoginState.mockRejectedValue({ json: {}, response: null, error: null });
  expect([await doLogin(), await doChangeEmail()]).toEqual([false, true]);
  signIn(null);
});

test('each flow asks the provider in its own way', async () => {
  setLanguage('en');
  await doSignUp('sweden');
  setLanguage('no');
  await doChangeEmail();
  const [signUp, changeEmail] = authorize.mock.calls.map(([config]) => config.additionalParameters);
  expect(signUp).toEqual({ ui_locales: 'en', site: 'se', prompt: 'login' });
  expect(changeEmail).toEqual({ ui_locales: 'nb', site: 'no' });
});

test('the first sign-in after the accounts moved tells a new user id, once', async () => {
  await setMigrationBeforeUserId('7');
  await doLogin();
  await network.settle();
  expect(network.logs.map(({ message, data }) => [message, data])).toEqual([
    ['migrated-to-new-user', { oldUserId: '7', newUserId: '42' }],
    ['Auth migration completed', null],
    ['Login succeeded', null],
  ]);
  expect(await keyValueStore.getItem('@app:authMigrationBeforeUserId')).toBeNull();
});

test('claims are read as UTF-8, and nothing from what is no token', () => {
  expect(parseJwt(token({ name: 'Ærlig ☂' }))).toEqual({ name: 'Ærlig ☂' });
  expect(parseJwt('text')).toBeUndefined();
  expect(parseJwt('a.b.c')).toBeUndefined();
});
