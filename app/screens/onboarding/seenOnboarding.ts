import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { keyValueStore } from '../../platform/keyValueStore';

const STORAGE_KEY = '@onboardingSplashScreen:key';

export async function getUserHasSeenOnboardingSplashScreen(): Promise<boolean> {
  try {
    return JSON.parse((await keyValueStore.getItem(STORAGE_KEY)) ?? 'false') === true;
  } catch {
    return false;
  }
}

export const setUserHasSeenOnboardingSplashScreen = (seen: boolean): Promise<void> =>
  keyValueStore.setItem(STORAGE_KEY, JSON.stringify(seen)).catch(doNothingAndReturnUndefined);

/** The next start welcomes the traveller again. */
export const clearUserStateFromAsyncStorage = (): Promise<void> => setUserHasSeenOnboardingSplashScreen(false);
