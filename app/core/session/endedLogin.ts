import { useAtomValue } from 'jotai';
import { JsonDecoder } from '../decoding/JsonDecoder';
import { createAtom } from '../state/createAtom';
import { GlobalStateKeys } from '../state/GlobalStateKeys';
import { asyncStorageWithSetSelfEffect } from '../storage/asyncStorageWithSetSelfEffect';

const persistence = asyncStorageWithSetSelfEffect('ended-login', JsonDecoder.nullable(JsonDecoder.string), true);

/**
 * The id of whoever is signed out without having asked for it, until somebody signs in. Screens say so where something of
 * theirs would be, and what the phone keeps of them waits.
 */
export const endedLoginAtom = createAtom<string | null>({
  key: GlobalStateKeys.EndedLogin,
  owner: 'phone',
  default: null,
  persistence,
});

export const useHasLoginEnded = (): boolean => useAtomValue(endedLoginAtom) !== null;

/** For the start, which can't wait for the atom. */
export const readEndedLogin = async (): Promise<string | null> => (await persistence.load())?.value ?? null;
