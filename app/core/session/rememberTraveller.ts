import { appStore } from '../state/appStore';
import { getUserId } from './userId';
import { userIdAtom } from './userIdAtom';

/**
 * Call it before an `await`; what it returns says afterwards whether the traveller who asked is still the one signed in.
 * Both answers are held: during a sign-in one of them changes before the other.
 */
export function rememberTraveller(): () => boolean {
  const [id, shown] = [getUserId(), appStore.get(userIdAtom)];
  return () => getUserId() === id && appStore.get(userIdAtom) === shown;
}
