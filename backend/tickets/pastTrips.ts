import { type Call, ownUserId, type Routes } from '../router.ts';
import { type BoughtTrip, getTrips, isOver } from './trips.ts';

const PAGE_SIZE = 20;

/** The caller's own trips of a kind, the latest first. */
function findTrips(call: Call, isWanted: (trip: BoughtTrip) => boolean) {
  const userId = ownUserId(call);
  return getTrips(call.world)
    .filter((trip) => trip.buyerUserId === userId && isWanted(trip))
    .sort((one, other) => Date.parse(other.latestValidTo) - Date.parse(one.latestValidTo));
}

export const pastTripRoutes: Routes = {
  'GET /user/users/:userId/trips/completed': (call) => {
    const page = Number(call.url.searchParams.get('cursor') ?? 0);
    const trips = findTrips(call, (trip) => !trip.isCancelled && isOver(trip, call.world));
    return {
      json: { tickets: [], trips: trips.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE), nextCursor: page + 1 },
    };
  },

  'GET /user/users/:userId/trips/cancelled': (call) => ({
    json: { tickets: [], trips: findTrips(call, (trip) => trip.isCancelled === true) },
  }),

  /** Nobody can send tickets to others yet. */
  'GET /user/users/:userId/trips/transferred': (call) => {
    ownUserId(call);
    return { json: [] };
  },
};
