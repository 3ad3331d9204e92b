import type { Line } from './lines.ts';
import { getDistance, getWalkMinutes, stops } from './stops.ts';
import { getHops, type Hop } from './timetable.ts';

/** The minutes on foot between each stop and the searched place. */
export type Access = ReadonlyMap<string, number>;

export interface Ride {
  from: Hop;
  to: Hop;
}
export interface Journey {
  rides: readonly Ride[];
  departure: number;
  arrival: number;
}

const MINUTES_TO_CHANGE = 3;
const LONGEST_WALK_BETWEEN_STOPS = 1000;

const neighbours = new Map(
  stops.map((stop) => [
    stop.key,
    stops
      .map((other) => ({ key: other.key, metres: getDistance(stop, other) }))
      .filter(({ key, metres }) => key !== stop.key && metres < LONGEST_WALK_BETWEEN_STOPS)
      .map(({ key, metres }) => ({ key, minutes: getWalkMinutes(metres) + 1 })),
  ]),
);

/** The stops where a journey can continue after arriving at `stop`, with the minutes needed to get there. */
export const getChanges = (stop: string): Access =>
  new Map([
    [stop, MINUTES_TO_CHANGE],
    ...(neighbours.get(stop) ?? []).map(({ key, minutes }) => [key, minutes] as const),
  ]);

/** The rides with time reversed. Searching for the earliest arrival in them gives the latest departure. */
const turnAround = (hops: readonly Hop[]): Hop[] =>
  hops
    .map((hop) => ({ ...hop, from: hop.to, to: hop.from, departure: -hop.arrival, arrival: -hop.departure }))
    .sort((a, b) => a.departure - b.departure);

/** The journey with the earliest arrival. Looks at each ride once, by departure. */
function findEarliestArrival(hops: readonly Hop[], start: number, from: Access, to: Access): Journey | undefined {
  const ready = new Map<string, number>();
  const arrivedBy = new Map<string, Ride>();
  const boarded = new Map<string, Hop>();
  let best = { arrival: Number.POSITIVE_INFINITY, stop: '' };
  for (const [key, minutes] of from) ready.set(key, start + minutes);

  for (const hop of hops) {
    if (hop.departure < start) continue;
    if (hop.departure >= best.arrival) break;
    const first = boarded.get(hop.trip.id) ?? hop;
    if (first === hop && hop.departure < (ready.get(hop.from) ?? Number.POSITIVE_INFINITY)) continue;
    boarded.set(hop.trip.id, first);
    const ride = { from: first, to: hop };
    const reach = (key: string, time: number) => {
      if (time >= (ready.get(key) ?? Number.POSITIVE_INFINITY)) return;
      ready.set(key, time);
      arrivedBy.set(key, ride);
    };
    const egress = to.get(hop.to);
    if (egress !== undefined && hop.arrival + egress < best.arrival) {
      best = { arrival: hop.arrival + egress, stop: hop.to };
      arrivedBy.set('', ride);
    }
    reach(hop.to, hop.arrival + MINUTES_TO_CHANGE);
    for (const { key, minutes } of neighbours.get(hop.to) ?? []) reach(key, hop.arrival + minutes);
  }

  const rides: Ride[] = [];
  for (let ride = arrivedBy.get(''); ride; ride = arrivedBy.get(ride.from.from)) {
    // Stops endless loops, which can occur if a ride returns to the start of the journey.
    if (rides.length > 8) return undefined;
    rides.unshift(ride);
    if (from.has(ride.from.from) && ride.from.departure >= start + (from.get(ride.from.from) ?? 0)) break;
  }
  const [first] = rides;
  if (!first) return undefined;
  return { rides, departure: first.from.departure - (from.get(first.from.from) ?? 0), arrival: best.arrival };
}

const turnBack = ({ rides, departure, arrival }: Journey, hops: ReadonlyMap<string, Hop>): Journey => ({
  rides: rides.map(({ from, to }) => ({ from: original(hops, to), to: original(hops, from) })).reverse(),
  departure: -arrival,
  arrival: -departure,
});
const idOf = (hop: Hop) => `${hop.trip.id}/${hop.call}`;
const original = (hops: ReadonlyMap<string, Hop>, hop: Hop) => hops.get(idOf(hop)) as Hop;

interface Question {
  from: Access;
  to: Access;
  /** Minutes since 1970. */
  time: number;
  arriveBy: boolean;
  modes: readonly string[];
  /** Whether to use only the operator's own vehicles. */
  isOnlyTavo?: boolean;
  count: number;
  /** The current minute. Delays are only known for trips until today. */
  now: number;
}

interface Network {
  hops: readonly Hop[];
  cancelled: readonly Hop[];
  reversed: readonly Hop[];
  byId: ReadonlyMap<string, Hop>;
}

const networks = new WeakMap<readonly Hop[], Map<string, Network>>();

function getNetwork({ time, now, modes, isOnlyTavo = false }: Question): Network {
  const all = getHops(time, now);
  const known = networks.get(all) ?? new Map<string, Network>();
  networks.set(all, known);
  const key = [...modes, isOnlyTavo].sort().join();
  const isWanted = ({ mode, operator }: Line) =>
    modes.includes(mode) && (!isOnlyTavo || operator.name.startsWith('Tavo'));
  const network = known.get(key) ?? createNetwork(all.filter(({ trip }) => isWanted(trip.line)));
  known.set(key, network);
  return network;
}

function createNetwork(all: readonly Hop[]): Network {
  const hops = all.filter(({ trip }) => !trip.isCancelled);
  return {
    hops,
    cancelled: all.filter(({ trip }) => trip.isCancelled),
    reversed: turnAround(hops),
    byId: new Map(hops.map((hop) => [idOf(hop), hop])),
  };
}

/** Cancelled direct vehicles, shown so that nobody waits for them. */
function findCancelled({ cancelled }: Network, { from, to }: Question, start: number, end: number): Journey[] {
  const journeys = cancelled.flatMap((first) => {
    const access = from.get(first.from);
    const last = cancelled.find(
      ({ trip, call, to: stop }) => trip === first.trip && call >= first.call && to.has(stop),
    );
    if (access === undefined || !last) return [];
    const departure = first.departure - access;
    const arrival = last.arrival + (to.get(last.to) ?? 0);
    return departure >= start && departure <= end ? [{ rides: [{ from: first, to: last }], departure, arrival }] : [];
  });
  const byTrip = new Map(journeys.map((journey) => [journey.rides[0]?.from.trip, journey]));
  return [...byTrip.values()];
}

/** Closest to the requested time first. No journey has longer waits than necessary. */
export function findJourneys(question: Question): Journey[] {
  const { from, to, time, arriveBy, count } = question;
  const network = getNetwork(question);
  const { hops, reversed, byId } = network;
  const findLatestDeparture = (end: number) => {
    const found = findEarliestArrival(reversed, -end, to, from);
    return found && turnBack(found, byId);
  };

  const journeys: Journey[] = [];
  let next = time;
  while (journeys.length < count) {
    const start = arriveBy ? findLatestDeparture(next)?.departure : next;
    const rough = start === undefined ? undefined : findEarliestArrival(hops, start, from, to);
    // Both search directions end with this step, so that they find the same changes.
    const journey = rough && findLatestDeparture(rough.arrival);
    if (!journey) break;
    journeys.push(journey);
    next = arriveBy ? journey.arrival - 1 : journey.departure + 1;
  }
  const departures = journeys.map(({ departure }) => departure);
  const [first, last] = [arriveBy ? Math.min(...departures) : time, Math.max(...departures)];
  const direction = arriveBy ? -1 : 1;
  return [...journeys, ...findCancelled(network, question, first, last)].sort(
    (a, b) => direction * (a.departure - b.departure),
  );
}
