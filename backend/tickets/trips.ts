import { HttpError, ownUserId, type Routes } from '../router.ts';
import type { World } from '../world.ts';
import { addLiveTimes, type BoughtItinerary } from './addLiveTimes.ts';
import { findOlderTickets, getOlderValidations } from './olderTickets.ts';
import { drawPictureOfTheDay } from './pictureOfTheDay.ts';

interface Validation {
  ticketId: string;
  productName?: string;
  validFrom: string;
  validTo: string;
  validationFetchInfo: { token: string; operatingTimeOffsetInMinutes: number };
  belongsTo: { belongsOn: string };
  passengerDescription?: string;
  operator?: { displayName: string };
  /** Some operators' tickets have no picture. */
  hasPicture?: boolean;
}

/** A bought trip in the format of the app. Fields that aren't listed are sent unchanged. */
export interface BoughtTrip {
  orderId: string;
  buyerUserId: string;
  earliestValidFrom: string;
  latestValidTo: string;
  /** Missing for season and zone tickets. */
  itinerary?: BoughtItinerary;
  /** The trip is hidden until this time. */
  readyFrom?: string;
  validations: Validation[];
  externalReferences?: { id: string; source?: string }[];
  isCancelled?: boolean;
  /** Whether it is fully refundable, whatever the names of its tickets say. */
  isRefundable?: boolean;
  totalPrice?: { value: number; currency: string };
  /** The traveller who received the trip from the buyer. */
  receiverUserId?: string;
  /** The phone that holds the tickets: the first one that requested them. */
  installationId?: string;
  [more: string]: unknown;
}

const tripsOf = new WeakMap<World, BoughtTrip[]>();

/** The trips of all users. */
export function getTrips(world: World): BoughtTrip[] {
  const trips = tripsOf.get(world) ?? [];
  tripsOf.set(world, trips);
  return trips;
}

/** Whether the user holds the trip: its receiver, or the buyer if it wasn't sent to anybody. */
export const isHeldBy = (userId: string, { buyerUserId, receiverUserId }: BoughtTrip): boolean =>
  (receiverUserId ?? buyerUserId) === userId;

/** The trip with current times. */
export const withLiveTimes = (trip: BoughtTrip, world: World): BoughtTrip =>
  trip.itinerary ? { ...trip, itinerary: addLiveTimes(trip.itinerary, world) } : trip;

/** Milliseconds by which the last train is late. If it is cancelled, the time until the next one. */
function getDelay(itinerary: BoughtItinerary, world: World): number {
  const last = addLiveTimes(itinerary, world).legs.at(-1);
  if (last?.cancellationStatus === 'FULLY_CANCELLED') return 4 * 3_600_000;
  return last?.arrivalRealTime ? Date.parse(last.arrivalRealTime) - Date.parse(last.arrivalScheduled) : 0;
}

/** Tickets stay active for two hours after their end or the arrival of a late train. */
export const isTripOver = ({ latestValidTo, itinerary }: BoughtTrip, world: World): boolean =>
  Date.parse(latestValidTo) + (itinerary ? getDelay(itinerary, world) : 0) <= world.now().getTime() - 2 * 3_600_000;

const DAY = 86_400_000;
/** The operating day has the date on which it began. */
const operatingDay = (time: number, offsetInMinutes: number) =>
  new Intl.DateTimeFormat('sv', { timeZone: 'Europe/Oslo' }).format(time - offsetInMinutes * 60_000);

/** Like real codes, this contains bytes that aren't valid text. */
export const getBinaryCode = (ticketId: string, date: string): Buffer =>
  Buffer.from([0xff, 0xc3, 0xa5, 0x80, ...Buffer.from(`${ticketId}|${date}`)]);

/** A record for each operating day that the ticket touches. */
function getValidationData({
  ticketId,
  validFrom,
  validTo,
  validationFetchInfo,
  hasPicture = true,
}: Omit<Validation, 'belongsTo'>) {
  const { operatingTimeOffsetInMinutes: offset } = validationFetchInfo;
  const last = operatingDay(Date.parse(validTo), offset);
  const records = [];
  for (let time = Date.parse(validFrom); operatingDay(time, offset) <= last; time += DAY) {
    const validationDataValidDate = operatingDay(time, offset);
    records.push({
      ticketId,
      validationDataValidDate,
      ...(hasPicture && { validationImage: drawPictureOfTheDay(validationDataValidDate) }),
      validationImageColor: '#FBE675',
      validationImageSpeed: 1000,
      qrCode: hasPicture
        ? `TAVO|${ticketId}|${validationDataValidDate}`
        : getBinaryCode(ticketId, validationDataValidDate).toString('base64'),
    });
  }
  return records;
}

/** Marks the tickets as being on another phone if they are. */
function tellPhone(trip: BoughtTrip, installationId: unknown): BoughtTrip {
  trip.installationId ??= String(installationId);
  if (trip.installationId === installationId) return trip;
  const validations = trip.validations.map((one) => ({ ...one, belongsTo: { belongsOn: 'OTHER_DEVICE' } }));
  return { ...trip, validations };
}

export const tripRoutes: Routes = {
  'GET /user/users/:userId/trips': (call) => {
    const userId = ownUserId(call);
    const now = call.world.now().getTime();
    const trips = getTrips(call.world).filter(
      (trip) =>
        isHeldBy(userId, trip) &&
        !trip.isCancelled &&
        !isTripOver(trip, call.world) &&
        !(trip.readyFrom && Date.parse(trip.readyFrom) > now),
    );
    const { terminalinstallationid } = call.request.headers;
    const told = trips.map((trip) => withLiveTimes(tellPhone(trip, terminalinstallationid), call.world));
    const tickets = findOlderTickets(call.world, userId, 'active', terminalinstallationid);
    return { json: { tickets, trips: told } };
  },

  'GET /user/users/:userId/trips/:orderId': (call) => {
    const userId = ownUserId(call);
    const itineraryId = call.url.searchParams.get('itineraryId');
    const trip = getTrips(call.world).find(
      (one) =>
        isHeldBy(userId, one) &&
        one.orderId === call.params.orderId &&
        (!one.itinerary || one.itinerary.id === itineraryId),
    );
    if (!trip) throw new HttpError(404, 'There is no such trip');
    const isLive = call.url.searchParams.get('includeRealTime') === 'true';
    return { json: isLive ? withLiveTimes(trip, call.world) : trip };
  },

  'GET /user/voice-of-norway': ({ request }) => ({
    json: { link: `http://${request.headers.host}/store/voice-of-norway` },
  }),

  'POST /user/validationdata': ({ world, body }) => {
    const validations = getTrips(world).flatMap((trip) => (trip.isCancelled ? [] : trip.validations));
    const asked = [...validations, ...getOlderValidations(world)].filter(({ validationFetchInfo }) =>
      body.tokens?.includes(validationFetchInfo.token),
    );
    return { json: asked.flatMap(getValidationData) };
  },
};
