import { getDestination } from '../../../core/navigation/deepLinks';
import type { Destination } from '../../../core/navigation/openFromOutside';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { RenewTicketStackRoute } from '../../../core/navigation/routes/RenewTicketStackRoute';
import type { Trip } from '../../../travel/trips/trip';

export interface PushRoute extends Destination {
  /** Whether the screen needs a signed-in traveller. */
  isPersonal?: boolean;
}

const INBOX: PushRoute = {
  name: MainAppRoute.MENU_STACK,
  params: { screen: MenuStackRoute.MESSAGE_INBOX },
  isPersonal: true,
};

const RENEWAL = 'tab/forny/';

/** Whether following the link requires the traveller's trips. */
export const isTicketPush = (action: string): boolean => action.startsWith(RENEWAL);

/** The route for renewing the season ticket with the given order id. */
function getRenewal(orderId: string, trips: Trip[]): PushRoute | undefined {
  const trip = trips.find(
    (one) => one.orderId === orderId || one.externalReferences?.some((reference) => reference.id === orderId),
  );
  const screen = RenewTicketStackRoute.LOADING_RENEW_SEASON_TICKET_SCREEN;
  return trip && { name: MainAppRoute.RENEW_TICKET_STACK, params: { screen, params: { trip } }, isPersonal: true };
}

/**
 * "tab/varsler" opens the inbox, "tab/forny/" with an order id a renewal, and "tab/" with a path whatever a link with
 * that path opens. Anything else is undefined.
 */
export function parsePushAction(action: string, trips: Trip[]): PushRoute | undefined {
  if (isTicketPush(action)) return getRenewal(action.slice(RENEWAL.length), trips);
  const [, path] = /^tab\/(.+)$/.exec(action) ?? [];
  if (!path) return undefined;
  return path === 'varsler' ? INBOX : getDestination(path);
}
