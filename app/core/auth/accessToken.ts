import { LogSource } from '../logging/LogSource';
import { remoteLogger } from '../logging/remoteLogger';
import { loginSession } from '../session/loginSession';
import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';
import { getLoginInfo } from './loginInfo';
import { type JwtClaims, parseJwt } from './parseJwt';
import { refreshToken } from './refreshToken';

const EXPIRES_SOON = 60_000;
/** The identity provider's own code for a refresh token that has run out. */
const EXPIRED_REFRESH_TOKEN = 'AADB2C90080';

let lookup: Promise<string | undefined> | undefined;

/** The current token, refreshed when it has run out, or nothing when nobody is signed in or the lookup failed. */
export async function getAccessToken(): Promise<string | undefined> {
  lookup ??= getOrRenewAccessToken().finally(() => {
    lookup = undefined;
  });
  try {
    return await lookup;
  } catch (error) {
    handleFailure(error);
    return undefined;
  }
}

async function getOrRenewAccessToken(): Promise<string | undefined> {
  const loginInfo = await getLoginInfo();
  if (!loginInfo) return undefined;
  const { accessToken, accessTokenExpirationDate, issuer } = loginInfo;
  // Without a readable date this is not a number, and no comparison with it holds.
  const timeLeft = Date.parse(accessTokenExpirationDate ?? '') - Date.now();
  if (timeLeft <= 0) return (await refreshToken(issuer, loginInfo.refreshToken)).accessToken;
  if (timeLeft <= EXPIRES_SOON) refreshToken(issuer, loginInfo.refreshToken).catch(doNothingAndReturnUndefined);
  return accessToken;
}

function handleFailure(error: unknown): void {
  const hasExpired =
    (error as { code?: unknown } | undefined)?.code === 'invalid_grant' ||
    JSON.stringify(error)?.includes(EXPIRED_REFRESH_TOKEN);
  if (hasExpired) {
    remoteLogger.warn(LogSource.APP_GENERAL, 'Refresh token expired, automatic signing out user', error);
    loginSession.logout().catch(doNothingAndReturnUndefined);
  } else {
    remoteLogger.error(LogSource.APP_GENERAL, 'Getting access token failed', error);
  }
}

export async function getUserJwtToken(): Promise<JwtClaims | undefined> {
  const token = await getAccessToken();
  return token ? parseJwt(token) : undefined;
}
