import { HttpError, ownUserId, type Routes } from '../router.ts';
import { getTrips } from './trips.ts';

/** What travellers do with their tickets. */
export const ticketActionRoutes: Routes = {
  'POST /user/users/:userId/pickupcode/claim': (call) => {
    const userId = ownUserId(call);
    const { code } = call.body;
    const trips = getTrips(call.world).filter((trip) => trip.orderId === code && trip.buyerUserId === userId);
    if (trips.length === 0) throw new HttpError(404, 'Vi finner ingen billett med denne koden');
    for (const trip of trips) trip.installationId = String(call.request.headers.terminalinstallationid);
    return { json: { orderId: code } };
  },

  'POST /user/users/:userId/orders/:id/start': (call) => {
    const userId = ownUserId(call);
    const trip = getTrips(call.world).find(
      ({ buyerUserId, externalReferences }) =>
        buyerUserId === userId && externalReferences?.some(({ id }) => id === call.params.id),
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
