/*
 * Loads the stops drawn on the map, either the global set or those of one region, and checks them
 * before they reach the map. Both exported functions build a path for `fetchPois`, which fetches
 * and decodes. Callers get an array in either case, so they can't tell a failure from a region
 * without stops.
 */
import { type DecodedValue, type Decoder, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { lenientArray } from '../../../core/decoding/recovery';
import { baseFetch } from '../../../core/http/baseFetch';
import { buildSettings } from '../../../platform/buildSettings';
import type { MapRegion } from '../../../platform/map/mapTypes';
import { LegMode } from '../../../travel/legs/LegMode';

const { failover, number, object, oneOf, string } = JsonDecoder;

/**
 * The limits themselves are valid, and NaN fails because its comparison is false.
 */
const isLatitude = (value: number) => Math.abs(value) <= 90;
const isLongitude = (value: number) => Math.abs(value) <= 180;
/**
 * Decodes a number first and then checks its range, so a latitude of 590 fails like a missing one.
 */
const within = (isValid: (value: number) => boolean): Decoder<number> =>
  number.chain((value) => (isValid(value) ? JsonDecoder.succeed : JsonDecoder.fail(`${value} is no coordinate`)));

const PoiDecoder = object(
  {
    id: oneOf([string, number.map(String)], 'PoiIdDecoder'),
    name: string,
    lat: within(isLatitude),
    lon: within(isLongitude),
    /** The zoom levels at which the stop is visible. */
    minLevel: number,
    maxLevel: number,
    modes: failover([], lenientArray(JsonDecoder.enumeration(LegMode, 'PoiModeDecoder'), 'PoiModesDecoder')),
    externalReferences: failover(
      [],
      lenientArray(object({ id: string, origin: string }, 'PoiReferenceDecoder'), 'PoiReferencesDecoder'),
    ),
  },
  'PoiDecoder',
);

/** A stop or station on the map. */
export type Poi = DecodedValue<typeof PoiDecoder>;

/** Invalid points are dropped, because the map would crash on them. */
const AnswerDecoder = object({ poi: lenientArray(PoiDecoder, 'PoisDecoder') }, 'PoiAnswerDecoder');

/** Empty after a failure: the map is useful without stops. */
async function fetchPois(path: string): Promise<Poi[]> {
  try {
    const answer = AnswerDecoder.decode(await baseFetch(`${buildSettings.BASE_URL}/location/poi/v1/${path}`));
    // An answer of the wrong shape ends here, and a rejected request in the `catch`.
    return answer.isOk ? answer.value.poi : [];
  } catch {
    return [];
  }
}

export const fetchGlobalPois = (): Promise<Poi[]> => fetchPois('global');

export async function fetchPoiForRegion(region: MapRegion | undefined): Promise<Poi[]> {
  // Without a region there is nothing to ask for, so no request is made.
  if (!region) return [];
  const keys = ['latitude', 'latitudeDelta', 'longitude', 'longitudeDelta'] as const;
  return fetchPois(`region?${keys.map((key) => `${key}=${region[key]}`).join('&')}`);
}
