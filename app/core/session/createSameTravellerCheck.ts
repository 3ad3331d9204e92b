import { appStore } from '../state/appStore';
import { getUserId } from './userId';
import { userIdAtom } from './userIdAtom';

/**
 * Call it before an `await`. The returned function says whether the same traveller is still signed in. Compares both
 * ids, since one changes before the other during a sign-in.
 */
export function createSameTravellerCheck(): () => boolean {
  const [id, shown] = [getUserId(), appStore.get(userIdAtom)];
  return () => getUserId() === id && appStore.get(userIdAtom) === shown;
}
