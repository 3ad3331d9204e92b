import { atom } from 'jotai';
import moment from 'moment-timezone';
import { createNewest } from '../../../core/lifecycle/newest';
import { appStore } from '../../../core/state/appStore';
import type { TaxiTrip } from '../../taxi/taxiTrip';
import { getActiveTaxiTrips } from '../../taxi/taxiTripLists';
import { isTaxiTripExpiredState } from '../../taxi/taxiTripState';
import { SECOND_LOOK } from './heldTickets';

const NONE: TaxiTrip[] = [];

/** The rides that the signed-in traveller has ordered. They have a service of their own, for which no ticket waits. */
export const activeTaxiTripsAtom = atom(NONE);

const byPickupTime = (one: TaxiTrip, other: TaxiTrip) =>
  moment(one.requestedPickupTime).valueOf() - moment(other.requestedPickupTime).valueOf();

let traveller: string | null = null;
const newest = createNewest();
let isRunning = false;
/** The last answer. Without a new one the same comes again. */
let told: TaxiTrip[] | undefined;
/** When an answer first lacked a ride, by its id. */
let missingSince = new Map<string, number>();

/** No answer alone takes a ride away, as with tickets: with its card would go whoever asks for the next answer. */
function findMissingRides(found: TaxiTrip[], askedAt: number): TaxiTrip[] {
  const missing = appStore
    .get(activeTaxiTripsAtom)
    .filter((trip) => !isTaxiTripExpiredState(trip) && !found.some(({ tripId }) => tripId === trip.tripId));
  missingSince = new Map(missing.map(({ tripId }) => [tripId, missingSince.get(tripId) ?? Date.now()]));
  return missing.filter(({ tripId }) => askedAt < (missingSince.get(tripId) ?? 0) + SECOND_LOOK);
}

/** What is shown stays until there is an answer, and when there is none. */
export async function loadActiveTaxiTrips(isForced: boolean): Promise<void> {
  const userId = traveller;
  if (!userId || (isRunning && !isForced)) return;
  const isNewest = newest.begin();
  isRunning = true;
  const askedAt = Date.now();
  const show = (found: TaxiTrip[]) => {
    if (!isNewest()) return;
    isRunning = false;
    if (found === told) return;
    told = found;
    const missing = findMissingRides(found, askedAt);
    if (missing.length > 0) setTimeout(() => traveller === userId && loadActiveTaxiTrips(true), SECOND_LOOK);
    const trips = [...missing, ...found].toSorted(byPickupTime);
    // An answer that says nothing new has nothing drawn again.
    if (JSON.stringify(trips) !== JSON.stringify(appStore.get(activeTaxiTripsAtom)))
      appStore.set(activeTaxiTripsAtom, trips);
  };
  show(await getActiveTaxiTrips(userId, show));
}

/** For one that was cancelled here: it needs no second look. */
export const removeActiveTaxiTrip = (cancelledId: string): void =>
  appStore.set(activeTaxiTripsAtom, (trips) => trips.filter(({ tripId }) => tripId !== cancelledId));

export function changeTravellerOfTaxis(userId: string | null): void {
  traveller = userId;
  newest.end();
  isRunning = false;
  told = undefined;
  appStore.set(activeTaxiTripsAtom, NONE);
}
