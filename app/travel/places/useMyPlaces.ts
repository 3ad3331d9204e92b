import { atom, useSetAtom } from 'jotai';
import { useCallback, useEffect, useRef } from 'react';
import { useRetry } from '../../core/remoteData/failedReads';
import { userIdAtom } from '../../core/session/userIdAtom';
import { createAtom } from '../../core/state/createAtom';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';
import { hasError } from '../../core/state/loadableTests';
import { useLoadable } from '../../core/state/useLoadable';
import type { UserPlace } from './selectablePlace';
import { fetchMyPlaces } from './userPlacesApi';

const myPlacesRefetchAtom = createAtom({ key: GlobalStateKeys.MyPlacesRefetchAtom, owner: 'phone', default: 0 });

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

/** The same where they are shown: a failure is made up for once at once, and again at each occasion. */
export function useMyPlacesWithRetry() {
  const places = useMyPlaces();
  const reload = useReloadMyPlaces();
  const hasFailed = hasError(places);
  const hasTriedAgain = useRef(false);
  useEffect(() => {
    if (!hasFailed || hasTriedAgain.current) return;
    hasTriedAgain.current = true;
    reload();
  }, [hasFailed, reload]);
  useRetry(hasFailed, reload);
  return places;
}
