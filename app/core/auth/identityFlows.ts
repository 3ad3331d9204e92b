import { buildSettings } from '../../platform/buildSettings';
import { authorize } from '../../platform/identityClient';
import { LogSource } from '../logging/LogSource';
import { remoteLogger } from '../logging/remoteLogger';
import { loginSession } from '../session/loginSession';
import { getUserId } from '../session/userId';
import { AppRegion } from '../texts/AppRegion';
import { checkUserMigrationData } from './authMigration';
import { startLogin } from './loginInfo';
import { oauth2Config, type Site } from './oauth2Config';
import { parseJwt } from './parseJwt';

interface Flow {
  /** Begins the log messages: "Login succeeded". */
  name: string;
  policy: string;
  /** Signing in or up, rather than changing something of the signed-in user. */
  isLogin: boolean;
}

/** Each flow resolves to whether it succeeded, and never rejects. */
export const doLogin = () => run({ name: 'Login', policy: buildSettings.B2C_SIGN_IN, isLogin: true });

export const doLoginWithVipps = () =>
  run({ name: 'Login with Vipps', policy: buildSettings.B2C_SIGN_IN_WITH_VIPPS, isLogin: true });

export const doSignUp = (region: AppRegion = AppRegion.Norway) =>
  run({ name: 'Sign up', policy: buildSettings.B2C_SIGN_UP, isLogin: true }, region === AppRegion.Sweden ? 'se' : 'no');

export const doChangeEmail = () =>
  run({ name: 'Change email', policy: buildSettings.B2C_CHANGE_EMAIL, isLogin: false });

export const doChangePassword = () =>
  run({ name: 'Change password', policy: buildSettings.B2C_CHANGE_PASSWORD, isLogin: false });

async function run({ name, policy, isLogin }: Flow, site: Site = 'no'): Promise<boolean> {
  try {
    const tokens = await authorize(oauth2Config(policy, isLogin, site));
    const { accessToken, accessTokenExpirationDate, refreshToken = '', idToken = '' } = tokens;
    if (!isLogin && String(parseJwt(accessToken)?.knr) !== getUserId()) throw new Error('This is another account');
    await startLogin({ accessToken, accessTokenExpirationDate, refreshToken, issuer: policy });
    if (isLogin) await checkUserMigrationData(idToken);
    await setUserInfo(accessToken);
    remoteLogger.info(LogSource.APP_GENERAL, `${name} succeeded`);
    return true;
  } catch (error) {
    if (isCancelledByUser(error)) remoteLogger.warn(LogSource.APP_GENERAL, `${name} aborted`, error);
    else remoteLogger.error(LogSource.APP_GENERAL, `${name} failed`, error);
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

function isCancelledByUser(error: unknown): boolean {
  const message = String((error as { message?: unknown } | undefined)?.message);
  return (
    message.includes('User cancelled flow') ||
    (message.includes('(org.openid.appauth.general') && message.includes('-3'))
  );
}
