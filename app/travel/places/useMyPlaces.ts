import { atom, useSetAtom } from 'jotai';
import { useCallback } from 'react';
import { userIdAtom } from '../../core/session/userIdAtom';
import { createAtom } from '../../core/state/createAtom';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';
import { useLoadable } from '../../core/state/useLoadable';
import type { UserPlace } from './selectablePlace';
import { fetchMyPlaces } from './userPlacesApi';

const myPlacesRefetchAtom = createAtom({ key: GlobalStateKeys.MyPlacesRefetchAtom, default: 0 });

const myPlacesSelector = atom(async (get): Promise<UserPlace[]> => {
  get(myPlacesRefetchAtom);
  const userId = get(userIdAtom);
  return userId ? fetchMyPlaces(userId) : [];
});
myPlacesSelector.debugLabel = GlobalStateKeys.MyPlaces;

/** The saved places of whoever is signed in. */
export const useMyPlaces = () => useLoadable(myPlacesSelector);

export function useReloadMyPlaces(): () => void {
  const setCount = useSetAtom(myPlacesRefetchAtom);
  return useCallback(() => setCount((count) => count + 1), [setCount]);
}
