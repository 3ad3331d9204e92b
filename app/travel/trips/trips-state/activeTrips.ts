import { atom, useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { clockLeadAtom } from '../../../core/http/serverClock';
import { inTime } from '../../../core/lifecycle/inTime';
import { onReturnOfNetwork } from '../../../core/lifecycle/networkState';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import type { Loadable } from '../../../core/state/useLoadable';
import { settleOrder } from '../../orders/keptOrders';
import { markStepfareTrips } from '../api/determineStepfareTrips';
import { fetchActiveTrips } from '../api/fetchActiveTrips';
import { storeAndFetchValidationDataForTrips } from '../on-this-phone/fetchValidationDataAhead';
import { emptyTripsDatabase, getTicketsAndTripsFromLocalStorage } from '../on-this-phone/localTicketsAndTrips';
import { saveActiveTicketResponseInCache } from '../on-this-phone/ticketsTable';
import { saveActiveTripsToCache } from '../on-this-phone/tripsTable';
import { NO_TICKETS_AND_TRIPS, type TicketsAndTrips } from '../ticketListItem';
import type { Trip } from '../trip';
import { activeContractsAtom, changeTravellerOfContracts, loadActiveContracts } from './activeContracts';
import { activeTaxiTripsAtom, changeTravellerOfTaxis, loadActiveTaxiTrips } from './activeTaxiTrips';
import { findMissing, SECOND_LOOK } from './heldTickets';

type RemoteState = 'loading' | 'hasValue' | 'hasError';

/**
 * Where the trips and older tickets themselves stand is told apart: until they have come, nobody knows that there is none.
 */
export type ActiveTrips = Loadable<TicketsAndTrips> & { tripsState: RemoteState };

/** Without taxis and ID tickets. */
export const activeTripsAtom = atom<Loadable<TicketsAndTrips>>({ state: 'hasValue', contents: NO_TICKETS_AND_TRIPS });
const remoteStateAtom = atom<RemoteState>('hasValue');

/** With taxis and ID tickets, which come by themselves: they are there also while, or when, nobody can tell the trips. */
export const activeTripsLoadableAtom = atom((get): ActiveTrips => {
  get(clockLeadAtom); // whoever shows them looks again which of them hold now
  const trips = get(activeTripsAtom);
  const contracts = get(activeContractsAtom);
  const taxiTrips = get(activeTaxiTripsAtom);
  if (contracts.length === 0 && taxiTrips.length === 0) return { ...trips, tripsState: trips.state };
  const contents = trips.state === 'hasValue' ? trips.contents : NO_TICKETS_AND_TRIPS;
  return { state: 'hasValue', contents: { ...contents, contracts, taxiTrips }, tripsState: trips.state };
});

/** The number of the newest load that succeeded. */
const succeededAtom = atom(0);

/** How many trips have been taken away here: lists that outlast an empty answer begin anew with each. */
const removalsAtom = atom(0);

/** A load that runs for longer is taken to hang: others no longer join it, and the traveller is told. It may still help. */
const JOINED_FOR = 10_000;

interface Load {
  userId: string;
  number: number;
  startedAt: number;
}

let traveller: string | null = null;
/** What the phone kept of them. */
let remembered: Promise<TicketsAndTrips> | undefined;
let newest: Load | undefined;
let count = 0;
/** The last load that began before a trip was taken away. */
let outdated = 0;

/** An answer may be shown unless it is another traveller's or older than what is shown. */
const isWanted = (load: Load) =>
  traveller === load.userId && load.number > Math.max(outdated, appStore.get(succeededAtom));

/** Only the newest load tells how things stand: those before it may still help when it fails. */
const settle = (load: Load, state: RemoteState) => newest === load && appStore.set(remoteStateAtom, state);

const hasContents = () => appStore.get(activeTripsAtom).state === 'hasValue';

/** Asks the backend what the traveller holds. What is shown stays until the answer is there, and when there is none. */
function load(isForced: boolean): void {
  if (!traveller) return;
  loadActiveContracts(isForced);
  loadActiveTaxiTrips(isForced);
  const isRunning = newest && appStore.get(remoteStateAtom) === 'loading' && Date.now() - newest.startedAt < JOINED_FOR;
  if (isRunning && !isForced) return;
  count += 1;
  newest = { userId: traveller, number: count, startedAt: Date.now() };
  appStore.set(remoteStateAtom, 'loading');
  if (!hasContents()) appStore.set(activeTripsAtom, { state: 'loading' });
  run(newest);
}

const fail = (load: Load, error: unknown) => {
  if (newest !== load) return;
  if (!hasContents()) appStore.set(activeTripsAtom, { state: 'hasError', contents: error });
  settle(load, 'hasError');
};

/** What was known before an answer: what is shown, or else what the phone remembers. */
async function getKnown(): Promise<TicketsAndTrips> {
  const shown = appStore.get(activeTripsAtom);
  if (shown.state === 'hasValue') return shown.contents;
  return (remembered && (await inTime(remembered))) ?? NO_TICKETS_AND_TRIPS;
}

async function addMissing(
  { unreadOrders, ...answer }: TicketsAndTrips,
  { userId, startedAt }: Load,
): Promise<TicketsAndTrips> {
  const known = await getKnown();
  const trips = findMissing(known.trips, answer.trips, startedAt, unreadOrders);
  const tickets = findMissing(known.tickets, answer.tickets, startedAt, unreadOrders);
  if ([...trips, ...tickets].some(({ orderId }) => !unreadOrders?.includes(orderId)))
    setTimeout(() => traveller === userId && load(true), SECOND_LOOK);
  return { ...answer, trips: [...trips, ...answer.trips], tickets: [...tickets, ...answer.tickets] };
}

async function run(load: Load): Promise<void> {
  const timer = setTimeout(() => fail(load, new Error('There is no answer yet')), JOINED_FOR);
  try {
    const answer = await fetchActiveTrips(load.userId);
    if (!isWanted(load)) return;
    const contents = await addMissing(answer, load);
    if (!isWanted(load)) return;
    keepStepfareMarks(contents.trips);
    appStore.set(activeTripsAtom, { state: 'hasValue', contents });
    appStore.set(succeededAtom, load.number);
    settle(load, 'hasValue');
    keepOnPhone(contents, load.userId);
    findStepfareTrips(contents.trips, load.userId);
  } catch (error) {
    if (remembered) await inTime(remembered); // in a tunnel, a request fails before the phone's copy is read
    fail(load, error);
  } finally {
    clearTimeout(timer);
  }
}

/** In the background: what fails here is made up for by the next load. */
function keepOnPhone({ trips, tickets }: TicketsAndTrips, userId: string): void {
  saveActiveTicketResponseInCache(tickets, userId).catch(() => {});
  storeAndFetchValidationDataForTrips(trips, userId, tickets).catch(() => {});
}

function keepStepfareMarks(trips: Trip[]): void {
  const shown = appStore.get(activeTripsAtom);
  const known = shown.state === 'hasValue' ? shown.contents.trips.filter(({ isStepfare }) => isStepfare) : [];
  for (const trip of trips) if (known.some(({ orderId }) => orderId === trip.orderId)) trip.isStepfare = true;
}

/** Neither a ticket nor its code waits to be told apart: the mark comes by itself. */
async function findStepfareTrips(trips: Trip[], userId: string): Promise<void> {
  const unmarked = new Set(trips.filter(({ isStepfare }) => !isStepfare));
  await markStepfareTrips(trips);
  const isNew = (trip: Trip) => trip.isStepfare === true && unmarked.has(trip);
  const shown = appStore.get(activeTripsAtom);
  if (traveller !== userId || shown.state !== 'hasValue' || !shown.contents.trips.some(isNew)) return;
  const marked = shown.contents.trips.map((trip) => (isNew(trip) ? { ...trip } : trip));
  appStore.set(activeTripsAtom, { state: 'hasValue', contents: { ...shown.contents, trips: marked } });
  saveActiveTripsToCache(marked, userId).catch(() => {});
}

/** Shows what the phone remembers of the traveller who has come, and forgets what it showed of the one before. */
async function changeTraveller(userId: string | null): Promise<void> {
  traveller = userId;
  newest = undefined;
  changeTravellerOfContracts(userId);
  changeTravellerOfTaxis(userId);
  if (!userId) {
    appStore.set(activeTripsAtom, { state: 'hasValue', contents: NO_TICKETS_AND_TRIPS });
    appStore.set(remoteStateAtom, 'hasValue');
    return;
  }
  appStore.set(activeTripsAtom, { state: 'loading' });
  remembered = getTicketsAndTripsFromLocalStorage(userId);
  load(true);
  const contents = await remembered;
  const isEmpty = contents.trips.length === 0 && contents.tickets.length === 0;
  if (traveller === userId && !isEmpty && !hasContents())
    appStore.set(activeTripsAtom, { state: 'hasValue', contents });
}

/** From now on the trips follow the signed-in traveller, and load again when the network returns. */
export function followActiveTrips(): () => void {
  const follow = () => {
    const userId = appStore.get(userIdAtom);
    if (userId !== traveller) changeTraveller(userId);
  };
  follow();
  const stopFollowingUser = appStore.sub(userIdAtom, follow);
  const stopFollowingNetwork = onReturnOfNetwork(() => load(true));
  return () => {
    stopFollowingUser();
    stopFollowingNetwork();
  };
}

/**
 * Takes away a trip that was cancelled, also from what the phone remembers: nobody may show its ticket, even when no load
 * succeeds. Answers that are under way may still hold it. Without an itinerary, all trips of the order go.
 */
export function removeActiveTrip(orderId: string, itineraryId: string | undefined): void {
  settleOrder(orderId); // to buy the same journey again is no mistake now
  takeAway(({ trips, ...others }) => ({
    ...others,
    trips: trips.filter(
      (trip) => trip.orderId !== orderId || (itineraryId !== undefined && trip.itinerary?.id !== itineraryId),
    ),
  }));
}

/** The same for a ticket of the older kind. */
export const removeActiveTicket = (ticketId: string): void =>
  takeAway(({ tickets, ...others }) => ({
    ...others,
    tickets: tickets.filter((ticket) => ticket.ticketId !== ticketId),
  }));

function takeAway(leaveOut: (contents: TicketsAndTrips) => TicketsAndTrips): void {
  const shown = appStore.get(activeTripsAtom);
  if (shown.state === 'hasValue' && traveller) {
    newest = undefined;
    outdated = count;
    appStore.set(activeTripsAtom, { state: 'hasValue', contents: leaveOut(shown.contents) });
    appStore.set(remoteStateAtom, 'hasValue');
    appStore.set(removalsAtom, (count) => count + 1);
  } else load(true);
  emptyTripsDatabase().then(keepWhatIsShown);
}

/** The phone may remember the trip for somebody who has signed out since, so it forgets everything first. */
function keepWhatIsShown(): void {
  const shown = appStore.get(activeTripsAtom);
  if (shown.state !== 'hasValue' || !traveller) return;
  saveActiveTripsToCache(shown.contents.trips, traveller).catch(() => {});
  saveActiveTicketResponseInCache(shown.contents.tickets, traveller).catch(() => {});
}

export const reloadActiveTrips = () => void load(false);
/** For callers who know that the trips have changed: an answer that is under way may be too old. */
export const forceReloadActiveTrips = () => void load(true);

export const useActiveTrips = (): ActiveTrips => useAtomValue(activeTripsLoadableAtom, { store: appStore });
export const useActiveTripsRemoteState = (): RemoteState => useAtomValue(remoteStateAtom, { store: appStore });
export const useTripRemovals = (): number => useAtomValue(removalsAtom, { store: appStore });
export const useReloadActiveTripsRemotely = () => reloadActiveTrips;
export const useForceReloadActiveTripsRemotely = () => forceReloadActiveTrips;

/** Turns true when a load that began after the flag was raised has succeeded. */
export function useReloadActiveTripsSuccess(isWaiting: boolean): boolean {
  const succeeded = useAtomValue(succeededAtom, { store: appStore });
  const [awaited, setAwaited] = useState(Number.POSITIVE_INFINITY);
  useEffect(() => {
    if (isWaiting) load(true);
    setAwaited(isWaiting ? count : Number.POSITIVE_INFINITY);
  }, [isWaiting]);
  return isWaiting && succeeded >= awaited;
}

/** What is known first of what that traveller holds: nothing when it can't be had. */
export function getActiveTrips(userId: string): Promise<TicketsAndTrips> {
  return new Promise((resolve) => {
    const look = () => {
      const shown = appStore.get(activeTripsAtom);
      if (traveller !== userId || shown.state === 'loading') return;
      stopFollowing();
      resolve(shown.state === 'hasValue' ? shown.contents : NO_TICKETS_AND_TRIPS);
    };
    const stopFollowing = appStore.sub(activeTripsAtom, look);
    look();
  });
}
