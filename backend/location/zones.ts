import type { Routes } from '../router.ts';
import { getDistance, type Position } from '../travel/stops.ts';

interface Zone {
  id: string;
  name: string;
}

interface Area extends Position {
  /** The operator's filter in the search for places. */
  filter: string;
  /** The zones from the centre outwards; `radius` is in metres. */
  rings: (Zone & { radius: number })[];
}

/** The areas of the local operators. */
const areas: Area[] = [
  {
    ...{ filter: 'VOVAV', latitude: 59.9139, longitude: 10.7522 },
    rings: [
      { id: 'RUT:TariffZone:1', name: 'Sone 1', radius: 8_000 },
      { id: 'RUT:TariffZone:2V', name: 'Sone 2V', radius: 20_000 },
      { id: 'RUT:TariffZone:12', name: 'Sone 12', radius: 35_000 },
    ],
  },
  {
    ...{ filter: 'SKYSS_ZONE_TICKETS', latitude: 60.3913, longitude: 5.3221 },
    rings: [
      { id: 'SKY:TariffZone:A', name: 'Sone A', radius: 25_000 },
      { id: 'SKY:TariffZone:B', name: 'Sone B', radius: 60_000 },
    ],
  },
  {
    ...{ filter: 'BRAKAR', latitude: 59.7441, longitude: 10.2045 },
    rings: [{ id: 'BRA:TariffZone:1', name: 'Sone Drammen', radius: 20_000 }],
  },
  {
    ...{ filter: 'KOLUMBUS', latitude: 58.97, longitude: 5.7331 },
    rings: [{ id: 'KOL:TariffZone:1', name: 'Sone Nord-Jæren', radius: 30_000 }],
  },
];

/** Season tickets are valid in the same zones. */
const toAreaFilter = (filter: string) => (filter === 'SKYSS_SEASON_TICKETS' ? 'SKYSS_ZONE_TICKETS' : filter);

const findZone = ({ rings, ...middle }: Area, position: Position): Zone | undefined => {
  const distance = getDistance(middle, position);
  const ring = rings.find(({ radius }) => distance < radius);
  return ring && { id: ring.id, name: ring.name };
};

/** The operator's zone for a position; undefined outside its area. "any" if the filter isn't a local operator's. */
export function findZoneOf(filter: string, position: Position): Zone | 'any' | undefined {
  const area = areas.find((one) => one.filter === toAreaFilter(filter));
  return area ? findZone(area, position) : 'any';
}

export const getZones = (filter: string): Zone[] =>
  (areas.find((area) => area.filter === toAreaFilter(filter))?.rings ?? []).map(({ id, name }) => ({ id, name }));

export const zoneRoutes: Routes = {
  /** Outside the local operators' areas there are only trains. */
  'GET /location/geolocation': ({ url }) => {
    const [latitude = 0, longitude = 0] = (url.searchParams.get('position') ?? '').split(',').map(Number);
    return { json: areas.find((area) => findZone(area, { latitude, longitude }))?.filter ?? 'GENERIC_TRAIN_NORWAY' };
  },
  'GET /location/tariff-zones': ({ url }) => ({
    json: { zones: getZones(url.searchParams.get('operatorFilter') ?? '') },
  }),
};
