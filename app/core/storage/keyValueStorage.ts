import { keyValueStore } from '../../platform/keyValueStore';
import { LogSource } from '../logging/LogSource';
import { remoteLogger } from '../logging/remoteLogger';

export const AsyncStorageAction = { GET: 'get', SET: 'set' } as const;
export type AsyncStorageAction = (typeof AsyncStorageAction)[keyof typeof AsyncStorageAction];

/** The parsed value, or null when the key is missing. Rejects when it can't be read, which isn't the same. */
export async function readValue(key: string): Promise<unknown> {
  const stored = await keyValueStore.getItem(key);
  return stored === null ? null : JSON.parse(stored);
}

/** The parsed value, or null when the key is missing or can't be read. */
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

/** Takes the storage failures that a feature lets go. */
export function logAsyncStorageError(_action: AsyncStorageAction, _key: string, _error: unknown): void {}
