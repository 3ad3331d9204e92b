import { type Atom, atom, useAtomValue } from 'jotai';
import { selectAtom } from 'jotai/utils';
import { clockLeadAtom } from '../../../core/http/serverClock';
import { onReturnOfNetwork } from '../../../core/lifecycle/networkState';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import type { Loadable } from '../../../core/state/useLoadable';
import { settleOrder } from '../../orders/keptOrders';
import { NO_TICKETS_AND_TRIPS, type TicketsAndTrips } from '../ticketListItem';
import type { Trip } from '../trip';
import { activeContracts } from './activeContracts';
import { activeTaxiTrips } from './activeTaxiTrips';
import { activeTripsAndTickets } from './activeTripsAndTickets';
import type { RemoteState } from './questions';

/** Without taxis and ID tickets. */
export const activeTripsAtom = activeTripsAndTickets.loadableAtom;

/** What is no news has nothing drawn again. */
const toList = <One>(loadableAtom: Atom<Loadable<One[]>>) =>
  selectAtom(
    loadableAtom,
    (loadable) => (loadable.state === 'hasValue' ? loadable.contents : []),
    (one, other) => JSON.stringify(one) === JSON.stringify(other),
  );
const contractsAtom = toList(activeContracts.loadableAtom);
const taxiTripsAtom = toList(activeTaxiTrips.loadableAtom);

/**
 * Where the trips and older tickets themselves stand is told apart: until they have come, nobody knows that there is none.
 */
export type ActiveTrips = Loadable<TicketsAndTrips> & { tripsState: RemoteState };

/** With taxis and ID tickets, which come by themselves: they are there also while, or when, nobody can tell the trips. */
export const activeTripsLoadableAtom = atom((get): ActiveTrips => {
  get(clockLeadAtom); // whoever shows them looks again which of them hold now
  const trips = get(activeTripsAtom);
  const contracts = get(contractsAtom);
  const taxiTrips = get(taxiTripsAtom);
  if (contracts.length === 0 && taxiTrips.length === 0) return { ...trips, tripsState: trips.state };
  const contents = trips.state === 'hasValue' ? trips.contents : NO_TICKETS_AND_TRIPS;
  return { state: 'hasValue', contents: { ...contents, contracts, taxiTrips }, tripsState: trips.state };
});

/** The phone reads what it remembers in this order, and most travellers wait for their trips. */
const kinds = [activeTripsAndTickets, activeContracts, activeTaxiTrips];

/** From now on all is the signed-in traveller's, and loads again when the network returns. */
export function followActiveTrips(): () => void {
  const follow = () => {
    for (const { changeTraveller } of kinds) changeTraveller(appStore.get(userIdAtom));
  };
  follow();
  const stopFollowingUser = appStore.sub(userIdAtom, follow);
  const stopFollowingNetwork = onReturnOfNetwork(forceReloadActiveTrips);
  return () => {
    stopFollowingUser();
    stopFollowingNetwork();
  };
}

export function reloadActiveTrips(): void {
  for (const { load } of kinds) load(false);
}

/** For callers who know that the trips have changed: an answer that is under way may be too old. */
export function forceReloadActiveTrips(): void {
  for (const { load } of kinds) load(true);
}

/** How many trips have been taken away here: lists that outlast an empty answer begin anew with each. */
const removalsAtom = atom(0);

/**
 * Takes away a trip that was cancelled, also from what the phone remembers: nobody may show its ticket, even when no load
 * succeeds. Without an itinerary, all trips of the order go.
 */
export function removeActiveTrip(orderId: string, itineraryId: string | undefined): void {
  settleOrder(orderId); // to buy the same journey again is no mistake now
  const isCancelled = (trip: Trip) =>
    trip.orderId === orderId && (itineraryId === undefined || trip.itinerary?.id === itineraryId);
  takeAway(({ trips, ...others }) => ({ ...others, trips: trips.filter((trip) => !isCancelled(trip)) }));
}

/** The same for a ticket of the older kind. */
export const removeActiveTicket = (cancelledId: string): void =>
  takeAway(({ tickets, ...others }) => ({
    ...others,
    tickets: tickets.filter(({ ticketId }) => ticketId !== cancelledId),
  }));

function takeAway(leaveOut: (contents: TicketsAndTrips) => TicketsAndTrips): void {
  activeTripsAndTickets.takeAway(leaveOut);
  appStore.set(removalsAtom, (count) => count + 1);
}

export const useActiveTrips = (): ActiveTrips => useAtomValue(activeTripsLoadableAtom, { store: appStore });
export const useActiveTripsRemoteState = (): RemoteState =>
  useAtomValue(activeTripsAndTickets.remoteStateAtom, { store: appStore });
export const useTripRemovals = (): number => useAtomValue(removalsAtom, { store: appStore });
export const useReloadActiveTripsRemotely = () => reloadActiveTrips;
export const useForceReloadActiveTripsRemotely = () => forceReloadActiveTrips;

/** What is known first of what that traveller holds: nothing when it can't be had. */
export function getActiveTrips(userId: string): Promise<TicketsAndTrips> {
  return new Promise((resolve) => {
    const look = () => {
      const shown = appStore.get(activeTripsAtom);
      if (appStore.get(userIdAtom) !== userId || shown.state === 'loading') return;
      stopFollowing();
      resolve(shown.state === 'hasValue' ? shown.contents : NO_TICKETS_AND_TRIPS);
    };
    const stopFollowing = appStore.sub(activeTripsAtom, look);
    look();
  });
}
