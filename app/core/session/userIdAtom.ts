import { atom, useAtomValue } from 'jotai';
import { RESET } from 'jotai/utils';
import { forgetTraveller } from '../state/forgetWithTraveller';
import { GlobalStateKeys } from '../state/GlobalStateKeys';
import { removeTicketDocuments, removeTravellerData } from '../storage/travellersKeys';
import { endedLoginAtom } from './endedLogin';

/** Who is signed in, even while `userIdAtom` withholds their id. */
export const signedInAtom = atom<string | null>(null);
const isWithheldAtom = atom(false);

/** Forgets the traveller's data. Called directly for a login that had already ended when the app started. */
export const forgetTravellerAtom = atom(null, (get, set) => {
  removeTravellerData(get(endedLoginAtom)); // first, since resetting some atoms stores them again
  forgetTraveller(set);
});

/**
 * The signed-in user's id, or null. When it changes, the previous traveller's state is cleared in the same step, so
 * that it can't mix with the next traveller's.
 */
export const userIdAtom = atom(
  (get) => (get(isWithheldAtom) ? null : get(signedInAtom)),
  (get, set, userId: string | null) => {
    const former = get(signedInAtom);
    if (former !== null && former !== userId) set(forgetTravellerAtom);
    if (userId !== null) {
      if (![null, userId].includes(get(endedLoginAtom))) removeTicketDocuments();
      set(endedLoginAtom, RESET);
    }
    set(isWithheldAtom, false);
    set(signedInAtom, userId);
  },
);
userIdAtom.debugLabel = GlobalStateKeys.UserId;

/**
 * Takes the user's id away until their new login is shown, so that whatever depends on it loads again. Forgets nothing,
 * also if the app is closed right then.
 */
export const withholdUserIdAtom = atom(null, (get, set) => {
  set(endedLoginAtom, get(signedInAtom));
  set(isWithheldAtom, true);
});

export const useUserId = (): string | null => useAtomValue(userIdAtom);

/** Whose data is on this phone: the signed-in user's, or that of a user whose login ended by itself. */
export const dataOwnerAtom = atom((get) => get(signedInAtom) ?? get(endedLoginAtom));

export const useDataOwner = (): string | null => useAtomValue(dataOwnerAtom);
