import { isOwnBus, isSoldHere, isSpotReservation, type Passenger, type RideLeg } from '../orders/journeyPrices.ts';
import { getSales, isPaid, type Order } from '../orders/orderStore.ts';
import { HttpError } from '../router.ts';
import { createProduct } from '../tickets/createProduct.ts';
import { type BoughtTrip, getTrips } from '../tickets/trips.ts';
import { findStop } from '../travel/references.ts';
import type { World } from '../world.ts';

interface BusSeasonTicket {
  turnitSeasonTicketMetadata?: { firstZoneBusStopIds: string[]; secondZoneBusStopIds: string[] };
}

const getPass = (passengers: Passenger[] = []): string | undefined =>
  passengers.flatMap(({ categories }) => categories).find(isSpotReservation)?.travelPassNumber;

const findBusTicket = (world: World, pass: string): BoughtTrip | undefined =>
  getTrips(world).find(({ validations, isCancelled }) => !isCancelled && validations[0]?.ticketId === pass);

/** "out" is from the ticket's first zone to its second, "back" the other way. */
function getDirection(trip: BoughtTrip | undefined, rides: RideLeg[]): 'out' | 'back' | undefined {
  const zones = (trip?.seasonAndZoneTicketInformation as BusSeasonTicket | undefined)?.turnitSeasonTicketMetadata;
  const [first, last] = [rides[0], rides.at(-1)];
  if (!zones || !first || !last || !rides.every((ride) => isOwnBus(ride) && isSoldHere(ride))) return undefined;
  const [from = '', to = ''] = [first.from, last.to].map(
    ({ externalReferences }) => findStop(externalReferences.map(({ code, origin }) => ({ id: code, origin })))?.key,
  );
  const { firstZoneBusStopIds: one, secondZoneBusStopIds: other } = zones;
  if (one.includes(from) && other.includes(to)) return 'out';
  return other.includes(from) && one.includes(to) ? 'back' : undefined;
}

const getDay = (time: string): string =>
  new Intl.DateTimeFormat('sv', { timeZone: 'Europe/Oslo' }).format(Date.parse(time));

const getRides = ({ journeys }: Order): RideLeg[] => journeys.flat().map(({ ticket }) => ticket.ride);

/** Only one reservation a day is allowed in each direction. */
const isReserved = (world: World, pass: string, rides: RideLeg[]): boolean => {
  const trip = findBusTicket(world, pass);
  const isAlike = (others: RideLeg[]) =>
    getDay(others[0]?.departureScheduled ?? '') === getDay(rides[0]?.departureScheduled ?? '') &&
    getDirection(trip, others) === getDirection(trip, rides);
  return [...getSales(world).orders.values()].some(
    (order) =>
      isPaid(order) &&
      getPass(order.journeys[0]?.[0]?.ticket.request.passengers) === pass &&
      !getTrips(world).some(({ orderId, isCancelled }) => orderId === order.id && isCancelled) &&
      isAlike(getRides(order)),
  );
};

/** Whether a journey can be booked with a bus season ticket; undefined for travellers with other tickets. */
export function getSpotBookability(world: World, passengers: Passenger[], rides: RideLeg[]) {
  const pass = getPass(passengers);
  if (pass === undefined) return undefined;
  const trip = findBusTicket(world, pass);
  const departure = Date.parse(rides[0]?.departureScheduled ?? '');
  const isValid =
    trip && departure >= Date.parse(trip.earliestValidFrom) && departure <= Date.parse(trip.latestValidTo);
  if (!isValid || !getDirection(trip, rides)) return { type: 'NOT_BOOKABLE' };
  return { type: isReserved(world, pass, rides) ? 'ALREADY_BOOKED_BY_TRAVEL_PASS' : 'BOOKABLE_TRAVEL_PASS' };
}

/** Call this before an order becomes a reservation. */
export function checkSpotReservation(world: World, order: Order): void {
  const pass = getPass(order.journeys[0]?.[0]?.ticket.request.passengers);
  if (pass === undefined) throw new HttpError(409, 'Bestillingen må betales');
  if (!order.travellers.every(({ firstName }) => firstName)) throw new HttpError(400, 'The order has no traveller yet');
  if (isReserved(world, pass, getRides(order))) {
    throw new HttpError(409, 'Du har allerede reservert plass i denne retningen denne dagen');
  }
}

const DAY = 86_400_000;

/** Gives Kari a season ticket for buses between Bergen and Haugalandet. */
export function addBusSeasonTicket(world: World, change: Partial<BoughtTrip> = {}): BoughtTrip {
  const now = world.now().getTime();
  const trip = createProduct({
    orderId: 'BUS-123-SEA',
    ticketId: '900220',
    type: 'SEASON_TICKET_ZONE_BASED',
    validFrom: now - 3 * DAY,
    validTo: now + 27 * DAY,
    operator: { id: 'TAVO_BUSS', displayName: 'Tavo Buss' },
    information: {
      ticketDescription: '30-dagersbillett buss',
      zones: ['Bergen', 'Haugalandet'],
      turnitSeasonTicketMetadata: {
        firstZoneName: 'Bergen',
        secondZoneName: 'Haugalandet',
        firstZoneBusStopIds: ['BBS', 'BGO'],
        secondZoneBusStopIds: ['STD', 'HAU'],
      },
    },
    change,
  });
  getTrips(world).push(trip);
  return trip;
}
