import { useAtomValue } from 'jotai';
import { createAtom } from '../state/createAtom';
import { GlobalStateKeys } from '../state/GlobalStateKeys';

/** The signed-in user's id, or null; follows the profile of the login store. */
export const userIdAtom = createAtom<string | null>({ key: GlobalStateKeys.UserId, default: null });

export const useUserId = (): string | null => useAtomValue(userIdAtom);
