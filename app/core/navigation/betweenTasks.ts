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

/** An inspector may just look at them. */
const TICKETS: (string | undefined)[] = [
  MainAppRoute.TRIP_STACK,
  MainAppRoute.TICKETS_STACK,
  MainAppRoute.TICKET_INSPECTION_SCREEN,
  MainAppRoute.ID_TICKET_INSPECTION_SCREEN,
];
const isAtNoTicket = () => !TICKETS.includes(getShownName());

/** Whether nothing is open that must not be covered uninvited, such as a payment or the ticket for an inspector. */
export const isBetweenTasks = (): boolean => isAtTabs() && !isScreenCovered();

/** With `isNeededToBuy`, a purchase that has only begun doesn't count. */
export function useIsBetweenTasks(isNeededToBuy = false): boolean {
  const isCovered = useIsScreenCovered();
  const isFree = isNeededToBuy ? isAtNoTicket : isAtTabs;
  return useSyncExternalStore(subscribe, isFree, isFree) && !isCovered;
}
