import moment from 'moment-timezone';
import { type Line, lines } from './lines.ts';
import type { Stop } from './stops.ts';

/** One run of a line. Times are minutes since 1970. */
export interface Trip {
  id: string;
  line: Line;
  /** The day it starts, as YYYY-MM-DD. */
  date: string;
  /** By the timetable. */
  calls: readonly { stop: Stop; time: number }[];
  /** Minutes that it runs late. */
  delay: number;
  isCancelled: boolean;
  /** Whether a bus runs in the train's place. */
  isReplaced: boolean;
}

/** A ride from one stop to the next, at the times at which it really runs. */
export interface Hop {
  trip: Trip;
  /** The call at which it begins; it ends at the next. */
  call: number;
  from: string;
  to: string;
  departure: number;
  arrival: number;
}

/** Between 0 and 1, always the same for the same text. */
export function getChance(text: string): number {
  let hash = 2166136261;
  for (const character of text) hash = Math.imul(hash ^ character.charCodeAt(0), 16777619);
  hash = Math.imul(hash ^ (hash >>> 15), 2246822507);
  hash = Math.imul(hash ^ (hash >>> 13), 3266489909);
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
}

function createTrip(line: Line, isBack: boolean, start: number, date: string, midnight: number): Trip {
  const length = line.stops.at(-1)?.minute ?? 0;
  const outward = line.stops.map(({ stop, minute }) => ({ stop, time: midnight + start + minute }));
  const calls = isBack
    ? line.stops.map(({ stop, minute }) => ({ stop, time: midnight + start + length - minute })).reverse()
    : outward;
  const id = `${line.id}-${isBack ? 'b' : 'a'}-${date}-${start}`;
  const chance = getChance(id);
  return {
    id,
    line,
    date,
    calls,
    delay: chance < 0.15 ? 1 + Math.floor(chance * 60) : 0,
    isCancelled: chance > 0.97,
    isReplaced: line.mode === 'TRAIN' && length < 120 && chance > 0.93 && chance <= 0.97,
  };
}

const hopsOfDay = new Map<string, Hop[]>();

function getHopsOfDay(date: string): Hop[] {
  const known = hopsOfDay.get(date);
  if (known) return known;
  // Timetables count from twelve hours before noon, so that the clocks may change during the night.
  const midnight = moment.tz(`${date} 12:00`, 'Europe/Oslo').valueOf() / 60_000 - 12 * 60;
  const trips = lines.flatMap((line) => [
    ...line.out.map((start) => createTrip(line, false, start, date, midnight)),
    ...line.back.map((start) => createTrip(line, true, start, date, midnight)),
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
  hopsOfDay.set(date, hops);
  return hops;
}

const hopsAround = new Map<string, Hop[]>();

/** All rides from the day before to two days after the given minute, by departure. */
export function getHops(minute: number): Hop[] {
  const day = moment.tz(minute * 60_000, 'Europe/Oslo').format('YYYY-MM-DD');
  const known = hopsAround.get(day);
  if (known) return known;
  const days = [-2, -1, 0, 1, 2].map((offset) => moment.utc(day).add(offset, 'day').format('YYYY-MM-DD'));
  const hops = days.flatMap(getHopsOfDay).sort((a, b) => a.departure - b.departure);
  hopsAround.set(day, hops);
  return hops;
}
