import { wait } from '../../../core/lifecycle/wait';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { isBetweenTasks } from '../../../core/navigation/betweenTasks';
import { isReadyRef, navigationRef } from '../../../core/navigation/navigationRef';
import { openFromOutside } from '../../../core/navigation/openFromOutside';
import { canBuy } from '../../../core/session/loginState';
import { dataOwnerAtom, userIdAtom } from '../../../core/session/userIdAtom';
import { waitForUserId } from '../../../core/session/waitForUserId';
import { appStore } from '../../../core/state/appStore';
import { onTravellerReturn } from '../../../core/state/forgetWithTraveller';
import { links } from '../../../platform/links';
import { fetchRenewableTrips } from '../../../travel/trips/api/fetchPastTrips';
import { NO_TICKETS_AND_TRIPS } from '../../../travel/trips/ticketListItem';
import { getActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { isTicketPush, type PushRoute, parsePushAction } from './pushDestinations';

/** Milliseconds to wait for the app to come to the foreground. */
const PAUSE = 500;
const STEP = 250;

/** Opens the web page or screen that a tapped push message links to. */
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

/** Milliseconds within which a sign-in counts as a reaction to the tap. */
const TIME_TO_SIGN_IN = 5 * 60_000;

/** A tapped renewal that needs a new login, because only its traveller can see the ticket. */
let missed: { action: string; userId: string; since: number } | undefined;

function keepForReturn(action: string): void {
  // With a valid login, the ticket wasn't found for another reason, such as a lost network.
  const userId = canBuy() ? null : appStore.get(dataOwnerAtom);
  missed = userId ? { action, userId, since: Date.now() } : undefined;
}

onTravellerReturn(() => {
  const last = missed;
  missed = undefined;
  const isRecent = last !== undefined && Date.now() - last.since < TIME_TO_SIGN_IN;
  // A traveller who signed in to pay or to pick up a ticket isn't interrupted.
  if (isRecent && last.userId === appStore.get(userIdAtom)) void openScreen(last.action, isBetweenTasks);
});

/** The tap may have started the app, so this waits until the navigation is ready and the login is known. */
async function openScreen(action: string, mayOpen = () => true): Promise<void> {
  let userId: string | null | undefined;
  const settling = waitForUserId().then((settled) => {
    userId = settled;
    return settled;
  });
  await wait(PAUSE);
  const route = isTicketPush(action) ? await findTicket(action, await settling) : parsePushAction(action, []);
  if (!route) return keepForReturn(action);
  do await wait(STEP);
  while (!isReadyRef.current || !navigationRef.current || userId === undefined);
  const { isPersonal, ...payload } = route;
  // If the login has expired, the screen itself asks for a new one.
  const isReachable = !isPersonal || Boolean(userId || appStore.get(dataOwnerAtom));
  if (!isReachable || !mayOpen()) return;
  openFromOutside(payload, () => navigationRef.dispatch({ type: 'NAVIGATE', payload }));
}

/** Also searches ended season tickets, because they can still be renewed. */
async function findTicket(action: string, userId: string | null): Promise<PushRoute | undefined> {
  if (!userId) return undefined;
  const active = await getActiveTrips(userId);
  const route = parsePushAction(action, active.trips);
  if (route) return route;
  const ended = await fetchRenewableTrips().catch(() => NO_TICKETS_AND_TRIPS);
  return parsePushAction(action, ended.trips);
}
