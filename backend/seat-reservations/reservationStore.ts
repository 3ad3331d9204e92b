import type { World } from '../world.ts';

/** A leg of a reserved journey, whether a seat is held on it or not. */
export interface ReservedLeg {
  /** One train on one day between two stops. */
  identifier: string;
  /** The train's whole run. */
  run: string;
  from: string;
  to: string;
  /** Minutes since 1970. */
  departure: number;
  arrival: number;
  line: object;
  seat?: { carNumber: number; seatNumber: number };
}

/** The seats that somebody holds with a season ticket on one journey. */
export interface JourneyReservation {
  id: number;
  userId: string;
  ticketId: string;
  legs: ReservedLeg[];
}

interface Reservations {
  all: JourneyReservation[];
  lastId: number;
}

const reservationsOfWorlds = new WeakMap<World, Reservations>();

export function getReservations(world: World): Reservations {
  const known = reservationsOfWorlds.get(world) ?? { all: [], lastId: 7000 };
  reservationsOfWorlds.set(world, known);
  return known;
}

/** On a train's run, by season tickets. */
export const getReservedSeats = (world: World, run: string) =>
  getReservations(world)
    .all.flatMap(({ legs }) => legs)
    .flatMap((leg) => (leg.run === run && leg.seat ? leg.seat : []));
