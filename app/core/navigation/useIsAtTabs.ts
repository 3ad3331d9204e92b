import { useSyncExternalStore } from 'react';
import { navigationRef } from './navigationRef';
import { MainAppRoute } from './routes/MainAppRoute';

const subscribe = (onChange: () => void) => navigationRef.addListener('state', onChange);

/** Whether nothing has been opened above the tabs: no purchase, and no ticket for an inspector. */
export function isAtTabs(): boolean {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const shown = state?.routes[state.index];
  return shown === undefined || shown.name === MainAppRoute.BOTTOM_TAB_NAVIGATOR;
}

export const useIsAtTabs = (): boolean => useSyncExternalStore(subscribe, isAtTabs, isAtTabs);
