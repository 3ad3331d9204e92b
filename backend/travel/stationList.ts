/*
 * Builds the list of stations. Stops with a train or bus line come first and are worked out once,
 * when the module loads. A closed station follows and then, for a world marked by addManyStations,
 * numbered entries that fill the list up to the size stored for it.
 */
import type { Routes } from '../router.ts';
import type { World } from '../world.ts';
import { lines } from './lines.ts';
import { type Stop, stops } from './stops.ts';

/** Other names that travellers may type. */
const ALIASES: Record<string, string[]> = { OSL: ['Oslo sentralstasjon'], GAR: ['Gardermoen'] };
const PRIORITY = ['OSL', 'BRG', 'TRD', 'STV', 'STH', 'GBG'];

/**
 * Stops are compared by identity, so lines must refer to the very objects in `stops`.
 */
const serves = (mode: string, stop: Stop) =>
  lines.some((line) => line.mode === mode && line.stops.some((call) => call.stop === stop));

/**
 * `more` is spread last, so it overrides the defaults. Without an nsrCode, the key is left out
 * altogether.
 */
const station = (id: string, name: string, nsrCode: string | undefined, more: object = {}) => ({
  id,
  name,
  ...(nsrCode && { nsrCode }),
  country: 'NO',
  location: { latitude: 59.9, longitude: 10.7 },
  aliases: [] as string[],
  message: '',
  active: true,
  priority: false,
  type: 'Togstasjon',
  administrativePlace: {},
  ...more,
});

/** Only Norwegian stations have a number in the register. */
const served = stops
  .filter((stop) => serves('TRAIN', stop) || serves('BUS', stop))
  .map((stop) => {
    const { key, name, latitude, longitude, reference } = stop;
    return station(key, name, reference.origin === 'NSR' ? reference.code : undefined, {
      country: stop.timezone === 'Europe/Oslo' ? 'NO' : 'SE',
      location: { latitude, longitude },
      aliases: ALIASES[key] ?? [],
      priority: PRIORITY.includes(key),
      type: serves('TRAIN', stop) ? 'Togstasjon' : 'BUS',
    });
  });

const closed = station('OSV', 'Oslo Vestbanen', 'NSR:StopPlace:59990', { active: false });

/**
 * The size belongs to one world, so other worlds keep the short list, and the weak key lets a
 * discarded world be freed.
 */
const sizes = new WeakMap<World, number>();

/** As many stations as in the real list. */
export const addManyStations = (world: World): void => void sizes.set(world, 20_000);

function getStations(world: World) {
  // The 1 is the closed station: with 70 served stops, 19,929 entries are added to reach 20,000.
  // Without a stored size the difference is negative and becomes 0.
  const missing = Math.max(0, (sizes.get(world) ?? 0) - served.length - 1);
  const others = Array.from({ length: missing }, (_, index) =>
    station(`B${index}`, `Holdeplass ${index} Nedre bygd`, `NSR:StopPlace:${60_000 + index}`, {
      type: 'BUS',
      administrativePlace: { municipalityName: 'Nedre bygd' },
    }),
  );
  return [...served, closed, ...others];
}

export const stationListRoutes: Routes = {
  'GET /itinerary/api/stops': ({ world }) => ({ json: getStations(world) }),
};
