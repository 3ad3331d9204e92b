import { useAtomValue } from 'jotai';
import { JsonDecoder } from '../decoding/JsonDecoder';
import { createAtom } from '../state/createAtom';
import { GlobalStateKeys } from '../state/GlobalStateKeys';
import { asyncStorageWithSetSelfEffect } from '../storage/asyncStorageWithSetSelfEffect';

const persistence = asyncStorageWithSetSelfEffect('ended-login', JsonDecoder.nullable(JsonDecoder.string), true);

/**
 * The id of a traveller whose login ended by itself, until somebody signs in. Screens show this in place of the
 * traveller's data, which stays stored for their return.
 */
export const endedLoginAtom = createAtom<string | null>({
  key: GlobalStateKeys.EndedLogin,
  owner: 'phone',
  default: null,
  persistence,
});

export const useHasLoginEnded = (): boolean => useAtomValue(endedLoginAtom) !== null;

/** Reads the stored value at start-up, when the atom may not have loaded it yet. */
export const readEndedLogin = async (): Promise<string | null> => (await persistence.load())?.value ?? null;
