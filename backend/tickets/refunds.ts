import { getValue } from '../orders/connectedOffers.ts';
import { giveBackToCards } from '../orders/giftCards.ts';
import { getSum } from '../orders/journeyPrices.ts';
import { getSales } from '../orders/orderStore.ts';
import { getPayments } from '../orders/payments.ts';
import { type Call, HttpError, ownUserId, type Routes } from '../router.ts';
import type { World } from '../world.ts';
import { giveBackFlexRides } from './flexTickets.ts';
import { type BoughtTrip, getTrips } from './trips.ts';

const REFUNDABLE = 'Fullfleks';

interface Fare {
  name: string;
  value: number;
}

const getItineraryId = ({ itinerary }: BoughtTrip) => itinerary?.id;

const findSegments = (world: World, trip: BoughtTrip) =>
  getSales(world)
    .orders.get(trip.orderId)
    ?.journeys.find(([first]) => first?.ticket.itinerary.id === getItineraryId(trip));

/** The price of each ride of a trip, with the name of its ticket. */
function getFares(world: World, trip: BoughtTrip): Fare[] {
  const segments = findSegments(world, trip);
  if (segments) return segments.map((segment) => ({ name: segment.ticket.name, value: getValue([segment]) }));
  const name = trip.isRefundable ? REFUNDABLE : String(trip.validations[0]?.productName);
  return [{ name, value: trip.totalPrice?.value ?? 0 }];
}

const getRefundable = (fares: Fare[]) =>
  getSum(fares.filter(({ name }) => name === REFUNDABLE).map(({ value }) => value));

/** One trip by its itinerary id, or all trips of the order. */
function findOwnTrips({ world, url, params }: Call, userId: string): BoughtTrip[] {
  const itineraryId = url.searchParams.get('itineraryId');
  const trips = getTrips(world).filter(
    (trip) =>
      trip.buyerUserId === userId &&
      trip.orderId === params.orderId &&
      (!itineraryId || getItineraryId(trip) === itineraryId),
  );
  if (trips.length === 0) throw new HttpError(404, 'Vi finner ikke reisen');
  return trips;
}

function getAction(world: World, trips: BoughtTrip[], fares: Fare[]) {
  const now = world.now().getTime();
  if (trips.some((trip) => trip.isCancelled || Date.parse(trip.earliestValidFrom) <= now)) return 'HIDE_CANCELLATION';
  // Free places on a bus can be cancelled too.
  const canBeCancelled = fares.some(({ name }) => name === REFUNDABLE) || fares.every(({ value }) => value === 0);
  return canBeCancelled ? 'SHOW_REFUND_OPTIONS' : 'CONTACT_CUSTOMER_SERVICE';
}

function describeOptions(world: World, trips: BoughtTrip[]) {
  const fares = trips.flatMap((trip) => getFares(world, trip));
  const kept = fares.filter(({ name, value }) => name !== REFUNDABLE && value > 0);
  const orderAmount = getSum(fares.map(({ value }) => value));
  const end = trips.some(getItineraryId) ? 'avgang' : 'billetten begynner å gjelde';
  const way = orderAmount > 0 ? ' Pengene kommer tilbake på samme måte som du betalte.' : '';
  return {
    orderAmount,
    refundAmount: getRefundable(fares),
    explanation: `Du kan avbestille frem til ${end}.${way}`,
    action: getAction(world, trips, fares),
    nonRefundableItems: kept.map(({ name, value }) => ({ amount: value, description: `Billett: ${name}` })),
    nonRefundableFeeItems: [],
    showPartialRefundInformation: false,
    currency: getCurrency(trips),
  };
}

const getCurrency = ([trip]: BoughtTrip[]) => trip?.totalPrice?.currency ?? 'NOK';

/** Cancels a trip and refunds it. Does nothing if it is cancelled already. */
function cancel(world: World, trip: BoughtTrip): void {
  if (trip.isCancelled) return;
  trip.isCancelled = true;
  giveBackFlexRides(world, findSegments(world, trip) ?? []);
  const { orderId } = trip;
  const value = giveBackToCards(world, orderId, getRefundable(getFares(world, trip)));
  getPayments(world).refunds.push({
    orderId,
    itineraryId: getItineraryId(trip),
    value,
    currency: getCurrency([trip]),
  });
}

const ORDER = '/ticket/v2/users/:userId/orders/:orderId';

export const refundRoutes: Routes = {
  [`GET ${ORDER}/refund-options`]: (call) => ({
    json: describeOptions(call.world, findOwnTrips(call, ownUserId(call))),
  }),

  [`POST ${ORDER}/refund`]: (call) => {
    const { world, request } = call;
    const trips = findOwnTrips(call, ownUserId(call));
    const isRepeated = trips.every(({ isCancelled }) => isCancelled);
    if (!isRepeated && describeOptions(world, trips).action !== 'SHOW_REFUND_OPTIONS') {
      throw new HttpError(409, 'Reisen kan ikke avbestilles');
    }
    for (const trip of trips) cancel(world, trip);
    const payments = getPayments(world);
    if (payments.lostRefunds > 0) {
      payments.lostRefunds -= 1;
      request.socket.destroy();
    }
    const { refundAmount } = describeOptions(world, trips);
    const explanation =
      refundAmount > 0
        ? 'Pengene er på vei. Det kan ta noen dager før du ser dem på kontoen.'
        : 'Du betalte ingenting for den.';
    return { json: { explanation } };
  },
};
