import { type ReactNode, useState } from 'react';
import { AppState } from 'react-native';
import { SWRConfig, useSWRConfig } from 'swr';
import { followNetworkStatus } from '../../platform/networkStatus';
import { getAppState } from '../lifecycle/appState';
import { userIdAtom } from '../session/userIdAtom';
import { useWhenTravellerLeaves } from '../session/useWhenTravellerLeaves';
import { retryAfterReturn } from './failedReads';

/** Reloads visible data when the app returns to the foreground or the network returns, never on a timer. */
export function SWRConfigProvider({ children }: { children: ReactNode }) {
  const [cache] = useState(() => new Map());
  return (
    <SWRConfig
      value={{
        provider: () => cache,
        revalidateOnFocus: true,
        // Reload at every return to the app, even shortly after the last one.
        focusThrottleInterval: 0,
        revalidateOnReconnect: true,
        revalidateIfStale: false,
        refreshWhenHidden: false,
        refreshWhenOffline: false,
        suspense: true,
        isVisible: () => getAppState() === 'active',
        initFocus: (signalFocus) => followFocus(() => tryAll(signalFocus)),
        initReconnect: (signalReconnect) => followReconnect(() => tryAll(signalReconnect)),
      }}
    >
      <ForgetDataWithUser />
      {children}
    </SWRConfig>
  );
}

function tryAll(reloadWhatIsShown: () => void): void {
  reloadWhatIsShown();
  retryAfterReturn();
}

/** Clears the cache, so that nobody sees data fetched for the previous traveller, including late answers. */
function ForgetDataWithUser() {
  const { unload } = useSWRConfig();
  // Components still showing the data fetch it again for the next traveller when they re-render.
  // With `userIdAtom`, also clears the refusals of an old login when a new one replaces it.
  useWhenTravellerLeaves(() => unload({ revalidate: false }), userIdAtom);
  return null;
}

function followFocus(signalFocus: () => void): () => void {
  let known = getAppState();
  const subscription = AppState.addEventListener('change', (next) => {
    if (/inactive|background/.test(known) && next === 'active') signalFocus();
    known = next;
  });
  return () => subscription.remove();
}

function followReconnect(signalReconnect: () => void): () => void {
  let wasConnected = true;
  return followNetworkStatus((isConnected) => {
    if (isConnected && !wasConnected) signalReconnect();
    wasConnected = isConnected;
  });
}
