import { AsyncStorageAction, logAsyncStorageError } from '../../../core/storage/keyValueStorage';
import { keyValueStore } from '../../../platform/keyValueStore';

const KEY = '@HAS_CLOSED_PLATFORM_MARKING_POPUP:key';

/** Whether the traveller never wants to see it again. When that can't be read, it stays away. */
export async function getHasClosedPlatformMarkingPopup(): Promise<boolean> {
  try {
    const stored = await keyValueStore.getItem(KEY);
    return stored !== null && JSON.parse(stored) !== false;
  } catch (error) {
    logAsyncStorageError(AsyncStorageAction.GET, KEY, error);
    return true;
  }
}

const store = (isClosed: boolean): Promise<void> =>
  keyValueStore
    .setItem(KEY, JSON.stringify(isClosed))
    .catch((error) => logAsyncStorageError(AsyncStorageAction.SET, KEY, error));

export const hidePlatformMarkingPopup = () => store(true);
export const resetPlatformMarkingPopup = () => store(false);
