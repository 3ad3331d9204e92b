import type { Routes } from '../router.ts';
import { lines } from '../travel/lines.ts';
import { getReferences } from '../travel/references.ts';
import { getDistance, type Position, readPosition, type Stop, stops } from '../travel/stops.ts';
import { findZoneOf } from './zones.ts';

const CATEGORIES = {
  TRAIN: 'railway-station',
  BUS: 'bus-stop',
  METRO: 'metro-station',
  TRAM: 'tram-station',
  WATER: 'ferry-stop',
} as const;

/** Addresses and sights without stops. */
export const otherPlaces = [
  { name: 'Karl Johans gate 22', town: 'Oslo', latitude: 59.9131, longitude: 10.7387 },
  { name: 'Pilestredet 30', town: 'Oslo', latitude: 59.9163, longitude: 10.7401 },
  { name: 'Operahuset', town: 'Oslo', latitude: 59.9075, longitude: 10.7531 },
  { name: 'Bryggen', town: 'Bergen', latitude: 60.3975, longitude: 5.3245 },
  { name: 'Nidarosdomen', town: 'Trondheim', latitude: 63.4269, longitude: 10.3969 },
  { name: 'Slottsskogen', town: 'Göteborg', latitude: 57.6854, longitude: 11.9424 },
].map(({ name, town, latitude, longitude }, index) => ({
  id: `place-${index}`,
  name,
  shortDescription: town,
  position: { latitude, longitude },
  categories: [] as { id: string }[],
  externalReferences: [] as { id: string; origin: string }[],
}));

export const getModes = (stop: Stop) => [
  ...new Set(lines.filter((line) => line.stops.some((call) => call.stop === stop)).map(({ mode }) => mode)),
];

function toPlace(stop: Stop) {
  const modes = getModes(stop);
  return {
    id: stop.reference.code,
    name: stop.name,
    shortDescription: stop.timezone === 'Europe/Oslo' ? 'Norge' : 'Sverige',
    position: { latitude: stop.latitude, longitude: stop.longitude },
    categories: modes.map((mode) => ({ id: CATEGORIES[mode] as string })),
    externalReferences: getReferences(stop).map(({ code, origin }) => ({ id: code, origin })),
  };
}

const places = [...stops.map(toPlace), ...otherPlaces];

/** Where season tickets for trains and for the operator's own buses are sold. */
const isServed: Record<string, (place: (typeof places)[number]) => boolean> = {
  GENERIC_TRAIN_NORWAY: ({ shortDescription, categories }) =>
    shortDescription === 'Norge' && categories.some(({ id }) => id === CATEGORIES.TRAIN),
  GENERIC_BUS_NORWAY: ({ shortDescription, externalReferences }) =>
    shortDescription === 'Norge' && externalReferences.some(({ origin }) => origin === 'TURNIT'),
};

/** The places that an operator serves, each with its zone. */
function getPlacesOf(filter: string | null) {
  if (!filter) return places;
  const serves = isServed[filter];
  if (serves) return places.filter(serves);
  return places.flatMap((place) => {
    const zone = findZoneOf(filter, place.position);
    if (zone === 'any') return isForSale(filter, place) ? place : [];
    if (!zone || place.externalReferences.length === 0) return [];
    const externalReferences = [...place.externalReferences, { id: zone.id, origin: 'TARIFF_ZONE' }];
    return { ...place, shortDescription: zone.name, externalReferences };
  });
}

/** Swedish season and flex tickets are only sold between stations that their sales system knows. */
const isForSale = (filter: string, { shortDescription, externalReferences }: (typeof places)[number]): boolean =>
  !filter.startsWith('TRAIN_SWEDEN') ||
  (shortDescription === 'Sverige' && externalReferences.some(({ origin }) => origin === 'SILVER_RAIL'));

/** Sorts names that start with the text before names that only contain it, then by distance. */
function findPlaces(query: string, filter: string | null, position?: Position) {
  const wanted = query.trim().toLowerCase();
  const rank = ({ name }: (typeof places)[number]) => (name.toLowerCase().startsWith(wanted) ? 0 : 1);
  return getPlacesOf(filter)
    .filter(({ name }) => name.toLowerCase().includes(wanted))
    .sort(
      (a, b) =>
        rank(a) - rank(b) || (position ? getDistance(position, a.position) - getDistance(position, b.position) : 0),
    )
    .slice(0, 12);
}

const NEAR = 3000;

export const placeRoutes: Routes = {
  'GET /location/places/autosuggest': ({ url }) => ({
    json: {
      suggestions: findPlaces(
        url.searchParams.get('query') ?? '',
        url.searchParams.get('operatorFilter'),
        readPosition(url.searchParams.get('position')),
      ),
    },
  }),

  'GET /location/places/v1/nearby': ({ url }) => {
    const code = url.searchParams.get('nsrCode');
    if (code) {
      const ownPlaces = getPlacesOf(url.searchParams.get('operatorFilter')).filter(({ externalReferences }) =>
        externalReferences.some(({ id }) => id === code),
      );
      // When stops are requested by code, their zones are in English.
      const results = ownPlaces.map((place) => ({
        ...place,
        shortDescription: place.shortDescription.replace('Sone', 'Zone'),
      }));
      return { json: { results } };
    }
    const position = readPosition(url.searchParams.get('position'));
    const near = position
      ? getPlacesOf(url.searchParams.get('operatorFilter'))
          .filter(({ externalReferences }) => externalReferences.length > 0)
          .map((place) => ({ place, metres: getDistance(position, place.position) }))
          .filter(({ metres }) => metres < NEAR)
          .sort((a, b) => a.metres - b.metres)
      : [];
    return { json: { results: near.slice(0, 5).map(({ place }) => place) } };
  },
};
