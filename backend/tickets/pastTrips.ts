import { type Call, ownUserId, type Routes } from '../router.ts';
import { findOlderTickets } from './olderTickets.ts';
import { type BoughtTrip, getTrips, isHeldBy, isTripOver, withLiveTimes } from './trips.ts';

/** Trips and older tickets together. */
const PAGE_SIZE = 20;
/** Milliseconds for which a ticket can be renewed after its end. */
const RENEWABLE_FOR = 30 * 86_400_000;

const isSeasonTicket = ({ seasonAndZoneTicketInformation: product }: BoughtTrip) =>
  (product as { type?: string } | undefined)?.type?.startsWith('SEASON') ?? false;

/** The user's own trips that match, latest first. */
function findTrips(call: Call, isWanted: (trip: BoughtTrip) => boolean) {
  const userId = ownUserId(call);
  return getTrips(call.world)
    .filter((trip) => isHeldBy(userId, trip) && isWanted(trip))
    .sort((one, other) => Date.parse(other.latestValidTo) - Date.parse(one.latestValidTo));
}

const findOwnOlderTickets = (call: Call, list: 'completed' | 'cancelled') =>
  findOlderTickets(call.world, ownUserId(call), list, call.request.headers.terminalinstallationid);

export const pastTripRoutes: Routes = {
  'GET /user/users/:userId/trips/completed': (call) => {
    const page = Number(call.url.searchParams.get('cursor') ?? 0);
    const start = page * PAGE_SIZE;
    const all = findOwnOlderTickets(call, 'completed');
    const tickets = all.slice(start, start + PAGE_SIZE);
    const firstTrip = Math.max(start - all.length, 0);
    const trips = findTrips(call, (trip) => !trip.isCancelled && isTripOver(trip, call.world))
      .slice(firstTrip, firstTrip + PAGE_SIZE - tickets.length)
      .map((trip) => withLiveTimes(trip, call.world));
    return { json: { tickets, trips, nextCursor: page + 1 } };
  },

  /** Season tickets that have ended recently and can still be renewed. */
  'GET /user/users/:userId/trips/completed/renewable': (call) => {
    const earliest = call.world.now().getTime() - RENEWABLE_FOR;
    const isRenewable = (trip: BoughtTrip) =>
      isSeasonTicket(trip) &&
      !trip.isCancelled &&
      isTripOver(trip, call.world) &&
      Date.parse(trip.latestValidTo) > earliest;
    return { json: { tickets: [], trips: findTrips(call, isRenewable) } };
  },

  'GET /user/users/:userId/trips/cancelled': (call) => ({
    json: {
      tickets: findOwnOlderTickets(call, 'cancelled'),
      trips: findTrips(call, (trip) => trip.isCancelled === true),
    },
  }),

  /** Trips that the user has bought and others have received. */
  'GET /user/users/:userId/trips/transferred': (call) => {
    const userId = ownUserId(call);
    const trips = getTrips(call.world).filter((trip) => trip.buyerUserId === userId && !isHeldBy(userId, trip));
    return { json: trips.map(toTransferredTrip) };
  },
};

function toTransferredTrip({ orderId, externalReferences, itinerary, validations, ...trip }: BoughtTrip) {
  const passengers = validations.map(({ passengerDescription }) => passengerDescription);
  const { zones = [] } = (trip.seasonAndZoneTicketInformation ?? {}) as { zones?: string[] };
  return {
    orderId,
    enturOrderId: externalReferences?.find(({ source }) => source === 'ENTUR')?.id ?? '',
    operator: validations[0]?.operator?.displayName ?? '',
    zones: itinerary ? `${itinerary.from?.displayName}–${itinerary.to?.displayName}` : zones.join(', '),
    passengerDescription: [...new Set(passengers)].join(', '),
  };
}
