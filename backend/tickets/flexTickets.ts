import moment from 'moment-timezone';
import type { Ticket } from '../orders/journeyPrices.ts';
import type { Order } from '../orders/orderStore.ts';
import { type Call, HttpError, type Routes } from '../router.ts';
import { findStop } from '../travel/references.ts';
import type { Stop } from '../travel/stops.ts';
import type { World } from '../world.ts';

/** For how many months a ticket is valid. */
export const VALID_MONTHS = 6;
/** For how long a used-up ticket stays in the list. */
const TIME_TO_LEAVE = 2 * 3_600_000;

interface TakenRide {
  to: string;
  departureTime: string;
  arrivalTime: string;
  line: { name: string; colors: { background: string; border: null; text: string }; modality: string };
}

interface FlexTicket {
  userId: string;
  /** Milliseconds. */
  readyFrom: number;
  rides: TakenRide[];
  ticket: Record<string, unknown> & {
    id: string;
    departureDestinationId: string;
    arrivalDestinationId: string;
    totalNumberOfRides: number;
    validTo: string;
  };
}

type FlexPurchase = NonNullable<Order['period']>;

const ticketsOfWorlds = new WeakMap<World, FlexTicket[]>();

export function getFlexTickets(world: World): FlexTicket[] {
  const known = ticketsOfWorlds.get(world) ?? [];
  ticketsOfWorlds.set(world, known);
  return known;
}

/** Creates the ticket for a paid order. */
export function issueFlexTicket(
  world: World,
  order: Order,
  { product, rides, ticketId }: FlexPurchase,
  /** Milliseconds. */
  start: number,
): void {
  const now = world.now().getTime();
  const [detail] = product.priceOptions[0]?.details ?? [];
  const { from, to, fromId, toId } = product.zoneData;
  getFlexTickets(world).push({
    userId: order.userId,
    readyFrom: now + world.timeToIssue,
    rides: [],
    ticket: {
      id: `flex-${ticketId}`,
      dinteroOrderId: ticketId,
      ...{ departureDestination: from, arrivalDestination: to },
      ...{ departureDestinationId: fromId, arrivalDestinationId: toId },
      totalNumberOfRides: rides ?? 0,
      validTo: moment.tz(Math.max(now, start), 'Europe/Oslo').add(VALID_MONTHS, 'months').toISOString(),
      passengerType: detail?.passengerType,
      saleSystemOrderId: ticketId,
      productDescription: `Flexbillett ${product.description}`,
      passengerDescription: detail?.passengerCategory,
      saleSystem: 'SILVER_RAIL',
    },
  });
}

const toAnswer = ({ ticket, rides }: FlexTicket) => ({ ...ticket, numberOfRidesUsed: rides.length });

const isValid = (world: World, { ticket, rides }: FlexTicket): boolean =>
  rides.length < ticket.totalNumberOfRides && Date.parse(ticket.validTo) > world.now().getTime();

function isShown(world: World, flexTicket: FlexTicket): boolean {
  const last = Math.max(...flexTicket.rides.map(({ arrivalTime }) => Date.parse(arrivalTime)));
  return isValid(world, flexTicket) || last + TIME_TO_LEAVE > world.now().getTime();
}

const getStop = (reference: string) => findStop([{ id: reference.replace(/^[A-Z_]+:/, '') }]);

/** Whether the ticket is for these stops, in either direction. */
function isBetween({ ticket }: FlexTicket, start?: Stop, end?: Stop): boolean {
  const ends = [ticket.departureDestinationId, ticket.arrivalDestinationId].map(getStop);
  return start !== undefined && end !== undefined && start !== end && ends.includes(start) && ends.includes(end);
}

function getOwnTickets({ world, userId, params }: Call): FlexTicket[] {
  if (!userId || userId !== params.userId) throw new HttpError(401, 'Logg inn først');
  const now = world.now().getTime();
  return getFlexTickets(world).filter((one) => one.userId === userId && one.readyFrom <= now);
}

/** A traveller in the format of offers and orders. */
interface Passenger {
  categories: { type: string; ticketId?: string }[];
}

type Ride = Pick<Ticket['ride'], 'from' | 'to'>;

const getFlexTicketId = ({ categories }: Passenger) =>
  categories.find(({ type }) => type === 'multi_ride_ticket')?.ticketId;

const getStopOf = ({ externalReferences }: Ride['from']) =>
  findStop(externalReferences.map(({ code }) => ({ id: code })));

/** All users' flex tickets that are valid for this journey. */
export function findFlexTicketsFor(world: World, rides: Ride[]): FlexTicket[] {
  const [first, last] = [rides[0], rides.at(-1)];
  if (!first || !last) return [];
  return getFlexTickets(world).filter(
    (one) => isValid(world, one) && isBetween(one, getStopOf(first.from), getStopOf(last.to)),
  );
}

/** The flex ticket that pays for a passenger's journey; undefined if it isn't valid for these stops. */
const findFlexTicketOf = (world: World, passenger: Passenger, rides: Ride[]): FlexTicket | undefined =>
  findFlexTicketsFor(world, rides).find(({ ticket }) => ticket.id === getFlexTicketId(passenger));

/** Whether flex tickets pay for the journey; undefined if no passenger has one. */
export function getFlexUse(world: World, passengers: Passenger[], rides: Ride[]): 'paid' | 'unpaid' | undefined {
  if (!passengers.some(getFlexTicketId)) return undefined;
  return passengers.every((passenger) => findFlexTicketOf(world, passenger, rides)) ? 'paid' : 'unpaid';
}

/** Uses one ride of each flex ticket with which the order was paid. */
export function takeFlexRides(world: World, order: Order): void {
  for (const segments of order.journeys) {
    const rides = segments.map(({ ticket }) => ticket.ride);
    const [first, last] = [rides[0], rides.at(-1)];
    if (!first || !last) continue;
    const { line, mode } = first;
    for (const passenger of segments[0]?.ticket.request.passengers ?? []) {
      findFlexTicketOf(world, passenger, rides)?.rides.push({
        to: last.to.displayName,
        departureTime: first.departureScheduled,
        arrivalTime: last.arrivalScheduled,
        line: { name: line.name, colors: { background: line.colour, border: null, text: '#FFFFFF' }, modality: mode },
      });
    }
  }
}

/** Returns the rides of a cancelled journey to its flex tickets. */
export function giveBackFlexRides(world: World, [first]: Order['journeys'][number]): void {
  const ids = first?.ticket.request.passengers.map(getFlexTicketId) ?? [];
  for (const one of getFlexTickets(world).filter(({ ticket }) => ids.includes(ticket.id)))
    one.rides = one.rides.filter(({ departureTime }) => departureTime !== first?.ticket.ride.departureScheduled);
}

const ORDERS = '/ticket/users/:userId/flex-ticket-orders';

const findRides = (call: Call, isWanted: (arrival: number) => boolean) => ({
  json: (getOwnTickets(call).find(({ ticket }) => ticket.id === call.params.ticketId)?.rides ?? []).filter(
    ({ arrivalTime }) => isWanted(Date.parse(arrivalTime)),
  ),
});

export const flexTicketRoutes: Routes = {
  [`GET ${ORDERS}`]: (call) => ({
    json: getOwnTickets(call)
      .filter((one) => isShown(call.world, one))
      .map(toAnswer),
  }),
  [`POST ${ORDERS}/between-stops`]: (call) => ({
    json: getOwnTickets(call)
      .filter(
        (one) =>
          isValid(call.world, one) &&
          isBetween(one, getStop(call.body.departureDestinationId), getStop(call.body.arrivalDestinationId)),
      )
      .map(toAnswer),
  }),
  [`GET ${ORDERS}/:ticketId/rides/upcoming`]: (call) =>
    findRides(call, (arrival) => arrival > call.world.now().getTime()),
  [`GET ${ORDERS}/:ticketId/rides/completed`]: (call) =>
    findRides(call, (arrival) => arrival <= call.world.now().getTime()),
};
