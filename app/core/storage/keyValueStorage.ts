import { keyValueStore } from '../../platform/keyValueStore';
import { LogSource } from '../logging/LogSource';
import { remoteLogger } from '../logging/remoteLogger';

export const AsyncStorageAction = { GET: 'get', SET: 'set' } as const;
export type AsyncStorageAction = (typeof AsyncStorageAction)[keyof typeof AsyncStorageAction];

/** Returns the parsed value, or null if the key is missing. Rejects when the storage can't be read. */
export async function readValue(key: string): Promise<unknown> {
  const stored = await keyValueStore.getItem(key);
  return stored === null ? null : JSON.parse(stored);
}

/** Returns the parsed value, or null if the key is missing or can't be read. */
export async function getValueFor(key: string): Promise<unknown> {
  try {
    return await readValue(key);
  } catch (error) {
    remoteLogger.warn(LogSource.APP_GENERAL, `AsyncStorage: Failed to get ${key} with error: ${error}`, error);
    return null;
  }
}

export async function setValueFor(key: string, value: unknown): Promise<void> {
  try {
    await keyValueStore.setItem(key, JSON.stringify(value));
  } catch (error) {
    remoteLogger.warn(LogSource.APP_GENERAL, `AsyncStorage: Failed to set ${key} with error: ${error}`, error);
  }
}

/** Called for storage failures that a feature ignores. Does nothing. */
export function logAsyncStorageError(_action: AsyncStorageAction, _key: string, _error: unknown): void {}
