import { useSyncExternalStore } from 'react';
import { navigationRef } from './navigationRef';
import { isScreenCovered, useIsScreenCovered } from './openLayers';
import { MainAppRoute } from './routes/MainAppRoute';

const subscribe = (onChange: () => void) => navigationRef.addListener('state', onChange);

function isAtTabs(): boolean {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const shown = state?.routes[state.index];
  return shown === undefined || shown.name === MainAppRoute.BOTTOM_TAB_NAVIGATOR;
}

/** Whether an uninvited popup is acceptable: no payment, ticket or other task is open. */
export const isBetweenTasks = (): boolean => isAtTabs() && !isScreenCovered();

export function useIsBetweenTasks(): boolean {
  const isCovered = useIsScreenCovered();
  return useSyncExternalStore(subscribe, isAtTabs, isAtTabs) && !isCovered;
}
