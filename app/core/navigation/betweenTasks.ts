import { useSyncExternalStore } from 'react';
import { navigationRef } from './navigationRef';
import { isScreenCovered, useIsScreenCovered } from './openLayers';
import { MainAppRoute } from './routes/MainAppRoute';

const subscribe = (onChange: () => void) => navigationRef.addListener('state', onChange);

function getShownName(): string | undefined {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  return state?.routes[state.index]?.name;
}

function isAtTabs(): boolean {
  const shown = getShownName();
  return shown === undefined || shown === MainAppRoute.BOTTOM_TAB_NAVIGATOR;
}

/** Screens that show tickets: an inspector may be looking at them. */
const TICKETS: (string | undefined)[] = [
  MainAppRoute.TRIP_STACK,
  MainAppRoute.TICKETS_STACK,
  MainAppRoute.TICKET_INSPECTION_SCREEN,
  MainAppRoute.ID_TICKET_INSPECTION_SCREEN,
];
const isAtNoTicket = () => !TICKETS.includes(getShownName());

/** Whether an uninvited popup is acceptable: no payment, ticket or other task is open. */
export const isBetweenTasks = (): boolean => isAtTabs() && !isScreenCovered();

/** With `isNeededToBuy`, a purchase that has only just begun doesn't count as a task. */
export function useIsBetweenTasks(isNeededToBuy = false): boolean {
  const isCovered = useIsScreenCovered();
  const isFree = isNeededToBuy ? isAtNoTicket : isAtTabs;
  return useSyncExternalStore(subscribe, isFree, isFree) && !isCovered;
}
