import { isOwnBus, type PlaceKind, type RideLeg } from '../orders/journeyPrices.ts';
import { getSales, isPaid, type Order, type Seat, type Segment } from '../orders/orderStore.ts';
import { getPseudoRandom } from '../travel/timetable.ts';
import type { World } from '../world.ts';
import { getReservedSeats } from './reservationStore.ts';

const SEATS_IN_CAR = 48;
const ROWS_ON_BUS = 12;
const LETTERS = ['A', 'B', 'C', 'D'];
/** The extra price, in øre. */
const FRONT_ROW = 4950;
/** Travellers who don't choose sit further back: this many free seats are skipped. */
const FIRST_ASSIGNED = 12;
const COMFORT_CARS = [1];
const USUAL_CARS = [2, 3, 4];

/** A seat as a seat map shows it. */
export interface SeatOnMap extends Seat {
  isTaken: boolean;
}

/** The id of the vehicle's whole run on that day, whichever part of it is booked. */
const getRun = ({ serviceJourney, id }: RideLeg): string => serviceJourney?.id ?? id;

/** Seats that were sold elsewhere. */
const isTakenElsewhere = ({ carNumber, seatNumber }: Seat): boolean =>
  getPseudoRandom(`seat ${carNumber} ${seatNumber}`) < 0.25;

const isSame = (one: WantedSeat, other: WantedSeat): boolean =>
  (one.carNumber ?? 0) === (other.carNumber ?? 0) && String(one.seatNumber) === String(other.seatNumber);

const holdsSeats = (world: World, order: Order): boolean =>
  isPaid(order) || (!['DELETED', 'EXPIRED'].includes(order.status) && world.now() <= order.expires);

const getSeatsOfOthers = (world: World, run: string, orderId?: string): WantedSeat[] => [
  ...[...getSales(world).orders.values()]
    .filter((order) => order.id !== orderId && holdsSeats(world, order))
    .flatMap(({ journeys }) => journeys.flat())
    .filter(({ ticket }) => getRun(ticket.ride) === run)
    .flatMap(({ seats }) => seats),
  ...getReservedSeats(world, run),
];

function getAllSeats(ride: RideLeg, place: PlaceKind | undefined): Seat[] {
  if (isOwnBus(ride)) {
    return Array.from({ length: ROWS_ON_BUS }, (_, row) => row + 1).flatMap((row) =>
      LETTERS.map((letter) => ({
        type: 'BUS',
        seatNumber: `${row}${letter}`,
        seatFloorNumber: 1,
        ...(row === 1 && { price: FRONT_ROW }),
      })),
    );
  }
  return getTrainSeats(place?.price ? COMFORT_CARS : USUAL_CARS);
}

const getTrainSeats = (cars: number[]) =>
  cars.flatMap((carNumber) =>
    Array.from({ length: SEATS_IN_CAR }, (_, index) => ({ type: 'TRAIN' as const, carNumber, seatNumber: index + 1 })),
  );

const markTaken = <One extends Seat>(seats: One[], taken: WantedSeat[]) =>
  seats.map((seat) => ({ ...seat, isTaken: isTakenElsewhere(seat) || taken.some((one) => isSame(one, seat)) }));

/** All seats of a train, for season tickets. */
export const getSeatsOfTrain = (world: World, run: string) =>
  markTaken(getTrainSeats(USUAL_CARS), getSeatsOfOthers(world, run));

/** The seats of the chosen kind on a leg. */
export function getSeatsOnMap(world: World, orderId: string, { ticket: { ride }, place }: Segment): SeatOnMap[] {
  return markTaken(getAllSeats(ride, place), getSeatsOfOthers(world, getRun(ride), orderId));
}

type WantedSeat = Pick<Seat, 'carNumber' | 'seatNumber'>;

/** The requested seats; undefined if any of them is taken. */
export function findFreeSeats(
  world: World,
  orderId: string,
  segment: Segment,
  wanted: WantedSeat[],
): Seat[] | undefined {
  const free = getSeatsOnMap(world, orderId, segment).filter(({ isTaken }) => !isTaken);
  const found = wanted.flatMap(
    (seat) => segment.seats.find((one) => isSame(one, seat)) ?? free.find((one) => isSame(one, seat)) ?? [],
  );
  return found.length === wanted.length ? found.map(forgetMap) : undefined;
}

const forgetMap = ({ isTaken: _, ...seat }: Seat & { isTaken?: boolean }): Seat => seat;

/** Gives each passenger a seat without an extra price, side by side if possible, else close together. */
export function assignSeats(world: World, orderId: string, segment: Segment, place: PlaceKind): Seat[] {
  const { ride, request, type } = segment.ticket;
  const seats = getSeatsOnMap(world, orderId, { ...segment, place });
  const isFree = ({ carNumber, isTaken, price }: SeatOnMap) => !isTaken && !price && carNumber !== 2;
  const free = seats.filter(isFree);
  const first = FIRST_ASSIGNED + Math.floor(getPseudoRandom(`${ride.id} ${type} ${place.accommodationType}`) * 10);
  const count = request.passengers.length;
  const nearby = free.slice(first, first + count);
  const start = seats.indexOf(nearby[0] as SeatOnMap);
  // Two seats stand on each side of the aisle.
  const together = seats
    .map((_, index) => seats.slice(index, index + count))
    .find((group, index) => index >= start && index % 2 === 0 && group.length === count && group.every(isFree));
  return ((count > 1 && together) || nearby).map(forgetMap);
}
