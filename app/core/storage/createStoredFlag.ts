/*
 * Makes small objects that read and write one boolean as JSON, with separate fallbacks for a
 * missing and an unusable value.
 */
import { keyValueStore } from '../../platform/keyValueStore';
import { AsyncStorageAction, logAsyncStorageError } from './keyValueStorage';

/** A stored boolean. Reading and writing never reject. */
export const createStoredFlag = (key: string, whenAbsent = false, whenUnreadable = whenAbsent) => ({
  async read(): Promise<boolean> {
    try {
      const stored = await keyValueStore.getItem(key);
      if (stored === null) return whenAbsent;
      const value: unknown = JSON.parse(stored);
      // Valid JSON of another type, such as "yes" in quotes, is unreadable too, but isn't reported
      // as an error.
      return typeof value === 'boolean' ? value : whenUnreadable;
    } catch (error) {
      logAsyncStorageError(AsyncStorageAction.GET, key, error);
      return whenUnreadable;
    }
  },
  write: (value: boolean): Promise<void> =>
    keyValueStore
      .setItem(key, JSON.stringify(value))
      .catch((error) => logAsyncStorageError(AsyncStorageAction.SET, key, error)),
});
