import { getModes } from '../location/places.ts';
import type { Routes } from '../router.ts';
import { getReferences } from '../travel/references.ts';
import { type Stop, stops } from '../travel/stops.ts';
import { isLarge } from './drawTile.ts';

/** `minLevel` is the zoom level from which the stop is shown. Small stops would overlap when zoomed out further. */
const toPoi = (stop: Stop) => {
  const modes = getModes(stop);
  const smallest = modes.includes('TRAIN') ? 9 : 12;
  return {
    id: stop.reference.code,
    name: stop.name,
    lat: stop.latitude,
    lon: stop.longitude,
    minLevel: isLarge(stop) ? 4 : smallest,
    maxLevel: 20,
    modes,
    externalReferences: getReferences(stop).map(({ code, origin }) => ({ id: code, origin })),
  };
};

export const poiRoutes: Routes = {
  'GET /location/poi/v1/global': () => ({ json: { poi: stops.filter(isLarge).map(toPoi) } }),

  'GET /location/poi/v1/region': ({ url }) => {
    const read = (name: string) => Number(url.searchParams.get(name));
    const isInside = ({ latitude, longitude }: Stop) =>
      Math.abs(latitude - read('latitude')) <= read('latitudeDelta') / 2 &&
      Math.abs(longitude - read('longitude')) <= read('longitudeDelta') / 2;
    return { json: { poi: stops.filter((stop) => !isLarge(stop) && isInside(stop)).map(toPoi) } };
  },
};
