import { randomInt, randomUUID } from 'node:crypto';
import { getContracts } from '../id-tickets/contracts.ts';
import { type Call, HttpError, ownUserId, type Routes } from '../router.ts';
import { getFlexTickets } from './flexTickets.ts';
import { getHoldings } from './olderTickets.ts';
import { type BoughtTrip, getTrips, isHeldBy } from './trips.ts';

/** Codes can be typed without their hyphens. */
const toPlainCode = (code: unknown) => String(code).replaceAll('-', '').toUpperCase();

/**
 * The tickets that a user gets for a code: their own, or those sent by the buyer. Sent tickets can only be claimed once
 * and before they start, because after that an inspector may have seen them.
 */
function findClaimableTrips({ world }: Call, userId: string, code: unknown): BoughtTrip[] {
  const trips = getTrips(world).filter(({ orderId }) => toPlainCode(orderId) === toPlainCode(code));
  if (trips.length === 0) throw new HttpError(404, 'Vi finner ingen billett med denne koden');
  const own = trips.filter((trip) => isHeldBy(userId, trip));
  if (own.length > 0) return own;
  const sent = trips.filter((trip) => !trip.receiverUserId);
  if (sent.length === 0) throw new HttpError(409, 'En annen reisende har allerede hentet billetten');
  const usable = sent.filter((trip) => !trip.isCancelled && Date.parse(trip.earliestValidFrom) > world.now().getTime());
  if (usable.length === 0) throw new HttpError(409, 'Billetten kan ikke lenger hentes');
  return usable;
}

/** Gives a trip to another traveller with new ticket numbers, so that the codes on the buyer's phone become invalid. */
function handOver(trip: BoughtTrip, userId: string): void {
  trip.receiverUserId = userId;
  const information = trip.seasonAndZoneTicketInformation;
  if (information) Object.assign(information, { sendToOthersType: 'TRANSFERRED' });
  for (const validation of trip.validations) {
    validation.ticketId = String(randomInt(1_000_000, 10_000_000));
    validation.validationFetchInfo = { ...validation.validationFetchInfo, token: randomUUID() };
  }
}

export const ticketActionRoutes: Routes = {
  'GET /user/users/:userId/pickupcode/:code': (call) => {
    const [trip] = findClaimableTrips(call, ownUserId(call), call.params.code);
    return { json: { trip: { ...trip, validations: [] } } };
  },

  /** The same traveller can repeat the request if the answer was lost. */
  'POST /user/users/:userId/pickupcode/claim': (call) => {
    const userId = ownUserId(call);
    for (const trip of findClaimableTrips(call, userId, call.body.code)) {
      if (!isHeldBy(userId, trip)) handOver(trip, userId);
      trip.installationId = String(call.request.headers.terminalinstallationid);
    }
    return { json: { orderId: call.body.code } };
  },

  'POST /user/users/:userId/receipts': (call) => {
    const userId = ownUserId(call);
    const { orderId, email } = call.body;
    const isKnown =
      getTrips(call.world).some((trip) => trip.orderId === orderId && trip.buyerUserId === userId) ||
      getFlexTickets(call.world).some((one) => one.ticket.dinteroOrderId === orderId && one.userId === userId) ||
      getHoldings(call.world).some((one) => one.ticket.orderId === orderId && one.userId === userId) ||
      getContracts(call.world).some((one) => one.enturId === orderId && one.customerAccountId === userId);
    if (!isKnown) throw new HttpError(404, 'Vi finner ikke bestillingen');
    if (!/^\S+@\S+$/.test(email)) throw new HttpError(400, 'E-postadressen er ikke gyldig');
    return { status: 202, json: { sentTo: email } };
  },

  'POST /user/users/:userId/orders/:id/start': (call) => {
    const userId = ownUserId(call);
    const trip = getTrips(call.world).find(
      (one) => isHeldBy(userId, one) && one.externalReferences?.some(({ id }) => id === call.params.id),
    );
    if (!trip) throw new HttpError(404, 'Vi finner ikke billetten');
    const now = call.world.now().getTime();
    const duration = Date.parse(trip.latestValidTo) - Date.parse(trip.earliestValidFrom);
    trip.earliestValidFrom = new Date(now).toISOString();
    trip.latestValidTo = new Date(now + duration).toISOString();
    for (const validation of trip.validations) {
      validation.validFrom = trip.earliestValidFrom;
      validation.validTo = trip.latestValidTo;
    }
    return { json: {} };
  },
};
