import type { World } from '../world.ts';

/** A leg of a reserved journey, with or without a seat. */
export interface ReservedLeg {
  /** Identifies the train, the day and the two stops. */
  identifier: string;
  /** The id of the train's whole run. */
  run: string;
  from: string;
  to: string;
  /** Minutes since 1970. */
  departure: number;
  arrival: number;
  line: object;
  seat?: { carNumber: number; seatNumber: number };
}

/** The seats that a traveller has reserved with a season ticket on one journey. */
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

/** Seats on a train that were reserved with season tickets. */
export const getReservedSeats = (world: World, run: string) =>
  getReservations(world)
    .all.flatMap(({ legs }) => legs)
    .flatMap((leg) => (leg.run === run && leg.seat ? leg.seat : []));
