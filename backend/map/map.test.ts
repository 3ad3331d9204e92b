/** @jest-environment node */
import { decodePolylines } from '../../app/screens/map/drawing/decodePolylines.ts';
import { createWorld } from '../createWorld.ts';
import { searchRoutes } from '../travel/search.ts';
import { getDistance, getStop, type Position } from '../travel/stops.ts';
import { trainPositionRoutes } from '../travel/trainPositions.ts';
import { poiRoutes } from './pois.ts';
import { tileRoutes } from './tiles.ts';

interface Ride {
  mode: string;
  shape: string;
  serviceJourney: { id: string; startDate: string; shape: string };
}

const routes = { ...searchRoutes, ...trainPositionRoutes, ...poiRoutes, ...tileRoutes };
// biome-ignore lint/suspicious/noExplicitAny: answers of many forms
const ask = (route: string, call: object): any => routes[route]?.(call as never);

const findRide = (now: string, from: string, to: string): Ride => {
  const toPlace = (key: string) => {
    const { latitude, longitude, reference } = getStop(key);
    return { latitude, longitude, externalReferences: [{ id: reference.code, origin: reference.origin }] };
  };
  const body = { from: toPlace(from), to: toPlace(to), date: now, filter: {} };
  const { json } = ask('POST /itinerary/api/travel-planner/search', { body, world: createWorld(new Date(now)) });
  return json.suggestions[0].legs.find(({ mode }: Ride) => mode === 'TRAIN');
};

const hasPoint = (path: Position[], { latitude, longitude }: Position) =>
  path.some((point) => point.latitude === latitude && point.longitude === longitude);

test('draws a ride as part of the train’s whole route, and moves the train along this route', () => {
  const { shape, serviceJourney } = findRide('2026-12-22T11:00:00+01:00', 'OSL', 'LHM');
  const [ride, run] = [shape, serviceJourney.shape].map(decodePolylines) as [Position[], Position[]];
  expect(ride.length).toBeLessThan(run.length);
  expect(ride.every((point) => hasPoint(run, point))).toBe(true);

  const serviceJourneys = [
    { serviceJourneyId: serviceJourney.id, date: serviceJourney.startDate },
    { serviceJourneyId: 'unknown', date: serviceJourney.startDate },
  ];
  const distances = ['11:55', '12:10', '12:40'].map((time) => {
    const world = createWorld(new Date(`2026-12-22T${time}:00+01:00`));
    const { json } = ask('POST /itinerary/api/travel-planner/train-positions', { body: { serviceJourneys }, world });
    const [known, unknown] = json.trainLocations;
    expect(unknown).toBeNull();
    expect(Math.min(...run.map((point) => getDistance(point, known.gps)))).toBeLessThan(3000);
    return getDistance(known.gps, getStop('LHM'));
  });
  expect(distances).toEqual([...distances].sort((a, b) => b - a));
  expect(new Set(distances).size).toBe(3);
});

test('no stop is on the map twice', () => {
  const whole = 'http://x/?latitude=62&latitudeDelta=30&longitude=12&longitudeDelta=40';
  const global = ask('GET /location/poi/v1/global', {}).json.poi;
  const inRegion = ask('GET /location/poi/v1/region', { url: new URL(whole) }).json.poi;
  const ids = [...global, ...inRegion].map(({ id }: { id: string }) => id);
  expect(new Set(ids).size).toBe(ids.length);
});

test('draws map tiles with stops and, when zoomed in, streets', () => {
  const draw = (zoom: number, x: number, y: number) => {
    const { html, headers } = ask('GET /location/tiles/map/:zoom/:x/:y', { params: { zoom, x, y } });
    expect(headers['Content-Type']).toBe('image/svg+xml');
    return html;
  };
  expect(draw(5, 16, 9)).toMatch(/>Oslo S</);
  expect(draw(16, 34725, 19066)).toMatch(/(gata|veien)</);
  expect(() => draw(50, 1, 1)).toThrow('no such tile');
});
