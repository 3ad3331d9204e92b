import { getDistance, type Position, type Stop, stops } from '../travel/stops.ts';

/** Metres from a stop to the edge of the built-up area around it. */
export const TOWN_RADIUS = 1100;
const SAME_TOWN = 9000;
/** Metres between parallel streets. */
const BLOCK = { along: 130, across: 190 };

const NAMES =
  `Bjørke Kirke Skole Stor Strand Mølle Fjell Elve Rosen Linde Sjø Havne Torg Bru Skog Eng Bakke Lund Ekorn Furu Gran
Hage Kloster Prest Smed Tog Ugle Vinkel Solbakk Tårn Myr Hassel Rogn Heggeli Kanal Festning Handels Sten Lyng Måke`.split(
    /\s+/,
  );
const ORDERS = ['', 'Nedre ', 'Øvre ', 'Vestre ', 'Østre ', 'Nordre ', 'Søndre ', 'Lille ', 'Gamle ', 'Nye '];

export interface Street {
  name: string;
  town: string;
  from: Position;
  to: Position;
}

interface Town {
  center: Stop;
  stops: Stop[];
}

const towns: Town[] = [];
for (const stop of stops) {
  const town = towns.find(({ center }) => getDistance(center, stop) < SAME_TOWN);
  if (town) town.stops.push(stop);
  else towns.push({ center: stop, stops: [stop] });
}

const METRES_A_DEGREE = 111_195;

/** Converts to metres east and north of the town's centre, and back. */
const toPlane = ({ center }: Town, { latitude, longitude }: Position) => ({
  x: (longitude - center.longitude) * METRES_A_DEGREE * Math.cos((center.latitude * Math.PI) / 180),
  y: (latitude - center.latitude) * METRES_A_DEGREE,
});
const toPosition = ({ center }: Town, x: number, y: number): Position => ({
  latitude: center.latitude + y / METRES_A_DEGREE,
  longitude: center.longitude + x / (METRES_A_DEGREE * Math.cos((center.latitude * Math.PI) / 180)),
});

/** The parts of a straight street that lie within the circles around the stops. */
function getBuiltParts(middles: readonly { at: number; along: number }[], offset: number): [number, number][] {
  const parts = middles
    .map(({ at, along }) => ({ along, half: Math.sqrt(TOWN_RADIUS ** 2 - (at - offset) ** 2) }))
    .filter(({ half }) => half > BLOCK.along)
    .map(({ along, half }): [number, number] => [along - half, along + half])
    .sort(([a], [b]) => a - b);
  return parts.reduce<[number, number][]>((joined, [start, end]) => {
    const last = joined.at(-1);
    if (last && start <= last[1]) last[1] = Math.max(last[1], end);
    else joined.push([start, end]);
    return joined;
  }, []);
}

/** Streets that run north are called "gata", those that run east "veien", so that names are unique in a town. */
function buildStreets(town: Town): Street[] {
  const points = town.stops.map((stop) => toPlane(town, stop));
  return [true, false].flatMap((isStreet) => {
    const middles = points.map(({ x, y }) => (isStreet ? { at: x, along: y } : { at: y, along: x }));
    const step = isStreet ? BLOCK.across : BLOCK.along;
    const first = Math.ceil((Math.min(...middles.map(({ at }) => at)) - TOWN_RADIUS) / step);
    const last = Math.floor((Math.max(...middles.map(({ at }) => at)) + TOWN_RADIUS) / step);
    return Array.from({ length: last - first + 1 }, (_, index) => {
      // Shifted by half a block, so that the station is between two streets.
      const offset = (first + index + 0.5) * step;
      const order = ORDERS[Math.floor(index / NAMES.length) % ORDERS.length] ?? '';
      const name = `${order}${NAMES[index % NAMES.length]}${isStreet ? 'gata' : 'veien'}`;
      return getBuiltParts(middles, offset).map(([start, end]) => ({
        name,
        town: town.center.name.replace(/ (S|C|stasjon)$/, ''),
        from: isStreet ? toPosition(town, offset, start) : toPosition(town, start, offset),
        to: isStreet ? toPosition(town, offset, end) : toPosition(town, end, offset),
      }));
    }).flat();
  });
}

/** Invented streets around every stop, for the map and for addresses. */
export const streets: readonly Street[] = towns.flatMap(buildStreets);
