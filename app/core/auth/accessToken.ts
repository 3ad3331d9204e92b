import { waitAtMost } from '../lifecycle/waitAtMost';
import { LogSource } from '../logging/LogSource';
import { remoteLogger } from '../logging/remoteLogger';
import { retryFailedReads } from '../remoteData/failedReads';
import { loginSession } from '../session/loginSession';
import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';
import { getLoginGeneration, getLoginInfo, type LoginInfo } from './loginInfo';
import { type JwtClaims, parseJwt } from './parseJwt';
import { refreshToken } from './refreshToken';

const EXPIRES_SOON = 60_000;
const EXPIRED = 'invalid_grant';
/** The identity provider's code for an expired refresh token. */
const EXPIRED_REFRESH_TOKEN = 'AADB2C90080';

/** Milliseconds that requests wait for a new token. Every signed-in request needs one, so they all wait. */
const PATIENCE = 15_000;

interface Lookup {
  /** The login that the token belongs to: a request never waits for another login's token. */
  generation: number;
  token: Promise<string | undefined>;
}

let lookup: Lookup | undefined;

/** Returns the access token, refreshed if it has expired; undefined when nobody is signed in or the lookup failed. */
export const getAccessToken = (): Promise<string | undefined> => lookUpAccessToken().catch(doNothingAndReturnUndefined);

/** Like `getAccessToken`, but rejects when the lookup fails: that doesn't mean that nobody is signed in. */
export async function lookUpAccessToken(): Promise<string | undefined> {
  const generation = getLoginGeneration();
  if (lookup?.generation !== generation) lookup = startLookup(generation);
  try {
    return await lookup.token;
  } catch (error) {
    handleFailure(error);
    throw error;
  }
}

function startLookup(generation: number): Lookup {
  const token = getOrRenewAccessToken(generation).finally(() => {
    if (lookup === started) lookup = undefined;
  });
  const started = { generation, token };
  return started;
}

async function getOrRenewAccessToken(generation: number): Promise<string | undefined> {
  const loginInfo = await getLoginInfo();
  if (!loginInfo) return undefined;
  const { accessToken, accessTokenExpirationDate, issuer } = loginInfo;
  // NaN if the date can't be read; then both comparisons below are false and the token is used.
  const timeLeft = Date.parse(accessTokenExpirationDate ?? '') - Date.now();
  if (timeLeft <= 0 || !accessToken || timeLeft > getLongestLife(accessToken)) {
    return renewAccessToken(loginInfo, generation);
  }
  if (timeLeft <= EXPIRES_SOON) {
    refreshToken(issuer, loginInfo.refreshToken, generation).catch(doNothingAndReturnUndefined);
  }
  return accessToken;
}

/**
 * The token's full lifetime in milliseconds. If more than that seems left, the phone's clock was set back and the token
 * counts as expired.
 */
function getLongestLife(accessToken: string): number {
  const { iat, exp } = parseJwt(accessToken) ?? {};
  return (Number(exp) - Number(iat)) * 1000 + EXPIRES_SOON;
}

async function renewAccessToken(loginInfo: LoginInfo, generation: number): Promise<string | undefined> {
  try {
    // Without a refresh token the login can't be renewed, so it has expired.
    if (!loginInfo.refreshToken) throw { code: EXPIRED };
    const renewal = refreshToken(loginInfo.issuer, loginInfo.refreshToken, generation);
    const renewed = await waitAtMost(renewal, PATIENCE);
    if (!renewed) {
      // Requests that failed without the token are repeated once it arrives.
      renewal.then(retryFailedReads, doNothingAndReturnUndefined);
      throw new Error('The identity provider does not answer');
    }
    return renewed.accessToken;
  } catch (error) {
    const held = await getLoginInfo();
    if (held && held.refreshToken === loginInfo.refreshToken) throw error;
    // Another refresh was quicker, or this login has ended: the error is about an old token, not the current one.
    return held && generation === getLoginGeneration() ? held.accessToken : undefined;
  }
}

function handleFailure(error: unknown): void {
  const hasExpired =
    (error as { code?: unknown } | undefined)?.code === EXPIRED ||
    JSON.stringify(error)?.includes(EXPIRED_REFRESH_TOKEN);
  if (hasExpired) {
    remoteLogger.warn(LogSource.APP_GENERAL, 'Refresh token expired, automatic signing out user', error);
    loginSession.expire().catch(doNothingAndReturnUndefined);
  } else {
    remoteLogger.error(LogSource.APP_GENERAL, 'Getting access token failed', error);
  }
}

export async function getUserJwtToken(): Promise<JwtClaims | undefined> {
  const token = await getAccessToken();
  return token ? parseJwt(token) : undefined;
}
