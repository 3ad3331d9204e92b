import { buildSettings } from '../../platform/buildSettings';
import { authorize, exchangeCodeForTokens } from '../../platform/identityClient';
import { links } from '../../platform/links';
import type { SignInPage, Tokens } from '../../platform/types';
import { featureCalls } from '../featureCalls';
import { LogSource } from '../logging/LogSource';
import { remoteLogger } from '../logging/remoteLogger';
import { loginSession } from '../session/loginSession';
import { getShownProfile, setUserProfileState } from '../session/loginState';
import { getUserId } from '../session/userId';
import { waitForUserId } from '../session/waitForUserId';
import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';
import { AppRegion } from '../texts/AppRegion';
import { checkUserMigrationData } from './authMigration';
import { deleteItem, getItem, setItem } from './keychainItems';
import { startLogin } from './loginInfo';
import { oauth2Config, type Site } from './oauth2Config';
import { parseJwt } from './parseJwt';

interface Flow {
  /** Used in log messages, such as "Login succeeded". */
  name: string;
  policy: string;
  /** True for signing in or up, false for changing the signed-in user's account. */
  isLogin: boolean;
}

/**
 * Receives the result of a flow that seemed to have been cancelled. On Android the traveller can leave the provider's
 * page to fetch a code, return to the app, and finish on the page afterwards.
 */
export type OnLateResult = (result: Promise<boolean>) => void;

/** Each flow resolves to whether it succeeded, and never rejects. */
export const doLogin = (onLateResult?: OnLateResult) =>
  run({ name: 'Login', policy: buildSettings.B2C_SIGN_IN, isLogin: true }, onLateResult);

export const doLoginWithVipps = (onLateResult?: OnLateResult) =>
  run({ name: 'Login with Vipps', policy: buildSettings.B2C_SIGN_IN_WITH_VIPPS, isLogin: true }, onLateResult);

export const doSignUp = (region: AppRegion = AppRegion.Norway, onLateResult?: OnLateResult) => {
  const site = region === AppRegion.Sweden ? 'se' : 'no';
  return run({ name: 'Sign up', policy: buildSettings.B2C_SIGN_UP, isLogin: true }, onLateResult, site);
};

export const doChangeEmail = (onLateResult?: OnLateResult) =>
  run({ name: 'Change email', policy: buildSettings.B2C_CHANGE_EMAIL, isLogin: false }, onLateResult);

export const doChangePassword = () =>
  run({ name: 'Change password', policy: buildSettings.B2C_CHANGE_PASSWORD, isLogin: false });

interface OpenPage {
  flow: Flow;
  page: SignInPage;
}

/** Keychain entry for the last opened page, since Android may end the app while the traveller is in the browser. */
const SERVICE = 'openSignInPage';

let lastPage: (OpenPage & { isFollowed: boolean; onLateResult?: OnLateResult | undefined }) | undefined;

async function run(flow: Flow, onLateResult?: OnLateResult, site: Site = 'no'): Promise<boolean> {
  let ownPage: typeof lastPage; // `lastPage` may be a newer one by the time this flow ends
  const tokens = authorize(oauth2Config(flow.policy, flow.isLogin, site), (page) => {
    ownPage = { flow, page, onLateResult, isFollowed: true };
    lastPage = ownPage;
    setItem(SERVICE, { flow, page }).catch(doNothingAndReturnUndefined);
  });
  const hasSucceeded = await finish(flow, tokens);
  if (hasSucceeded) forgetPage();
  else if (ownPage) ownPage.isFollowed = false;
  return hasSucceeded;
}

function forgetPage(): void {
  if (!lastPage) return;
  lastPage = undefined;
  deleteItem(SERVICE).catch(doNothingAndReturnUndefined);
}

export const isSignInAnswer = (url: string) => url.startsWith(oauth2Config().redirectUrl);

/** Completes flows whose answer arrives after the app has stopped waiting for it. */
export const followLateSignIns = () => links.subscribe((url) => void finishLate(url));

async function finishLate(url: string): Promise<void> {
  if (!isSignInAnswer(url) || lastPage?.isFollowed) return;
  lastPage ??= await readPage();
  // Any app or website can open such a link: only one with our own `state` counts.
  if (!lastPage || !url.includes(`state=${lastPage.page.state}`)) return;
  const { flow, page, onLateResult } = lastPage;
  forgetPage();
  // Wait for the start to finish first: it signs out users that it doesn't know.
  const result = finish(
    flow,
    waitForUserId().then(() => exchangeCodeForTokens(page, url)),
  );
  onLateResult?.(result);
}

async function readPage() {
  const stored = (await getItem(SERVICE).catch(doNothingAndReturnUndefined)) as OpenPage | false | undefined;
  return stored ? { ...stored, isFollowed: false } : undefined;
}

async function finish({ name, policy, isLogin }: Flow, answer: Promise<Tokens>): Promise<boolean> {
  try {
    const tokens = await answer;
    const { accessToken, accessTokenExpirationDate, refreshToken = '', idToken = '' } = tokens;
    if (!isLogin && String(parseJwt(accessToken)?.knr) !== getUserId()) throw new Error('This is another account');
    await startLogin({ accessToken, accessTokenExpirationDate, refreshToken, issuer: policy });
    if (isLogin) await checkUserMigrationData(idToken);
    const known = setUserInfo(accessToken);
    // The change at the provider has succeeded even if the new profile can't be read.
    await (isLogin ? known : known.catch(() => showNewEmail(accessToken)));
    remoteLogger.info(LogSource.APP_GENERAL, `${name} succeeded`);
    return true;
  } catch (error) {
    if (isCancelledByUser(error)) remoteLogger.warn(LogSource.APP_GENERAL, `${name} aborted`, error);
    else {
      remoteLogger.error(LogSource.APP_GENERAL, `${name} failed`, error);
      featureCalls.showSignInFailure(error, isLogin);
    }
    return false;
  }
}

async function setUserInfo(accessToken: string): Promise<void> {
  const claims = parseJwt(accessToken);
  if (!claims) throw new Error('The access token has no readable claims');
  await loginSession.storeLoginState({
    username: String(claims.email),
    password: '',
    coldToken: 'deprecated',
    userId: String(claims.knr),
  });
}

/** Takes a changed address from the token, or the app would go on showing the old one. */
async function showNewEmail(accessToken: string): Promise<void> {
  const { email, knr } = parseJwt(accessToken) ?? {};
  const profile = getShownProfile();
  if (profile && profile.userId === String(knr) && email)
    await setUserProfileState({ ...profile, email: String(email) });
}

function isCancelledByUser(error: unknown): boolean {
  const message = String((error as { message?: unknown } | undefined)?.message);
  return (
    message.includes('User cancelled flow') ||
    (message.includes('(org.openid.appauth.general') && message.includes('-3'))
  );
}
