import { clearUserId, setUserId } from '../core/session/userId';
import { userIdAtom } from '../core/session/userIdAtom';
import { appStore } from '../core/state/appStore';

/**
 * Signs in, or out with null, in all places that hold the user. `ownStore` is for tests that render with a store of
 * their own.
 */
export function signIn(userId: string | null, ownStore = appStore): void {
  if (userId) setUserId(userId);
  else clearUserId();
  for (const store of [appStore, ownStore]) store.set(userIdAtom, userId);
}
