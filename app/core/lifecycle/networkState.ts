import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { followNetworkStatus } from '../../platform/networkStatus';
import { appStore } from '../state/appStore';
import { createAtom } from '../state/createAtom';
import { GlobalStateKeys } from '../state/GlobalStateKeys';

/** The app assumes a connection until it is told otherwise. */
export const hasUserInternetAtom = createAtom({
  key: GlobalStateKeys.HasUserInternetAtom,
  owner: 'phone',
  default: true,
});

export function useNetInfoListener(): void {
  const setHasInternet = useSetAtom(hasUserInternetAtom);
  useEffect(() => followNetworkStatus(setHasInternet), [setHasInternet]);
}

/** Calls back each time the network returns. Gives what stops it. */
export const onReturnOfNetwork = (callback: () => void): (() => void) =>
  appStore.sub(hasUserInternetAtom, () => {
    if (appStore.get(hasUserInternetAtom)) callback();
  });

export const useHasInternet = (): boolean => useAtomValue(hasUserInternetAtom);

/** At the first drawing, and each time the network has returned. */
export function useOnline(act: () => void): void {
  const hasInternet = useHasInternet();
  const actNow = useEffectEvent(act);
  useEffect(() => {
    if (hasInternet) actNow();
  }, [hasInternet]);
}
