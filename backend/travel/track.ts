import { lines } from './lines.ts';
import { getDistance, type Position, type Stop } from './stops.ts';
import { getPseudoRandom } from './timetable.ts';

const METRES_A_BEND = 2500;
const MOST_BENDS = 14;

/** A slightly bent line between neighbouring stops, the same in both directions. */
function bend(from: Stop, to: Stop): Position[] {
  if (from.key > to.key) return bend(to, from).reverse();
  const count = Math.min(MOST_BENDS, Math.max(2, Math.round(getDistance(from, to) / METRES_A_BEND)));
  const lean = getPseudoRandom(`${from.key} ${to.key}`) * 0.16 - 0.08;
  const [height, width] = [to.latitude - from.latitude, to.longitude - from.longitude];
  return Array.from({ length: count + 1 }, (_, index) => {
    const part = index / count;
    const aside = lean * (Math.sin(Math.PI * part) + 0.4 * Math.sin(4 * Math.PI * part));
    return {
      latitude: from.latitude + part * height - (aside * width) / 2,
      longitude: from.longitude + part * width + aside * height * 2,
    };
  });
}

/** All stops between the two, taken from the line with the most stops there. */
function getPassed(from: Stop, to: Stop, mode: string): Stop[] {
  const ways = lines
    .filter((line) => line.mode === mode)
    .map(({ stops }) => {
      const [start, end] = [from, to].map((wanted) => stops.findIndex(({ stop }) => stop === wanted)) as [
        number,
        number,
      ];
      if (start < 0 || end < 0) return [];
      const way = stops.slice(Math.min(start, end), Math.max(start, end) + 1).map(({ stop }) => stop);
      return start < end ? way : way.reverse();
    });
  return ways.reduce((most, way) => (way.length > most.length ? way : most), [from, to]);
}

const known = new Map<string, Position[]>();

/** The path of a vehicle between two consecutive calls. */
export function getTrack(from: Stop, to: Stop, mode: string): Position[] {
  const key = `${from.key} ${to.key} ${mode}`;
  const track = known.get(key) ?? join(getPassed(from, to, mode), bend);
  known.set(key, track);
  return track;
}

/** Connects all stops to one path, without duplicate points where two parts meet. */
export const join = (stops: readonly Stop[], connect: (from: Stop, to: Stop) => Position[]): Position[] =>
  stops.slice(1).flatMap((stop, index) => connect(stops[index] as Stop, stop).slice(index > 0 ? 1 : 0));
