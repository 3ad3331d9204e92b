import * as identityClient from '../../platform/identityClient';
import { keyValueStore } from '../../platform/keyValueStore';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { signIn } from '../../testing/signIn';
import { connectFeatures, featureCalls } from '../featureCalls';
import { loginSession } from '../session/loginSession';
import { clearLoginState, getShownProfile, setUserProfileState } from '../session/loginState';
import type { UserProfile } from '../session/UserProfile';
import { setLanguage } from '../texts/currentLanguage';
import { setMigrationBeforeUserId } from './authMigration';
import { doChangeEmail, doLogin, doSignUp } from './identityFlows';
import * as loginInfo from './loginInfo';
import { parseJwt } from './parseJwt';

jest.mock('../../platform/identityClient', () => ({ refresh: jest.fn(), authorize: jest.fn() }));

const authorize = jest.mocked(identityClient.authorize);
const storeLoginState = jest.spyOn(loginSession, 'storeLoginState');
const startLogin = jest.spyOn(loginInfo, 'startLogin');
const showSignInFailure = jest.fn();
const token = (claims: object) => `h.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.s`;

let network: ReturnType<typeof fakeNetwork>;
beforeEach(() => {
  network = fakeNetwork();
  connectFeatures({ ...featureCalls, showSignInFailure });
  showSignInFailure.mockReset();
  startLogin.mockReset().mockResolvedValue();
  storeLoginState.mockReset().mockResolvedValue();
  authorize.mockReset().mockResolvedValue({
    accessToken: token({ email: 'åse@example.com', knr: '42' }),
    refreshToken: 'r',
    idToken: token({ knr: '42' }),
  });
});

test('a sign-in stores the tokens and the traveller', async () => {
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
])('a sign-in returns false and stores nothing if %s', async (_name, error, level, message) => {
  authorize.mockRejectedValue(error);
  expect(await doLogin()).toBe(false);
  await network.settle();
  expect(network.logs).toMatchObject([{ level, message }]);
  expect(startLogin).not.toHaveBeenCalled();
  expect(showSignInFailure.mock.calls).toEqual(level === 'ERROR' ? [[error, true]] : []);
});

test('an unreadable profile makes a sign-in fail, but not a change of e-mail address', async () => {
  signIn('42');
  await setUserProfileState({ userId: '42', firstName: 'Åse', email: 'old@example.com' } as UserProfile);
  storeLoginState.mockRejectedValue({ json: {}, response: null, error: null });
  expect([await doLogin(), await doChangeEmail()]).toEqual([false, true]);
  expect(getShownProfile()).toMatchObject({ firstName: 'Åse', email: 'åse@example.com' });
  await clearLoginState();
  signIn(null);
});

test('signing up and changing the e-mail address send the right parameters', async () => {
  setLanguage('en');
  await doSignUp('sweden');
  setLanguage('no');
  await doChangeEmail();
  const [signUp, changeEmail] = authorize.mock.calls.map(([config]) => config.additionalParameters);
  expect(signUp).toEqual({ ui_locales: 'en', site: 'se', prompt: 'login' });
  expect(changeEmail).toEqual({ ui_locales: 'nb', site: 'no' });
});

test('logs the new user ID at the first sign-in after the account migration', async () => {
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

test('reads claims as UTF-8, and none from a text that is no token', () => {
  expect(parseJwt(token({ name: 'Ærlig ☂' }))).toEqual({ name: 'Ærlig ☂' });
  expect(parseJwt('text')).toBeUndefined();
  expect(parseJwt('a.b.c')).toBeUndefined();
});
