import { refresh } from '../../platform/identityClient';
import { withRetries } from '../../platform/withRetries';
import { hasUserInternetAtom } from '../lifecycle/networkState';
import { LogSource } from '../logging/LogSource';
import { remoteLogger } from '../logging/remoteLogger';
import { appStore } from '../state/appStore';
import { getLoginGeneration, type LoginInfo, setLoginInfo } from './loginInfo';
import { oauth2Config } from './oauth2Config';

/** Older logins store the issuer's address instead of the policy's name. */
const POLICY_IN_ADDRESS = /(\w+)\/v2\.0\/$/;

/** A refusal by the provider has a code; an error without one is a lost connection. */
const isLost = (error: unknown) => !(error as { code?: unknown }).code && appStore.get(hasUserInternetAtom);

/**
 * Exchanges the refresh token for new tokens and stores them. If somebody signed in or out meanwhile, rejects and
 * stores nothing.
 */
export async function refreshToken(
  issuer: string,
  token: string,
  generation = getLoginGeneration(),
): Promise<LoginInfo> {
  const policy = POLICY_IN_ADDRESS.exec(issuer)?.[1] ?? issuer;
  // Worth several tries: every signed-in request waits for this token.
  const tokens = await withRetries(() => refresh(oauth2Config(policy), token), isLost);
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
