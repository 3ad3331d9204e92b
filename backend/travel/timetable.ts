import moment from 'moment-timezone';
import { type Line, lines } from './lines.ts';
import type { Stop } from './stops.ts';

/** One run of a line. Times are minutes since 1970. */
export interface Trip {
  id: string;
  line: Line;
  /** The day it starts, as YYYY-MM-DD. */
  date: string;
  /** The scheduled times. */
  calls: readonly { stop: Stop; time: number }[];
  /** Minutes that it runs late. */
  delay: number;
  isCancelled: boolean;
  /** Whether a bus runs in the train's place. */
  isReplaced: boolean;
}

/** The part of a trip between two consecutive stops, with its real times. */
export interface Hop {
  trip: Trip;
  /** The index of the call at which it starts. */
  call: number;
  from: string;
  to: string;
  departure: number;
  arrival: number;
}

/** Pseudo-random, from 0 to 1, and always the same for the same text. */
export function getPseudoRandom(text: string): number {
  let hash = 2166136261;
  for (const character of text) hash = Math.imul(hash ^ character.charCodeAt(0), 16777619);
  hash = Math.imul(hash ^ (hash >>> 15), 2246822507);
  hash = Math.imul(hash ^ (hash >>> 13), 3266489909);
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
}

interface Start {
  /** The clock time in minutes after midnight. */
  clock: number;
  /** Minutes since 1970. */
  time: number;
  /** Whether it is the second time that day, because summer time has ended. */
  isRepeated: boolean;
}

/** Norway's offset from UTC in minutes. */
export const getClockOffset = (minute: number) => moment.tz(minute * 60_000, 'Europe/Oslo').utcOffset();

/**
 * Finds the moments when the clock shows a time on a day. Usually there is one; when the clocks change, there can be
 * none or two.
 */
function createClock(date: string): (clock: number) => Start[] {
  const day = Date.parse(date) / 60_000;
  const morning = getClockOffset(day - 120);
  const evening = getClockOffset(day + 1320);
  if (morning === evening) return (clock) => [{ clock, time: day + clock - morning, isRepeated: false }];
  return (clock) =>
    [morning, evening]
      .map((offset) => ({ offset, time: day + clock - offset }))
      .filter(({ offset, time }) => getClockOffset(time) === offset)
      .map(({ time }, index) => ({ clock, time, isRepeated: index > 0 }));
}

interface TripStart extends Start {
  date: string;
  isBack: boolean;
  /** Whether delays and cancellations are already known. */
  isLive: boolean;
}

function createTrip(line: Line, { date, clock, time: start, isRepeated, isBack, isLive }: TripStart): Trip {
  const length = line.stops.at(-1)?.minute ?? 0;
  const calls = line.stops.map(({ stop, minute }) => ({ stop, time: start + (isBack ? length - minute : minute) }));
  if (isBack) calls.reverse();
  const id = `${line.id}-${isBack ? 'b' : 'a'}-${date}-${clock}${isRepeated ? '-again' : ''}`;
  const chance = getPseudoRandom(id);
  return {
    id,
    line,
    date,
    calls,
    delay: isLive && chance < 0.15 ? 1 + Math.floor(chance * 60) : 0,
    isCancelled: isLive && chance > 0.97,
    isReplaced: line.mode === 'TRAIN' && length < 120 && chance > 0.93 && chance <= 0.97,
  };
}

const hopsOfDay = new Map<string, Hop[]>();

function getHopsOfDay(date: string, today: string): Hop[] {
  const isLive = date <= today;
  const key = `${date} ${isLive}`;
  const known = hopsOfDay.get(key);
  if (known) return known;
  const getStarts = createClock(date);
  const trips = lines.flatMap((line) => [
    ...line.out.flatMap(getStarts).map((start) => createTrip(line, { ...start, date, isBack: false, isLive })),
    ...line.back.flatMap(getStarts).map((start) => createTrip(line, { ...start, date, isBack: true, isLive })),
  ]);
  const hops = trips.flatMap((trip) =>
    trip.calls.slice(1).map(({ stop, time }, call): Hop => {
      const { stop: from, time: departure } = trip.calls[call] as Trip['calls'][number];
      return {
        trip,
        call,
        from: from.key,
        to: stop.key,
        departure: departure + trip.delay,
        arrival: time + trip.delay,
      };
    }),
  );
  hopsOfDay.set(key, hops);
  return hops;
}

const hopsAround = new Map<string, Hop[]>();

const getDate = (minute: number) => moment.tz(minute * 60_000, 'Europe/Oslo').format('YYYY-MM-DD');

/**
 * All hops from two days before to two days after the given minute, by departure. Delays and cancellations are only
 * known for trips that start on the day of `now` or earlier.
 */
export function getHops(minute: number, now: number): Hop[] {
  const [day, today] = [getDate(minute), getDate(now)];
  const key = `${day} ${today}`;
  const known = hopsAround.get(key);
  if (known) return known;
  const days = [-2, -1, 0, 1, 2].map((offset) => moment.utc(day).add(offset, 'day').format('YYYY-MM-DD'));
  const hops = days.flatMap((date) => getHopsOfDay(date, today)).sort((a, b) => a.departure - b.departure);
  hopsAround.set(key, hops);
  return hops;
}

export const findTrip = (id: string, date: string, now: number): Trip | undefined =>
  getHopsOfDay(date, getDate(now)).find(({ trip }) => trip.id === id)?.trip;
