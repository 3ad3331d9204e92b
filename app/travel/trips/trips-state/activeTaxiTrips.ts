import moment from 'moment-timezone';
import { fetchTaxiActiveTrips } from '../../taxi/taxiApi';
import type { TaxiTrip } from '../../taxi/taxiTrip';
import { createTicketStore } from './createTicketStore';
import { keepMissingTickets } from './keepMissingTickets';

const byPickupTime = (one: TaxiTrip, other: TaxiTrip) =>
  moment(one.requestedPickupTime).valueOf() - moment(other.requestedPickupTime).valueOf();

/** By traveller, until the app closes. */
const remembered = new Map<string, TaxiTrip[]>();

/** The signed-in traveller's taxi rides. They are loaded apart from the tickets, which don't wait for them. */
export const activeTaxiTrips = createTicketStore({
  none: [] as TaxiTrip[],
  ask: fetchTaxiActiveTrips,
  complete: ({ trips }, known, request) => keepMissingTickets(trips, known, request).toSorted(byPickupTime),
  keep: (trips, userId) => void remembered.set(userId, trips),
  remember: async (userId) => remembered.get(userId),
  leaveOut(getRest) {
    for (const [userId, trips] of remembered) remembered.set(userId, getRest(trips));
  },
});

/** Removes a ride that was cancelled in the app, without another load. */
export const removeActiveTaxiTrip = (cancelledId: string) =>
  activeTaxiTrips.takeAway((trips) => trips.filter(({ tripId }) => tripId !== cancelledId));
