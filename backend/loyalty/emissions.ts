import { HttpError, ownUserId, type Routes } from '../router.ts';
import { getTrips, isHeldBy, isTripOver } from '../tickets/trips.ts';
import { getFoundItineraries } from '../travel/foundItineraries.ts';
import { getDistance, type Position } from '../travel/stops.ts';

/** Grams of CO2 equivalents for a traveller and a kilometre. */
const GRAMS = { TRAIN: 8, BUS: 27, CAR: 128 };

interface Travelled {
  from?: { location?: Position };
  to?: { location?: Position };
  legs: { mode?: string; from?: unknown; to?: unknown }[];
}

const round = (kilograms: number) => Math.round(kilograms * 100) / 100;

/** The emissions of a journey, and of the same trip by car. Walks count as zero. */
function measure({ from, to, legs }: Travelled) {
  const kilometres = from?.location && to?.location ? getDistance(from.location, to.location) / 1000 : 0;
  const mode = legs.some((leg) => leg.mode === 'BUS') ? ('BUS' as const) : ('TRAIN' as const);
  return { mode, own: round((kilometres * GRAMS[mode]) / 1000), car: round((kilometres * GRAMS.CAR) / 1000) };
}

export const emissionRoutes: Routes = {
  /** For a journey from a recent search, or with shortLived=false for a bought one. */
  'GET /loyalty/api/co2e/itineraries/:itineraryId': ({ world, params, url }) => {
    const id = params.itineraryId ?? '';
    const itinerary =
      url.searchParams.get('shortLived') === 'true'
        ? getFoundItineraries(world).get(id)?.itinerary
        : getTrips(world).find((trip) => trip.itinerary?.id === id)?.itinerary;
    if (!itinerary) throw new HttpError(404, 'There is no such journey');
    return { json: measure(itinerary as Travelled) };
  },

  /** What a member has saved, compared with a car. */
  'GET /loyalty/api/co2e/users/:userId': (call) => {
    const userId = ownUserId(call);
    const past = getTrips(call.world).filter(
      (trip) => trip.itinerary && !trip.isCancelled && isHeldBy(userId, trip) && isTripOver(trip, call.world),
    );
    const measured = past.map(({ itinerary }) => measure(itinerary as unknown as Travelled));
    return {
      json: {
        numberOfTrips: past.length,
        own: round(measured.reduce((sum, { own }) => sum + own, 0)),
        car: round(measured.reduce((sum, { car }) => sum + car, 0)),
      },
    };
  },
};
