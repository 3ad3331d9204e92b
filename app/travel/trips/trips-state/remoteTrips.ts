import { atom, useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { useRetryOfKept } from '../../../core/remoteData/failedReads';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { forgetWithTraveller } from '../../../core/state/forgetWithTraveller';
import type { Loadable } from '../../../core/state/useLoadable';

const LOADING = { state: 'loading' } as const;

/**
 * Trips that load when a screen first asks for them. They may come in pages, of which the newest is held; `onMore` takes
 * it in again with what has come late.
 */
export function createRemoteTrips<Contents>(
  fetchPage: (onMore: (contents: Contents) => void, cursor?: number) => Promise<Contents>,
  { staysWhileLoading = false } = {},
) {
  const loadableAtom = atom<Loadable<Contents>>(LOADING);
  /** Whose trips these are; undefined before somebody asks. */
  const ownerAtom = atom<string | null | undefined>(undefined);
  let newest = 0;
  let newestCursor: number | undefined;

  async function load(cursor?: number): Promise<void> {
    newest += 1;
    const number = newest;
    newestCursor = cursor;
    const userId = appStore.get(userIdAtom);
    const stays =
      staysWhileLoading && appStore.get(ownerAtom) === userId && appStore.get(loadableAtom).state === 'hasValue';
    appStore.set(ownerAtom, userId);
    if (!stays) appStore.set(loadableAtom, LOADING);
    const onMore = (contents: Contents) => {
      if (number === newest) appStore.set(loadableAtom, { state: 'hasValue', contents });
    };
    const loaded = await fetchPage(onMore, cursor).then(
      (contents): Loadable<Contents> => ({ state: 'hasValue', contents }),
      (error): Loadable<Contents> => ({ state: 'hasError', contents: error }),
    );
    if (number !== newest || (stays && loaded.state === 'hasError')) return;
    appStore.set(loadableAtom, loaded);
  }

  forgetWithTraveller((set) => {
    newest += 1; // what is still on its way is nobody's
    set(loadableAtom, LOADING);
    set(ownerAtom, undefined);
  });

  /** From the first page on. Nobody waits for what no screen has asked for. */
  const reload = () => {
    if (appStore.get(ownerAtom) !== undefined) load();
  };

  /** The page that failed: what was loaded before it stays in the lists. */
  const loadAgain = () => load(newestCursor);

  return { loadableAtom, ownerAtom, load, loadAgain, reload };
}

type RemoteTrips<Contents> = ReturnType<typeof createRemoteTrips<Contents>>;

/** The signed-in traveller's. After a failure they load again when network or traveller return. */
export function useRemoteTrips<Contents>({
  loadableAtom,
  ownerAtom,
  load,
  loadAgain,
}: RemoteTrips<Contents>): Loadable<Contents> {
  const loadable = useAtomValue(loadableAtom, { store: appStore });
  const owner = useAtomValue(ownerAtom, { store: appStore });
  const userId = useAtomValue(userIdAtom, { store: appStore });
  useEffect(() => {
    if (appStore.get(ownerAtom) !== userId) load();
  }, [userId, ownerAtom, load]);
  useRetryOfKept(loadable.state === 'hasError', loadAgain);
  return owner === userId ? loadable : LOADING;
}
