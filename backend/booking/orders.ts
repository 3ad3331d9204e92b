import { getValue } from '../orders/connectedOffers.ts';
import { getCategoryName, getSum, type Passenger, type Ticket } from '../orders/journeyPrices.ts';
import {
  createId,
  findOpenOrder,
  findOrder,
  getEndOfPayment,
  getSales,
  isPaid,
  type Order,
  type Segment,
  type Traveller,
} from '../orders/orderStore.ts';
import { type Call, HttpError, type Routes } from '../router.ts';
import { assignSeats } from '../seat-reservations/seats.ts';
import type { World } from '../world.ts';
import { getAddons, takeAddons } from './addons.ts';
import { describeOrder } from './orderAnswer.ts';

const SOLD_OUT = 'Avgangen er utsolgt';
const DEPARTED = 'Avgangen har gått. Gå tilbake og velg en ny.';

function findTicket(world: World, id: string): Ticket {
  const ticket = getSales(world).tickets.get(id);
  if (!ticket) throw new HttpError(404, 'Prisen finnes ikke lenger. Søk på nytt.');
  if (ticket.isSoldOut) throw new HttpError(409, SOLD_OUT);
  if (Date.parse(ticket.ride.departureRealTime) < world.now().getTime()) throw new HttpError(409, DEPARTED);
  return ticket;
}

function takePlace(world: World, orderId: string, segment: Segment, type?: string): void {
  const { places } = segment.ticket;
  const place = places.find(({ accommodationType }) => accommodationType === type);
  if (type !== undefined && !place) throw new HttpError(400, `There is no place of the kind ${type}`);
  segment.place = place ?? (places.length === 1 ? places[0] : undefined);
  segment.compartments = segment.place?.limit?.minimum ?? 1;
  segment.wishes = {};
  segment.seats = segment.place ? assignSeats(world, orderId, segment, segment.place) : [];
}

function createSegment(world: World, orderId: string, ticket: Ticket): Segment {
  const segment: Segment = {
    id: `segment-${ticket.ride.id}`,
    ticket,
    place: undefined,
    compartments: 1,
    wishes: {},
    addons: [],
    seats: [],
  };
  takePlace(world, orderId, segment);
  return segment;
}

const createTraveller = (passenger: Passenger, index: number): Traveller => ({
  id: `traveller-${index + 1}`,
  mainTraveller: index === 0,
  canBeMainTraveller: passenger.age === null || passenger.age >= 16,
  categoryName: getCategoryName(passenger),
});

function createOrder({ world, userId, body }: Call): Order {
  if (!userId) throw new HttpError(401, 'Logg inn først');
  if (!Array.isArray(body.offerIds) || body.offerIds.length === 0) throw new HttpError(400, 'offerIds are needed');
  const { orders, soldOutAt } = getSales(world);
  if (soldOutAt === 'creation') throw new HttpError(409, SOLD_OUT);
  const tickets: Ticket[] = body.offerIds.map((id: string) => findTicket(world, id));
  const { request } = tickets[0] as Ticket;
  const id = createId();
  const segments = tickets.map((ticket) => createSegment(world, id, ticket));
  const journeys = Map.groupBy(segments, ({ ticket }) => ticket.itinerary.id);
  const order: Order = {
    id,
    userId,
    status: 'NEW',
    expires: getEndOfPayment(world),
    value: getValue(segments),
    currency: request.currency,
    journeys: [...journeys.values()],
    travellers: request.passengers.map(createTraveller),
  };
  orders.set(order.id, order);
  return order;
}

/** Changes an open order, calculates its new price and answers with the whole order. */
const changing = (change: (order: Order, call: Call) => void) => (call: Call) => {
  const order = findOpenOrder(call.world, call.params.id, call.userId);
  change(order, call);
  order.value = getValue(order.journeys.flat());
  return { json: describeOrder(call.world, order) };
};

function findSegment({ journeys }: Order, segmentId: string, legId?: string): Segment {
  const segment = journeys.flat().find(({ id }) => id === segmentId);
  if (!segment || (legId !== undefined && segment.ticket.ride.id !== legId)) {
    throw new HttpError(400, `The order has no leg ${legId} in a segment ${segmentId}`);
  }
  return segment;
}

interface Choice {
  segmentId: string;
  legId: string;
  accommodationType: string;
}

/** Gives each segment the cheapest of the wanted tickets. */
function bookPriceConfigurations(order: Order, { world, body }: Call): void {
  const { tickets } = getSales(world);
  const wanted = (body.possiblePriceConfigurationIds as string[]).flatMap((id) => tickets.get(id) ?? []);
  for (const segment of order.journeys.flat()) {
    const { itinerary, ride } = segment.ticket;
    const possible = wanted.filter((one) => one.ride.id === ride.id && one.itinerary.id === itinerary.id);
    const [cheapest] = possible.filter(({ isSoldOut }) => !isSoldOut).sort((one, other) => one.value - other.value);
    if (!cheapest) throw new HttpError(possible.length > 0 ? 409 : 400, SOLD_OUT);
    segment.ticket = cheapest;
    takePlace(world, order.id, segment);
  }
  for (const { segmentId, legId, accommodationType } of body.chosenAccommodations as Choice[]) {
    takePlace(world, order.id, findSegment(order, segmentId, legId), accommodationType);
  }
}

function changeAccommodation(order: Order, { world, body }: Call): void {
  const segment = findSegment(order, body.segmentId, body.legId);
  takePlace(world, order.id, segment, body.accommodationType);
  const { minimum, maximum } = segment.place?.limit ?? { minimum: 1, maximum: 1 };
  const count = body.numberOfSleepingCompartments ?? minimum;
  if (count < minimum || count > maximum) throw new HttpError(409, 'Det er ikke så mange kupeer igjen');
  segment.compartments = count;
  const options: { optionType: string; selectedType: string }[] = body.selectedOptions ?? [];
  segment.wishes = Object.fromEntries(options.map(({ optionType, selectedType }) => [optionType, selectedType]));
}

/** Segments without a chosen place get the one that is included in the ticket. */
function reserve(order: Order, { world }: Call): void {
  const { reservedValue, soldOutAt } = getSales(world);
  if (soldOutAt === 'reservation') throw new HttpError(409, SOLD_OUT);
  const segments = order.journeys.flat();
  for (const segment of segments) {
    const [included] = segment.ticket.places;
    if (!segment.place && included) takePlace(world, order.id, segment, included.accommodationType);
  }
  const [first] = segments;
  if (first && reservedValue !== undefined) {
    // The first price takes the whole difference.
    const [price = 0, ...others] = first.ticket.prices;
    const prices = [price + reservedValue - getValue(segments), ...others];
    first.ticket = { ...first.ticket, prices, value: getSum(prices) };
  }
}

function setTravellers(order: Order, { body }: Call): void {
  order.travellers = order.travellers.map((traveller) => ({
    ...traveller,
    ...(body.travellers as Traveller[]).find(({ id }) => id === traveller.id),
    categoryName: traveller.categoryName, // the app may send it back translated
  }));
}

/** Fills in the name of the season ticket's holder from their profile. */
function setTicketHolder(order: Order, { world }: Call): void {
  const { firstName, lastName } = world.profiles.get(order.userId) ?? {};
  order.travellers = order.travellers.map((traveller) => ({ ...traveller, firstName, lastName }));
}

const ORDER = '/booking/api/v2/orders/:id';

export const orderRoutes: Routes = {
  'POST /booking/api/v2/orders': (call) => ({ json: { id: createOrder(call).id } }),
  [`GET ${ORDER}`]: ({ world, params, userId }) => ({
    json: describeOrder(world, findOrder(world, params.id, userId)),
  }),
  [`DELETE ${ORDER}`]: ({ world, params, userId }) => {
    const order = findOrder(world, params.id, userId);
    if (isPaid(order)) {
      getSales(world).refusedDeletions.push(order.id);
      throw new HttpError(409, 'Bestillingen er betalt');
    }
    order.status = 'DELETED';
    return { json: {} };
  },
  [`GET ${ORDER}/status`]: ({ world, params, userId }) => ({
    json: { status: findOrder(world, params.id, userId).status },
  }),
  [`GET ${ORDER}/related-ids`]: ({ world, params, userId }) => {
    const { id, journeys, period } = findOrder(world, params.id, userId);
    const itineraryIds = journeys.flatMap(([segment]) => segment?.ticket.itinerary.id ?? []);
    const saleIds = period?.rides ? { silverRailId: period.ticketId } : { enturId: `entur-${id}` };
    return { json: { id, ...saleIds, dinteroOrderId: period?.ticketId, itineraryIds } };
  },
  [`POST ${ORDER}/book-price-configurations`]: changing(bookPriceConfigurations),
  [`POST ${ORDER}/change-price-configuration`]: changing((order, { world, body }) => {
    const segment = findSegment(order, body.segmentId);
    segment.ticket = findTicket(world, body.newPriceConfiguration?.id);
    takePlace(world, order.id, segment);
  }),
  [`POST ${ORDER}/change-accommodation`]: changing(changeAccommodation),
  [`POST ${ORDER}/update-addon-on-leg`]: changing((order, { body }) => {
    const segment = findSegment(order, body.segmentId, body.legId);
    const { ride, request } = segment.ticket;
    segment.addons = takeAddons(getAddons(ride, request.currency), body.addons);
  }),
  [`POST ${ORDER}/traveller-information`]: changing(setTravellers),
  [`POST ${ORDER}/traveller-information-spot-reservation`]: changing(setTicketHolder),
  [`POST ${ORDER}/book-itinerary`]: changing(reserve),
};
