import { atom, useAtomValue } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { createNewest } from '../lifecycle/newest';
import { useKeepFresh } from '../lifecycle/useKeepFresh';
import { userIdAtom } from '../session/userIdAtom';
import { appStore } from '../state/appStore';
import { forgetWithTraveller } from '../state/forgetWithTraveller';
import type { Loadable } from '../state/useLoadable';
import { useRetryOfKept } from './failedReads';

const LOADING = { state: 'loading' } as const;

/**
 * What several screens show of the traveller's. It loads when one first asks for it. It may come in pages, of which the newest is
 * held; `onMore` takes it in again with what has come late.
 */
export function createSharedData<Contents>(
  fetchPage: (onMore: (contents: Contents) => void, cursor?: number) => Promise<Contents>,
  { staysWhileLoading = false } = {},
) {
  const loadableAtom = atom<Loadable<Contents>>(LOADING);
  /** Whose it is; undefined before somebody asks. */
  const ownerAtom = atom<string | null | undefined>(undefined);
  const newest = createNewest();
  let newestCursor: number | undefined;
  /** The traveller has changed it since it was loaded. */
  let isOutdated = false;

  async function load(cursor?: number): Promise<void> {
    const isNewest = newest.begin();
    newestCursor = cursor;
    const userId = appStore.get(userIdAtom);
    const stays =
      staysWhileLoading && appStore.get(ownerAtom) === userId && appStore.get(loadableAtom).state === 'hasValue';
    appStore.set(ownerAtom, userId);
    if (!stays) appStore.set(loadableAtom, LOADING);
    const onMore = (contents: Contents) => {
      if (isNewest()) appStore.set(loadableAtom, { state: 'hasValue', contents });
    };
    const loaded = await fetchPage(onMore, cursor).then(
      (contents): Loadable<Contents> => ({ state: 'hasValue', contents }),
      (error): Loadable<Contents> => ({ state: 'hasError', contents: error }),
    );
    if (!isNewest() || (stays && !isOutdated && loaded.state === 'hasError')) return;
    isOutdated = false;
    appStore.set(loadableAtom, loaded);
  }

  forgetWithTraveller((set) => {
    newest.end(); // what is still on its way is nobody's
    isOutdated = false;
    set(loadableAtom, LOADING);
    set(ownerAtom, undefined);
  });

  /** From the first page on. Nobody waits for what no screen has asked for. */
  const reload = () => {
    if (appStore.get(ownerAtom) !== undefined) load();
  };

  /** The same after a change, with which a failure no longer leaves what is shown as it is. */
  const reloadChanged = () => {
    isOutdated = true;
    reload();
  };

  /** The same, though nobody asked for it: who has gone on to a later page keeps what is shown, and their place in it. */
  const refresh = () => {
    if (newestCursor === undefined) reload();
  };

  /** Whoever else shows it may have asked already. */
  const isLoading = () => appStore.get(loadableAtom).state === 'loading';

  /** The page that failed: what was loaded before it stays. */
  const loadAgain = () => {
    if (!isLoading()) load(newestCursor);
  };

  return { loadableAtom, ownerAtom, load, loadAgain, reload, reloadChanged, refresh, isLoading };
}

type SharedData<Contents> = ReturnType<typeof createSharedData<Contents>>;

/** The signed-in traveller's. After a failure it loads again when network or traveller return. */
export function useSharedData<Contents>({
  loadableAtom,
  ownerAtom,
  load,
  loadAgain,
}: SharedData<Contents>): Loadable<Contents> {
  const loadable = useAtomValue(loadableAtom, { store: appStore });
  const owner = useAtomValue(ownerAtom, { store: appStore });
  const userId = useAtomValue(userIdAtom, { store: appStore });
  useEffect(() => {
    if (appStore.get(ownerAtom) !== userId) load();
  }, [userId, ownerAtom, load]);
  useRetryOfKept(loadable.state === 'hasError', loadAgain);
  return owner === userId ? loadable : LOADING;
}

/** The same for what other phones change, too: it loads again whenever the traveller comes to look, and stays as it is until then. */
export function useFreshSharedData<Contents>(data: SharedData<Contents>): Loadable<Contents> {
  const loadable = useSharedData(data);
  const renew = useEffectEvent(() => {
    if (loadable.state === 'hasValue') data.reload();
  });
  useEffect(() => renew(), []);
  // What was under way before may never come. What has begun just now was asked for by another screen.
  useKeepFresh(() => (loadable.state === 'loading' || !data.isLoading()) && data.reload());
  return loadable;
}
