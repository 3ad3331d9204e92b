import { keyValueStore } from '../../platform/keyValueStore';
import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';
import type { UserProfile } from './UserProfile';

/** Holds the signed-in user's profile; its presence means that somebody was signed in. */
const KEY = 'user.auth';

/** The profile, or null when there is none or it can't be read. */
export async function getUserStateFromAsyncStorage(): Promise<UserProfile | null> {
  try {
    const stored = await keyValueStore.getItem(KEY);
    return stored ? (JSON.parse(stored) as UserProfile) : null;
  } catch {
    return null;
  }
}

export async function saveUserStateToAsyncStorage(profile: UserProfile): Promise<void> {
  await keyValueStore.setItem(KEY, JSON.stringify(profile)).catch(doNothingAndReturnUndefined);
}

export function clearUserStateFromAsyncStorage(): Promise<void> {
  return keyValueStore.removeItem(KEY);
}
