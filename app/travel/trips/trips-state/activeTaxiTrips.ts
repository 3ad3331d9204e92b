import { atom } from 'jotai';
import moment from 'moment-timezone';
import { createNewest } from '../../../core/lifecycle/newest';
import { appStore } from '../../../core/state/appStore';
import type { TaxiTrip } from '../../taxi/taxiTrip';
import { getActiveTaxiTrips } from '../../taxi/taxiTripLists';

const NONE: TaxiTrip[] = [];

/** The rides that the signed-in traveller has ordered. They have a service of their own, for which no ticket waits. */
export const activeTaxiTripsAtom = atom(NONE);

const byPickupTime = (one: TaxiTrip, other: TaxiTrip) =>
  moment(one.requestedPickupTime).valueOf() - moment(other.requestedPickupTime).valueOf();

let traveller: string | null = null;
const newest = createNewest();
let isRunning = false;

/** What is shown stays until there is an answer, and when there is none. */
export async function loadActiveTaxiTrips(isForced: boolean): Promise<void> {
  const userId = traveller;
  if (!userId || (isRunning && !isForced)) return;
  const isNewest = newest.begin();
  isRunning = true;
  const show = (found: TaxiTrip[]) => {
    if (!isNewest()) return;
    isRunning = false;
    const trips = found.toSorted(byPickupTime);
    // An answer that says nothing new has nothing drawn again.
    if (JSON.stringify(trips) !== JSON.stringify(appStore.get(activeTaxiTripsAtom)))
      appStore.set(activeTaxiTripsAtom, trips);
  };
  show(await getActiveTaxiTrips(userId, show));
}

export function changeTravellerOfTaxis(userId: string | null): void {
  traveller = userId;
  newest.end();
  isRunning = false;
  appStore.set(activeTaxiTripsAtom, NONE);
}
