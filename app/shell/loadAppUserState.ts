import { AppState } from 'react-native';
import { getAppState } from '../core/lifecycle/appState';
import { waitAtMost } from '../core/lifecycle/waitAtMost';
import { LogSource } from '../core/logging/LogSource';
import { remoteLogger } from '../core/logging/remoteLogger';
import { loginSession } from '../core/session/loginSession';
import { getShownProfile, setUserProfileState } from '../core/session/loginState';
import { readStoredUser } from '../core/session/storedUser';
import type { UserProfile } from '../core/session/UserProfile';
import { getUserId, setUserId } from '../core/session/userId';
import { forgetTravellerAtom } from '../core/session/userIdAtom';
import { appStore } from '../core/state/appStore';
import { doNothingAndReturnUndefined } from '../core/storage/doNothingAndReturnUndefined';
import { getUserProfile } from '../screens/user-account';

/** Milliseconds to wait for the host. */
const PATIENCE = 3000;

/**
 * Asks the host who is signed in; undefined if it doesn't answer. A locked phone hides the login, so a "no" from before
 * the app was in use is checked again.
 */
async function askHost(): Promise<HostLogin | undefined> {
  const wasActive = getAppState() === 'active';
  const known = await waitAtMost(readHostLogin(), PATIENCE).catch(doNothingAndReturnUndefined);
  const isSignedIn = known?.hasNativeUserId && known.hasNativeLoginToken;
  return isSignedIn || wasActive || getAppState() !== 'active' ? known : askHost();
}

interface HostLogin {
  hasNativeUserId: boolean;
  hasNativeLoginToken: boolean;
}

async function readHostLogin(): Promise<HostLogin> {
  const hasNativeUserId = Boolean(await loginSession.getNativeUserId());
  return { hasNativeUserId, hasNativeLoginToken: await loginSession.hasLoginToken() };
}

/** Milliseconds between tries to read the stored user, since a locked phone may refuse. */
const PAUSES = [300, 1000, 3000, 10_000];
const LAST_PAUSE = 30_000;

/** Returns the stored user, or null if there is none or somebody has signed in meanwhile. */
async function readPatiently(): Promise<UserProfile | null> {
  for (let tries = 0; !getUserId(); tries += 1) {
    try {
      return await readStoredUser();
    } catch (error) {
      if (tries <= PAUSES.length)
        remoteLogger.error(LogSource.APP_SETUP, 'The phone does not tell who was signed in', error);
      await pauseUntilInUse(PAUSES[tries] ?? LAST_PAUSE);
    }
  }
  return null;
}

/** Resolves early when the app becomes active, as the phone is then unlocked. */
const pauseUntilInUse = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      subscription.remove();
      resolve();
    };
    const timer = setTimeout(end, milliseconds);
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') end();
    });
  });

/** Finds out at start-up who is signed in. The stored user only counts if the host knows the login too. */
export async function loadAppUserState(): Promise<void> {
  const stored = await readPatiently();
  const known = await askHost(); // after the read above, which may have waited until the phone was unlocked
  if (getUserId()) return; // somebody has signed in meanwhile
  if (!known) {
    // No answer isn't a "no": the traveller keeps the tickets on this phone.
    remoteLogger.error(LogSource.APP_SETUP, 'The host does not tell whether somebody is signed in');
    if (stored) restoreUser(stored);
    return;
  }
  const { hasNativeUserId, hasNativeLoginToken } = known;
  const describe = () => ({
    asyncStorageUserId: stored?.userId ?? null,
    hasNativeLoginToken,
    hasNativeUserId,
    appState: getAppState(),
  });

  if (getAppState() !== 'active') {
    const message = 'Start-up procedure began while the app was in the background or inactive';
    remoteLogger.warn(LogSource.APP_SETUP, message, describe());
  }
  if (!stored) return loginSession.logout();
  if (hasNativeUserId && hasNativeLoginToken) {
    restoreUser(stored);
    updateUserProfileFromBackend(stored.userId);
    return;
  }
  // Only sign out while the app is active: a locked phone may hide its login.
  if (getAppState() === 'active') {
    const expired = loginSession.expire(stored.userId);
    appStore.set(forgetTravellerAtom); // first, since ending the host's login may fail
    await expired;
  } else restoreUser(stored);
  const message = 'User has data in async storage, but lacking in native layer';
  remoteLogger.error(LogSource.APP_SETUP, message, describe());
}

function restoreUser(profile: UserProfile): void {
  setUserId(profile.userId);
  setUserProfileState(profile);
}

/** Updates the profile. If that fails, logs it and keeps the stored profile. */
export async function updateUserProfileFromBackend(userId: string): Promise<void> {
  const known = getShownProfile();
  try {
    const profile = await getUserProfile(userId);
    // Only if nothing has changed: the traveller may have signed out or saved a newer profile meanwhile.
    if (getShownProfile() === known) restoreUser(profile);
  } catch (error) {
    const statusCode = (error as { response?: Response | null } | undefined)?.response?.status;
    const message = 'Failed to update user from backend on startup';
    if (statusCode) remoteLogger.error(LogSource.APP_SETUP, `${message} with statusCode`, { statusCode });
    else remoteLogger.error(LogSource.APP_SETUP, message, error);
    remoteLogger.error(LogSource.APP_SETUP, 'Failed to update user', error);
  }
}
