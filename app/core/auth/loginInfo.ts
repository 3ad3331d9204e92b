import { saveLoginInfoInShared } from '../device/hostBridge';
import { LogSource } from '../logging/LogSource';
import { remoteLogger } from '../logging/remoteLogger';
import { deleteItem, getItem, setItem } from './keychainItems';

export interface LoginInfo {
  accessToken: string;
  /** ISO 8601. */
  accessTokenExpirationDate?: string | undefined;
  refreshToken: string;
  /** The policy that issued the tokens. Older entries hold the policy's address instead. */
  issuer: string;
}

const SERVICE = 'loginInfo';

// Counts sign-ins and logouts. A token refresh that began under an earlier login must not store its result.
let generation = 0;
export const getLoginGeneration = () => generation;

/** True from logout until the next sign-in, even if deleting the keychain entry takes long or fails. */
let isLoggedOut = false;

export const getLoginInfo = async () => !isLoggedOut && ((await getItem(SERVICE)) as LoginInfo | false);

export async function startLogin(loginInfo: LoginInfo): Promise<void> {
  generation += 1;
  await setItem(SERVICE, loginInfo);
  isLoggedOut = false;
  generation += 1; // anyone who read the keychain before now may have got the previous login
  await saveLoginInfoInShared(loginInfo);
}

/** Also gives the login to the iOS host, for its widgets. */
export async function setLoginInfo(loginInfo: LoginInfo): Promise<void> {
  const own = generation;
  await setItem(SERVICE, loginInfo);
  if (own === generation) await saveLoginInfoInShared(loginInfo);
}

export const isLoggedInWithB2C = async () => Boolean(await getLoginInfo());

export async function doLogOut(): Promise<void> {
  generation += 1;
  isLoggedOut = true;
  try {
    await deleteItem(SERVICE);
    remoteLogger.info(LogSource.APP_GENERAL, 'Log out succeeded');
  } catch (error) {
    remoteLogger.error(LogSource.APP_GENERAL, 'Log out failed', error);
  }
}
