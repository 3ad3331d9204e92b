import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { followNetworkStatus } from '../../platform/networkStatus';
import { appStore } from '../state/appStore';
import { createAtom } from '../state/createAtom';
import { GlobalStateKeys } from '../state/GlobalStateKeys';

/** True until the phone reports that there is no connection. */
export const hasUserInternetAtom = createAtom({
  key: GlobalStateKeys.HasUserInternetAtom,
  owner: 'phone',
  default: true,
});

export function useNetInfoListener(): void {
  const setHasInternet = useSetAtom(hasUserInternetAtom);
  useEffect(() => followNetworkStatus(setHasInternet), [setHasInternet]);
}

/** Calls back whenever the network returns. Returns a function that unsubscribes. */
export const onReturnOfNetwork = (callback: () => void): (() => void) =>
  appStore.sub(hasUserInternetAtom, () => {
    if (appStore.get(hasUserInternetAtom)) callback();
  });

export const useHasInternet = (): boolean => useAtomValue(hasUserInternetAtom);

/** Runs `act` on the first render and whenever the network returns. */
export function useOnline(act: () => void): void {
  const hasInternet = useHasInternet();
  const actNow = useEffectEvent(act);
  useEffect(() => {
    if (hasInternet) actNow();
  }, [hasInternet]);
}
