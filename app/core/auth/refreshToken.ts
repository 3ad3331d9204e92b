import { askAgain } from '../../platform/askAgain';
import { refresh } from '../../platform/identityClient';
import { hasUserInternetAtom } from '../lifecycle/networkState';
import { LogSource } from '../logging/LogSource';
import { remoteLogger } from '../logging/remoteLogger';
import { appStore } from '../state/appStore';
import { getLoginGeneration, type LoginInfo, setLoginInfo } from './loginInfo';
import { oauth2Config } from './oauth2Config';

/** Older logins hold the issuer's address instead of the policy's name. */
const POLICY_IN_ADDRESS = /(\w+)\/v2\.0\/$/;

/** The provider's own no has a code. */
const isLost = (error: unknown) => !(error as { code?: unknown }).code && appStore.get(hasUserInternetAtom);

/**
 * Trades the refresh token for new tokens and stores them, unless somebody signed in or out since the token was read:
 * the answer then belongs to a login that is over.
 */
export async function refreshToken(
  issuer: string,
  token: string,
  generation = getLoginGeneration(),
): Promise<LoginInfo> {
  const policy = POLICY_IN_ADDRESS.exec(issuer)?.[1] ?? issuer;
  // All that the traveller asks for waits for the new token, and would be refused without it.
  const tokens = await askAgain(() => refresh(oauth2Config(policy), token), isLost);
  const loginInfo: LoginInfo = {
    accessToken: tokens.accessToken,
    accessTokenExpirationDate: tokens.accessTokenExpirationDate,
    refreshToken: tokens.refreshToken || token,
    issuer: policy,
  };
  if (generation !== getLoginGeneration()) throw new Error('The login ended while its token was refreshed');
  await setLoginInfo(loginInfo);
  remoteLogger.info(LogSource.APP_GENERAL, 'Token refresh succeeded', { issuer });
  return loginInfo;
}
