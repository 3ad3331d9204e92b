import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { followNetworkStatus } from '../../platform/networkStatus';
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

export const useHasInternet = (): boolean => useAtomValue(hasUserInternetAtom);

/** At the first drawing, and each time the network has returned. */
export function useOnline(act: () => void): void {
  const hasInternet = useHasInternet();
  const actNow = useEffectEvent(act);
  useEffect(() => {
    if (hasInternet) actNow();
  }, [hasInternet]);
}
