import { atom, useAtomValue } from 'jotai';
import { RESET } from 'jotai/utils';
import { forgetTraveller } from '../state/forgetWithTraveller';
import { GlobalStateKeys } from '../state/GlobalStateKeys';
import { removeStoredOfTraveller, removeTicketDocuments } from '../storage/travellersKeys';
import { endedLoginAtom } from './endedLogin';

const signedInAtom = atom<string | null>(null);

/** Does by itself what the end of a login does, for one that had ended before the app began. */
export const forgetTravellerAtom = atom(null, (get, set) => {
  removeStoredOfTraveller(get(endedLoginAtom)); // first, for some of the state is stored anew
  forgetTraveller(set);
});

/**
 * The signed-in user's id, or null: who is signed in, for screens and state. What was one traveller's is forgotten in the
 * same step in which the id goes, so that nothing which comes for the next one can go with it.
 */
export const userIdAtom = atom(
  (get) => get(signedInAtom),
  (get, set, userId: string | null) => {
    const former = get(signedInAtom);
    if (former !== null && former !== userId) set(forgetTravellerAtom);
    if (userId !== null) {
      if (![null, userId].includes(get(endedLoginAtom))) removeTicketDocuments();
      set(endedLoginAtom, RESET);
    }
    set(signedInAtom, userId);
  },
);
userIdAtom.debugLabel = GlobalStateKeys.UserId;

export const useUserId = (): string | null => useAtomValue(userIdAtom);

/** Whose things are on this phone: whoever is signed in, or was until their login ended by itself. */
export const holderAtom = atom((get) => get(signedInAtom) ?? get(endedLoginAtom));

export const useHolder = (): string | null => useAtomValue(holderAtom);
