import { otherPlaces } from '../location/places.ts';
import { type Street, streets } from '../map/streets.ts';
import { getDistance, type Position, stops } from '../travel/stops.ts';

export interface Address extends Position {
  street: string;
  houseNumber: string;
  district: string;
  postalCode: string;
}

/** Metres from one house to the next. */
const HOUSE = 12;

const getLength = ({ from, to }: Street) => getDistance(from, to);

const towns = [...new Set(streets.map(({ town }) => town))];

function toAddress(street: Street, number: number): Address {
  const part = ((number - 0.5) * HOUSE) / getLength(street);
  return {
    street: street.name,
    houseNumber: String(number),
    district: street.town,
    postalCode: String(100 + 100 * towns.indexOf(street.town) + 50).padStart(4, '0'),
    latitude: street.from.latitude + part * (street.to.latitude - street.from.latitude),
    longitude: street.from.longitude + part * (street.to.longitude - street.from.longitude),
  };
}

const countHouses = (street: Street) => Math.max(1, Math.floor(getLength(street) / HOUSE));

/** The street's house that is closest to a position, and its distance. */
function getNearestHouse(street: Street, position: Position): { address: Address; metres: number } {
  const { from, to } = street;
  // Streets run either north to south or east to west.
  const isNorthward = Math.abs(to.latitude - from.latitude) > Math.abs(to.longitude - from.longitude);
  const axis = isNorthward ? 'latitude' : 'longitude';
  const part = (position[axis] - from[axis]) / (to[axis] - from[axis]);
  const number = Math.min(Math.max(Math.floor((part * getLength(street)) / HOUSE) + 1, 1), countHouses(street));
  const address = toAddress(street, number);
  return { address, metres: getDistance(position, address) };
}

/** The addresses that the journey search knows by name. */
const knownDoors = otherPlaces.flatMap(({ name, position }) => {
  const [, street, houseNumber] = /^(.+) (\d+)$/.exec(name) ?? [];
  return street && houseNumber ? { street, houseNumber, ...position } : [];
});

/** The address closest to a position, as shown on the map. */
export function findAddress(position: Position): Address {
  const { address } = streets
    .map((street) => getNearestHouse(street, position))
    .reduce((best, one) => (one.metres < best.metres ? one : best));
  return { ...address, ...knownDoors.find((door) => getDistance(door, position) < HOUSE) };
}

const MOST = 12;
const OSLO: Position = { latitude: 59.9109, longitude: 10.7529 };

const toPair = ({ latitude, longitude }: Position) => [latitude, longitude];

/** Finds houses in streets that start with the query, closest first, and stations. */
export function findPlaces(query: string, near: Position = OSLO) {
  const [, name = '', number] = /^(.*?)\s*(\d*)$/.exec(query.trim().toLowerCase()) ?? [];
  const found = streets
    .filter((street) => name !== '' && street.name.toLowerCase().startsWith(name))
    .map((street) => ({ street, nearest: getNearestHouse(street, near) }))
    .sort((a, b) => a.nearest.metres - b.nearest.metres)
    .slice(0, number ? MOST : 4);
  const houses = found.flatMap(({ street }) => {
    const numbers = number ? [Number(number)] : [1, 5, 12];
    return numbers.filter((one) => one > 0 && one <= countHouses(street)).map((one) => toAddress(street, one));
  });
  const stations = stops.filter((stop) => name !== '' && stop.name.toLowerCase().startsWith(name));
  return [
    ...stations.map((stop) => ({
      resultType: 'place',
      id: stop.reference.code,
      title: stop.name,
      vicinity: findAddress(stop).district,
      position: toPair(stop),
    })),
    ...houses.map((address) => ({
      resultType: 'houseNumber',
      id: `${address.street}-${address.houseNumber}-${address.postalCode}`,
      title: `${address.street} ${address.houseNumber}`,
      vicinity: `${address.postalCode} ${address.district}`,
      position: toPair(address),
    })),
  ].slice(0, MOST);
}
