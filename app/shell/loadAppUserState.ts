import { AppState } from 'react-native';
import { getAppState } from '../core/lifecycle/appState';
import { inTime } from '../core/lifecycle/inTime';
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

/** Milliseconds for the host to tell what it knows. */
const PATIENCE = 3000;

/**
 * What the host knows, or nothing when it doesn't tell. A locked phone hides its login, so that a no from before the app came
 * into use is asked again.
 */
async function askHost(): Promise<HostLogin | undefined> {
  const wasActive = getAppState() === 'active';
  const known = await inTime(readHostLogin(), PATIENCE).catch(doNothingAndReturnUndefined);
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

/** Milliseconds between the tries to read who was signed in: a phone may not let anybody read while it is locked. */
const PAUSES = [300, 1000, 3000, 10_000];
const LAST_PAUSE = 30_000;

/** The stored user, or nothing when nobody is stored or somebody has signed in meanwhile. */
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

/** Ends early when the app comes into use, for then the phone is unlocked. */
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

/** Settles at start who is signed in: the stored user counts only when the phone's host knows the login too. */
export async function loadAppUserState(): Promise<void> {
  const stored = await readPatiently();
  const known = await askHost(); // after the read, which may have waited for the phone to be unlocked
  if (getUserId()) return; // somebody has signed in while the phone didn't tell
  if (!known) {
    // A host without an answer has not said no: the traveller keeps the tickets on this phone.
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
  // A phone may hide its login while it is locked, so only an app in use signs out.
  if (getAppState() === 'active') {
    const expired = loginSession.expire(stored.userId);
    appStore.set(forgetTravellerAtom); // at once, for the host may fail to end its login
    await expired;
  } else restoreUser(stored);
  const message = 'User has data in async storage, but lacking in native layer';
  remoteLogger.error(LogSource.APP_SETUP, message, describe());
}

function restoreUser(profile: UserProfile): void {
  setUserId(profile.userId);
  setUserProfileState(profile);
}

/** A failure is logged; the profile that the phone had stored stays in force. */
export async function updateUserProfileFromBackend(userId: string): Promise<void> {
  const known = getShownProfile();
  try {
    const profile = await getUserProfile(userId);
    // Whoever signed out meanwhile stays signed out, and what was saved meanwhile is newer.
    if (getShownProfile() === known) restoreUser(profile);
  } catch (error) {
    const statusCode = (error as { response?: Response | null } | undefined)?.response?.status;
    const message = 'Failed to update user from backend on startup';
    if (statusCode) remoteLogger.error(LogSource.APP_SETUP, `${message} with statusCode`, { statusCode });
    else remoteLogger.error(LogSource.APP_SETUP, message, error);
    remoteLogger.error(LogSource.APP_SETUP, 'Failed to update user', error);
  }
}
