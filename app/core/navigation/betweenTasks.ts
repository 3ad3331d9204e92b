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

/** Whether nothing is open that must not be covered uninvited, such as a payment or the ticket for an inspector. */
export const isBetweenTasks = (): boolean => isAtTabs() && !isScreenCovered();

export function useIsBetweenTasks(): boolean {
  const isCovered = useIsScreenCovered();
  return useSyncExternalStore(subscribe, isAtTabs, isAtTabs) && !isCovered;
}
