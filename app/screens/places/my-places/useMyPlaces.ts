import { atom, useSetAtom } from 'jotai';
import { useCallback } from 'react';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import { useLoadable } from '../../../core/state/useLoadable';
import { fetchMyPlaces } from './userPlacesApi';

const reloadCounter = createAtom({ key: GlobalStateKeys.MyPlacesRefetchAtom, default: 0 });

const myPlacesSelector = atom(async (get) => {
  get(reloadCounter);
  const userId = get(userIdAtom);
  return userId ? fetchMyPlaces(userId) : [];
});
myPlacesSelector.debugLabel = GlobalStateKeys.MyPlaces;

/** The traveller's saved places; none for nobody. */
export const useMyPlaces = () => useLoadable(myPlacesSelector);

export function useReloadMyPlaces(): () => void {
  const setCounter = useSetAtom(reloadCounter);
  return useCallback(() => setCounter((count) => count + 1), [setCounter]);
}
