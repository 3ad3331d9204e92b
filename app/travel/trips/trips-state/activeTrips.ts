import { type Atom, atom, useAtomValue } from 'jotai';
import { selectAtom } from 'jotai/utils';
import { clockLeadAtom } from '../../../core/http/serverClock';
import { onReturnOfNetwork } from '../../../core/lifecycle/networkState';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import type { Loadable } from '../../../core/state/useLoadable';
import { markOrderDone } from '../../orders/keptOrders';
import { NO_TICKETS_AND_TRIPS, type TicketsAndTrips } from '../ticketListItem';
import type { Trip } from '../trip';
import { activeContracts } from './activeContracts';
import { activeTaxiTrips } from './activeTaxiTrips';
import { activeTripsAndTickets } from './activeTripsAndTickets';
import type { RemoteState } from './createRepeatableRequest';

/** Without taxis and ID tickets. */
export const activeTripsAtom = activeTripsAndTickets.loadableAtom;

/** Only notifies subscribers when the content has changed. */
const toList = <One>(loadableAtom: Atom<Loadable<One[]>>) =>
  selectAtom(
    loadableAtom,
    (loadable) => (loadable.state === 'hasValue' ? loadable.contents : []),
    (one, other) => JSON.stringify(one) === JSON.stringify(other),
  );
const contractsAtom = toList(activeContracts.loadableAtom);
const taxiTripsAtom = toList(activeTaxiTrips.loadableAtom);

/**
 * `tripsState` is the state of trips and older tickets alone: until they are loaded, an empty list doesn't mean that
 * there are none.
 */
export type ActiveTrips = Loadable<TicketsAndTrips> & { tripsState: RemoteState };

/**
 * All active tickets, including taxis and ID tickets. Those are shown even if the trips are still loading or have
 * failed.
 */
export const activeTripsLoadableAtom = atom((get): ActiveTrips => {
  get(clockLeadAtom); // re-evaluates which tickets are valid when the clock is corrected
  const trips = get(activeTripsAtom);
  const contracts = get(contractsAtom);
  const taxiTrips = get(taxiTripsAtom);
  if (contracts.length === 0 && taxiTrips.length === 0) return { ...trips, tripsState: trips.state };
  const contents = trips.state === 'hasValue' ? trips.contents : NO_TICKETS_AND_TRIPS;
  return { state: 'hasValue', contents: { ...contents, contracts, taxiTrips }, tripsState: trips.state };
});

/** The stored data is read in this order. Trips come first, since most travellers wait for them. */
const kinds = [activeTripsAndTickets, activeContracts, activeTaxiTrips];

/** Follows the signed-in traveller, and reloads when the network returns. */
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

/** For callers who know that the trips have changed: the answer to a running request may be outdated. */
export function forceReloadActiveTrips(): void {
  for (const { load } of kinds) load(true);
}

/** Counts removed trips. Lists that otherwise keep their items after an empty answer reset with each removal. */
const removalsAtom = atom(0);

/**
 * Removes a cancelled trip, also from the phone's storage, so that its ticket can't be shown even if no reload
 * succeeds. Without `itineraryId` all trips of the order are removed.
 */
export function removeActiveTrip(orderId: string, itineraryId: string | undefined): void {
  markOrderDone(orderId); // or the app would warn about buying the same journey twice
  const isCancelled = (trip: Trip) =>
    trip.orderId === orderId && (itineraryId === undefined || trip.itinerary?.id === itineraryId);
  takeAway(({ trips, ...others }) => ({ ...others, trips: trips.filter((trip) => !isCancelled(trip)) }));
}

/** The same for an older ticket. */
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

/** The first known trips of the given traveller, stored or loaded; empty if loading fails. */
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
