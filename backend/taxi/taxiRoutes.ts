import { drawPaymentPage } from '../payment/paymentPage.ts';
import { type Call, HttpError, ownUserId, type Routes, requireUserId } from '../router.ts';
import { readLanguage } from '../translateAnswer.ts';
import { getDistance, readPosition } from '../travel/stops.ts';
import { type Address, findAddress, findPlaces } from './addresses.ts';
import {
  approvePayment,
  beginPayment,
  createOffers,
  findRide,
  getDuration,
  getLiveStatus,
  getPayment,
  getTaxis,
  type TaxiRide,
} from './taxis.ts';

const ACTIVE = ['UNASSIGNED', 'ASSIGNED', 'ON_ITS_WAY', 'ARRIVED', 'PASSENGER_ON_BOARD'];
const RATING_TAGS = ['Sen', 'Kjørte en omvei', 'Skitten bil', 'Uhyggelig kjøring', 'Annet'];
/** Metres beyond which no taxi is offered instead of a train. */
const FURTHEST = 60_000;

const readPair = ({ url }: Call) => {
  const [from, to] = ['from', 'to'].map((name) => readPosition(url.searchParams.get(name)));
  if (!from || !to) throw new HttpError(400, 'Two positions are needed');
  return { from, to };
};

const readAddress = ({ streetName, ...address }: Address & { streetName: string }): Address => ({
  ...address,
  street: streetName,
});

const ownRides = ({ world, userId }: Call) =>
  getTaxis(world).rides.filter(({ offer }) => userId !== undefined && offer.userId === userId);

function ownRide(call: Call): TaxiRide {
  const ride = ownRides(call).find(({ tripId }) => tripId === call.params.tripId);
  if (!ride) throw new HttpError(404, 'Turen finnes ikke');
  return ride;
}

const getDoor = ({ street, houseNumber }: Address) => `${street} ${houseNumber}`;

function listRides(call: Call, isActive: boolean) {
  const rides = ownRides(call)
    .map((ride) => ({ ride, status: getLiveStatus(call.world, ride).status }))
    .filter(({ status }) => ACTIVE.includes(status) === isActive);
  return {
    json: {
      trips: rides.map(({ ride: { tripId, offer }, status }) => ({
        tripId,
        from: getDoor(offer.route.from),
        to: getDoor(offer.route.to),
        status,
        requestedPickupTime: offer.pickupTime,
      })),
    },
  };
}

/** The final price is a little below the maximum. */
const getFinalPrice = ({ offer }: TaxiRide) => Math.round(offer.amount * 0.92);

function describeRide(call: Call) {
  const ride = ownRide(call);
  const { status } = getLiveStatus(call.world, ride);
  const { company, amount, route, pickupTime } = ride.offer;
  return {
    status,
    requestedPickUpTime: pickupTime,
    offerPriceInOre: amount * 100,
    finalPriceInOre: status === 'FINISHED' ? getFinalPrice(ride) * 100 : 0,
    companyName: company.name,
    companyPhoneNumber: company.phoneNumber,
    companyEmail: company.email,
    bookingNumber: ride.bookingNumber,
    hasRating: ride.rating !== undefined,
    route,
  };
}

const describeForRating = (ride: TaxiRide) => ({
  tripId: ride.tripId,
  companyName: ride.offer.company.name,
  companyPhoneNumber: ride.offer.company.phoneNumber,
  companyEmail: ride.offer.company.email,
  bookingNumber: ride.bookingNumber,
  to: ride.offer.route.to,
  offerPriceInKroner: ride.offer.amount,
  finalPriceInKroner: getFinalPrice(ride),
});

function cancelRide(call: Call) {
  const ride = ownRide(call);
  const isCancelable = getLiveStatus(call.world, ride).status === 'UNASSIGNED';
  if (isCancelable) ride.status = 'CANCELED_BY_USER';
  return { successfullyCancelled: isCancelable };
}

function readPaymentStatus({ world, params }: Call) {
  const { status, errorCause, offer } = getPayment(world, params.offerId);
  const ride = getTaxis(world).rides.find((one) => one.offer === offer);
  return { status, errorCause, tripId: ride?.tripId, bookingNumber: ride?.bookingNumber };
}

const orderRoutes: Routes = {
  'GET /taxi/address': ({ url }) => {
    const [latitude = 0, longitude = 0] = ['latitude', 'longitude'].map((name) => Number(url.searchParams.get(name)));
    return { json: findAddress({ latitude, longitude }) };
  },
  'GET /taxi/places': ({ url }) => ({
    json: findPlaces(url.searchParams.get('query') ?? '', readPosition(url.searchParams.get('position'))),
  }),
  'GET /taxi/suggestion': (call) => {
    const { from, to } = readPair(call);
    const isNear = getDistance(from, to) < FURTHEST;
    const duration = { estimatedDurationInSeconds: getDuration(from, to) };
    const addresses = { fromAddress: findAddress(from), toAddress: findAddress(to) };
    return { json: { showTaxiPitch: isNear, ...(isNear && { ...duration, ...addresses }) } };
  },
  'GET /location/routing/v1': (call) => {
    const { from, to } = readPair(call);
    return { json: { routes: [{ durationInSeconds: getDuration(from, to) }] } };
  },
  'POST /taxi/price-request/:userId': (call) => {
    const { world, params, body } = call;
    const userId = params.userId === 'anonymous' ? undefined : ownUserId(call);
    const route = { from: readAddress(body.origin), to: readAddress(body.destination) };
    return { json: createOffers(world, userId, route, body.arriveAt) };
  },
  'POST /taxi/payments': (call) => {
    const { world, body, request } = call;
    const { offer } = beginPayment(world, requireUserId(call), body.offerId, body.messageToDriver);
    if (getTaxis(world).areStartsLost) request.socket.destroy();
    const language = readLanguage(request.headers['accept-language']);
    return { json: { redirectUrl: `http://${request.headers.host}/taxi/vipps/${offer.id}?language=${language}` } };
  },
  'GET /taxi/payments/:offerId': (call) => ({ json: readPaymentStatus(call) }),
  'GET /taxi/vipps/:offerId': ({ world, params, url }) => {
    const { amount } = getPayment(world, params.offerId).offer;
    const language = readLanguage(url.searchParams.get('language') ?? '');
    const script = 'const tell = () => window.close();';
    return { html: drawPaymentPage({ language, title: 'Vipps', amount: `${amount} kr`, script }) };
  },
  'POST /taxi/vipps/:offerId/approve': ({ world, params }) => {
    approvePayment(world, params.offerId);
    return { json: {} };
  },
  'POST /taxi/vipps/:offerId/cancel': ({ world, params }) => {
    const payment = getPayment(world, params.offerId);
    if (payment.status === 'PENDING') payment.status = 'CANCEL';
    return { json: {} };
  },
};

const rideRoutes: Routes = {
  'GET /taxi/active-trips': (call) => listRides(call, true),
  'GET /taxi/completed-trips': (call) => listRides(call, false),
  'GET /taxi/active-trip-status': (call) => {
    const wanted = call.url.searchParams.get('tripId');
    const statuses = ownRides(call)
      .filter(({ tripId }) => !wanted || tripId === wanted)
      .map((ride) => getLiveStatus(call.world, ride));
    const status = statuses.findLast((one) => wanted !== null || ACTIVE.includes(one.status));
    return status ? { json: status } : { status: 204 };
  },
  'GET /taxi/trips/:tripId': (call) => ({ json: describeRide(call) }),
  'POST /taxi/trips/:tripId/cancel': (call) => ({ json: cancelRide(call) }),
  'POST /taxi/trips/:tripId/receipt': (call) => {
    ownRide(call).receipts += 1;
    return { status: 204 };
  },
  'GET /taxi/trips/:tripId/rating': (call) => ({ json: describeForRating(ownRide(call)) }),
  'POST /taxi/trips/:tripId/rating': (call) => {
    ownRide(call).rating = call.body;
    return { status: 204 };
  },
  'GET /taxi/rating-tags': () => ({ json: RATING_TAGS }),
  'GET /taxi/last-unrated-trip': (call) => {
    const unrated = ownRides(call).findLast(
      (ride) => ride.rating === undefined && getLiveStatus(call.world, ride).status === 'FINISHED',
    );
    return {
      json: {
        includesUnratedTrip: unrated !== undefined,
        tripRatingDetails: unrated ? describeForRating(unrated) : null,
      },
    };
  },
};

export const taxiRoutes: Routes = { ...orderRoutes, ...rideRoutes };

/** For end-to-end tests: sets the status of a ride. */
export function setRideStatus(world: Call['world'], tripId: string, change: Pick<TaxiRide, 'status' | 'car'>): void {
  const ride = findRide(world, tripId);
  if (!ride) throw new Error(`There is no ride ${tripId}`);
  Object.assign(ride, change);
}
