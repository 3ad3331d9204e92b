import { saveLoginInfoInShared } from '../device/hostBridge';
import { LogSource } from '../logging/LogSource';
import { remoteLogger } from '../logging/remoteLogger';
import { deleteItem, getItem, setItem } from './keychainItems';

export interface LoginInfo {
  accessToken: string;
  /** ISO 8601. */
  accessTokenExpirationDate?: string | undefined;
  refreshToken: string;
  /** The policy that issued the tokens; older entries hold its address instead. */
  issuer: string;
}

const SERVICE = 'loginInfo';

// Counts sign-ins and logouts: a token refresh that began before one of them must not store what it brings.
let generation = 0;
export const getLoginGeneration = () => generation;

/** From a logout until the next sign-in nobody is signed in, whenever the keychain lets go of the entry. */
let isLoggedOut = false;

export const getLoginInfo = async () => !isLoggedOut && ((await getItem(SERVICE)) as LoginInfo | false);

export async function startLogin(loginInfo: LoginInfo): Promise<void> {
  generation += 1;
  await setItem(SERVICE, loginInfo);
  isLoggedOut = false;
  generation += 1; // whoever read the keychain until now may have found the login before
  await saveLoginInfoInShared(loginInfo);
}

/** On iOS the host gets the same record, for its widgets. */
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
