import { atom, useAtomValue } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { trackLatestRequest } from '../lifecycle/latestRequest';
import { useKeepFresh } from '../lifecycle/useKeepFresh';
import { userIdAtom } from '../session/userIdAtom';
import { appStore } from '../state/appStore';
import { forgetWithTraveller } from '../state/forgetWithTraveller';
import type { Loadable } from '../state/useLoadable';
import { useRetryOnReopen } from './failedReads';

const LOADING = { state: 'loading' } as const;

/**
 * A traveller's data that several screens share, loaded when the first of them needs it. With pages, only the newest
 * page is held. `fetchPage` can call `onMore` to show late additions.
 */
export function createSharedData<Contents>(
  fetchPage: (onMore: (contents: Contents) => void, cursor?: number) => Promise<Contents>,
  { staysWhileLoading = false } = {},
) {
  const loadableAtom = atom<Loadable<Contents>>(LOADING);
  /** The id of the data's owner; undefined until a screen needs the data. */
  const ownerAtom = atom<string | null | undefined>(undefined);
  const latestRequest = trackLatestRequest();
  let newestCursor: number | undefined;
  /** The traveller has changed the data since it was loaded. */
  let isOutdated = false;

  async function load(cursor?: number): Promise<void> {
    const isNewest = latestRequest.begin();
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
    latestRequest.end(); // answers still on their way belong to the previous traveller
    isOutdated = false;
    set(loadableAtom, LOADING);
    set(ownerAtom, undefined);
  });

  /** Loads again from the first page, but only if a screen has needed the data before. */
  const reload = () => {
    if (appStore.get(ownerAtom) !== undefined) load();
  };

  /** `reload` after a change by the traveller. If it fails, the old data is no longer shown. */
  const reloadChanged = () => {
    isOutdated = true;
    reload();
  };

  /** `reload` without being asked. Travellers who are on a later page keep it and their place in it. */
  const refresh = () => {
    if (newestCursor === undefined) reload();
  };

  /** Another screen may already have started a load. */
  const isLoading = () => appStore.get(loadableAtom).state === 'loading';

  /** Loads the failed page again and keeps the earlier ones. */
  const loadAgain = () => {
    if (!isLoading()) load(newestCursor);
  };

  return { loadableAtom, ownerAtom, load, loadAgain, reload, reloadChanged, refresh, isLoading };
}

type SharedData<Contents> = ReturnType<typeof createSharedData<Contents>>;

/** Returns the signed-in traveller's data. After a failure it loads again when the network or the traveller returns. */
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
  useRetryOnReopen(loadable.state === 'hasError', loadAgain);
  return owner === userId ? loadable : LOADING;
}

/** Like `useSharedData`, for data that other phones also change: loads again whenever the screen comes into view. */
export function useFreshSharedData<Contents>(data: SharedData<Contents>): Loadable<Contents> {
  const loadable = useSharedData(data);
  const renew = useEffectEvent(() => {
    if (loadable.state === 'hasValue') data.reload();
  });
  useEffect(() => renew(), []);
  // A load from before may never be answered, so repeat it. One that has just begun is another screen's and is enough.
  useKeepFresh(() => (loadable.state === 'loading' || !data.isLoading()) && data.reload());
  return loadable;
}
