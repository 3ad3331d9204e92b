import { HttpError, ownUserId, type Routes } from '../router.ts';
import type { World } from '../world.ts';
import { addLiveTimes, type BoughtItinerary } from './addLiveTimes.ts';
import { drawPictureOfTheDay } from './pictureOfTheDay.ts';

interface Validation {
  ticketId: string;
  validFrom: string;
  validTo: string;
  validationFetchInfo: { token: string; operatingTimeOffsetInMinutes: number };
}

/** A bought trip as the app reads it; what isn't named here is sent as it stands. */
export interface BoughtTrip {
  orderId: string;
  buyerUserId: string;
  earliestValidFrom: string;
  latestValidTo: string;
  /** Season and zone tickets have none. */
  itinerary?: BoughtItinerary;
  /** Until then nobody gets to see it. */
  readyFrom?: string;
  validations: Validation[];
  [more: string]: unknown;
}

const tripsOf = new WeakMap<World, BoughtTrip[]>();

/** All trips that anybody has bought. */
export function getTrips(world: World): BoughtTrip[] {
  const trips = tripsOf.get(world) ?? [];
  tripsOf.set(world, trips);
  return trips;
}

const DAY = 86_400_000;
/** An operating day is named after the date on which it began. */
const operatingDay = (time: number, offsetInMinutes: number) =>
  new Intl.DateTimeFormat('sv', { timeZone: 'Europe/Oslo' }).format(time - offsetInMinutes * 60_000);

/** A record for each operating day that the ticket touches. */
function getValidationData({ ticketId, validFrom, validTo, validationFetchInfo }: Validation) {
  const { operatingTimeOffsetInMinutes: offset } = validationFetchInfo;
  const last = operatingDay(Date.parse(validTo), offset);
  const records = [];
  for (let time = Date.parse(validFrom); operatingDay(time, offset) <= last; time += DAY) {
    const validationDataValidDate = operatingDay(time, offset);
    records.push({
      ticketId,
      validationDataValidDate,
      validationImage: drawPictureOfTheDay(validationDataValidDate),
      validationImageColor: '#FBE675',
      validationImageSpeed: 1000,
      qrCode: `TAVO|${ticketId}|${validationDataValidDate}`,
    });
  }
  return records;
}

export const tripRoutes: Routes = {
  'GET /user/users/:userId/trips': (call) => {
    const userId = ownUserId(call);
    const now = call.world.now().getTime();
    const trips = getTrips(call.world).filter(
      ({ buyerUserId, latestValidTo, readyFrom }) =>
        buyerUserId === userId &&
        Date.parse(latestValidTo) > now - 2 * 3_600_000 &&
        !(readyFrom && Date.parse(readyFrom) > now),
    );
    return { json: { tickets: [], trips } };
  },

  'GET /user/users/:userId/trips/:orderId': (call) => {
    const userId = ownUserId(call);
    const trip = getTrips(call.world).find(
      ({ buyerUserId, orderId }) => buyerUserId === userId && orderId === call.params.orderId,
    );
    if (!trip) throw new HttpError(404, 'There is no such trip');
    const isLive = call.url.searchParams.get('includeRealTime') === 'true';
    if (!isLive || !trip.itinerary) return { json: trip };
    return { json: { ...trip, itinerary: addLiveTimes(trip.itinerary, call.world) } };
  },

  'GET /user/voice-of-norway': ({ request }) => ({
    json: { link: `http://${request.headers.host}/store/voice-of-norway` },
  }),

  'POST /user/validationdata': ({ world, body }) => {
    const validations = getTrips(world).flatMap((trip) => trip.validations);
    const asked = validations.filter(({ validationFetchInfo }) => body.tokens?.includes(validationFetchInfo.token));
    return { json: asked.flatMap(getValidationData) };
  },
};
