import { clearUserId, setUserId } from '../core/session/userId';
import { userIdAtom } from '../core/session/userIdAtom';
import { appStore } from '../core/state/appStore';

/** Signs in, or with null out, wherever the app asks who is there; also in the store of a test that draws with its own. */
export function signIn(userId: string | null, ownStore = appStore): void {
  if (userId) setUserId(userId);
  else clearUserId();
  for (const store of [appStore, ownStore]) store.set(userIdAtom, userId);
}
