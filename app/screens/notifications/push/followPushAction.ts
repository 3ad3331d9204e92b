import { wait } from '../../../core/lifecycle/wait';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { isReadyRef, navigationRef } from '../../../core/navigation/navigationRef';
import { openFromOutside } from '../../../core/navigation/openFromOutside';
import { getSettledUserId } from '../../../core/session/getSettledUserId';
import { links } from '../../../platform/links';
import { fetchRenewableTrips } from '../../../travel/trips/api/fetchPastTrips';
import { NO_TICKETS_AND_TRIPS } from '../../../travel/trips/ticketListItem';
import { getActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { isTicketPush, type PushRoute, parsePushAction } from './pushDestinations';

/** Milliseconds that the app gets to come to the front. */
const PAUSE = 500;
const STEP = 250;

/** Does what a tapped push message asks for: opens a web page, or a screen of the app. */
export async function followPushAction(action: string | undefined): Promise<void> {
  if (action?.startsWith('https://')) await openPage(action);
  else if (action?.startsWith('tab')) await openScreen(action);
}

async function openPage(address: string): Promise<void> {
  try {
    await links.open(address);
  } catch (error) {
    remoteLogger.warn(LogSource.APP_GENERAL, `Opening push action failed. Action: ${address}`, error);
  }
}

/** The tap may have started the app: the screen opens once there is a navigation and it is known who is signed in. */
async function openScreen(action: string): Promise<void> {
  let userId: string | null | undefined;
  const settling = getSettledUserId().then((settled) => {
    userId = settled;
    return settled;
  });
  await wait(PAUSE);
  const route = isTicketPush(action) ? await findTicket(action, await settling) : parsePushAction(action, []);
  if (!route) return;
  do await wait(STEP);
  while (!isReadyRef.current || !navigationRef.current || userId === undefined);
  const { isPersonal, ...payload } = route;
  if (!userId && isPersonal) return;
  openFromOutside(payload, () => navigationRef.dispatch({ type: 'NAVIGATE', payload }));
}

/** A season ticket can be renewed before its end, and after it. */
async function findTicket(action: string, userId: string | null): Promise<PushRoute | undefined> {
  if (!userId) return undefined;
  const active = await getActiveTrips(userId);
  const route = parsePushAction(action, active.trips);
  if (route) return route;
  const ended = await fetchRenewableTrips().catch(() => NO_TICKETS_AND_TRIPS);
  return parsePushAction(action, ended.trips);
}
