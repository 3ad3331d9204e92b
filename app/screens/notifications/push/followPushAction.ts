import { wait } from '../../../core/lifecycle/wait';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { isBetweenTasks } from '../../../core/navigation/betweenTasks';
import { isReadyRef, navigationRef } from '../../../core/navigation/navigationRef';
import { openFromOutside } from '../../../core/navigation/openFromOutside';
import { endedLoginAtom } from '../../../core/session/endedLogin';
import { getSettledUserId } from '../../../core/session/getSettledUserId';
import { holderAtom, userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { whenTravellerReturns } from '../../../core/state/forgetWithTraveller';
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

/** Milliseconds in which a sign-in is taken to follow from the tap. */
const TIME_TO_SIGN_IN = 5 * 60_000;

/** A renewal that was tapped after its traveller's login had ended: only they can find the ticket. */
let missed: { action: string; userId: string; since: number } | undefined;

function keepForReturn(action: string): void {
  const userId = appStore.get(endedLoginAtom);
  missed = userId ? { action, userId, since: Date.now() } : undefined;
}

whenTravellerReturns(() => {
  const last = missed;
  missed = undefined;
  const isRecent = last !== undefined && Date.now() - last.since < TIME_TO_SIGN_IN;
  // Who has signed in to pay, or to pick up a ticket, goes on with that.
  if (isRecent && last.userId === appStore.get(userIdAtom)) void openScreen(last.action, isBetweenTasks);
});

/** The tap may have started the app: the screen opens once there is a navigation and it is known who is signed in. */
async function openScreen(action: string, mayOpen = () => true): Promise<void> {
  let userId: string | null | undefined;
  const settling = getSettledUserId().then((settled) => {
    userId = settled;
    return settled;
  });
  await wait(PAUSE);
  const route = isTicketPush(action) ? await findTicket(action, await settling) : parsePushAction(action, []);
  if (!route) return keepForReturn(action);
  do await wait(STEP);
  while (!isReadyRef.current || !navigationRef.current || userId === undefined);
  const { isPersonal, ...payload } = route;
  // Of whoever is only signed out for now, the screen itself asks for a sign-in.
  const isReachable = !isPersonal || Boolean(userId || appStore.get(holderAtom));
  if (!isReachable || !mayOpen()) return;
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
