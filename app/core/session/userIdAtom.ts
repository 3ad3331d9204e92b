import { atom, useAtomValue } from 'jotai';
import { forgetTraveller } from '../state/forgetWithTraveller';
import { GlobalStateKeys } from '../state/GlobalStateKeys';
import { removeStoredOfTraveller } from '../storage/travellersKeys';

const signedInAtom = atom<string | null>(null);

/**
 * The signed-in user's id, or null: who is signed in, for screens and state. What was one traveller's is forgotten in the
 * same step in which the id goes, so that nothing which comes for the next one can go with it.
 */
export const userIdAtom = atom(
  (get) => get(signedInAtom),
  (get, set, userId: string | null) => {
    const former = get(signedInAtom);
    if (former !== null && former !== userId) {
      // First what is stored: some of the state is stored anew.
      removeStoredOfTraveller();
      forgetTraveller(set);
    }
    set(signedInAtom, userId);
  },
);
userIdAtom.debugLabel = GlobalStateKeys.UserId;

export const useUserId = (): string | null => useAtomValue(userIdAtom);
