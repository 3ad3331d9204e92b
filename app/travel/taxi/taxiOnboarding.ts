import { AsyncStorageAction, logAsyncStorageError } from '../../core/storage/keyValueStorage';
import { keyValueStore } from '../../platform/keyValueStore';

const KEY = 'hasSeenTaxiOnboarding';

/** Also when nothing is stored. */
export async function getHasSeenTaxiOnboarding(): Promise<boolean> {
  try {
    const stored = await keyValueStore.getItem(KEY);
    return stored === null ? true : JSON.parse(stored) !== false;
  } catch (error) {
    logAsyncStorageError(AsyncStorageAction.GET, KEY, error);
    return true;
  }
}

const store = (hasSeen: boolean) =>
  keyValueStore
    .setItem(KEY, JSON.stringify(hasSeen))
    .catch((error) => logAsyncStorageError(AsyncStorageAction.SET, KEY, error));

export const setHasSeenTaxiOnboarding = () => store(true);
/** The next visit begins with the introduction. */
export const resetHasSeenTaxidOnboarding = () => store(false);
