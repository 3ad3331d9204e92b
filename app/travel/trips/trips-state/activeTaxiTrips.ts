import moment from 'moment-timezone';
import { fetchTaxiActiveTrips } from '../../taxi/taxiApi';
import type { TaxiTrip } from '../../taxi/taxiTrip';
import { addMissing } from './addMissing';
import { createHoldings } from './holdings';

const byPickupTime = (one: TaxiTrip, other: TaxiTrip) =>
  moment(one.requestedPickupTime).valueOf() - moment(other.requestedPickupTime).valueOf();

/** By traveller, for the run of the app. */
const remembered = new Map<string, TaxiTrip[]>();

/** The rides that the signed-in traveller has ordered. They have a service of their own, for which no ticket waits. */
export const activeTaxiTrips = createHoldings({
  none: [] as TaxiTrip[],
  ask: fetchTaxiActiveTrips,
  complete: ({ trips }, known, question) => addMissing(trips, known, question).toSorted(byPickupTime),
  keep: (trips, userId) => void remembered.set(userId, trips),
  remember: async (userId) => remembered.get(userId),
  leaveOut(getRest) {
    for (const [userId, trips] of remembered) remembered.set(userId, getRest(trips));
  },
});

/** For one that was cancelled here: it needs no second look. */
export const removeActiveTaxiTrip = (cancelledId: string) =>
  activeTaxiTrips.takeAway((trips) => trips.filter(({ tripId }) => tripId !== cancelledId));
