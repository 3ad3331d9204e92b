/** @jest-environment node */
import { createWorld } from '../createWorld.ts';
import { alternativeRoutes } from './alternatives.ts';
import { searchRoutes } from './search.ts';
import { getStop, stops } from './stops.ts';

interface Leg {
  id: string;
  mode: string;
  departureScheduled: string;
  arrivalScheduled: string;
  departureRealTime?: string;
  arrivalRealTime?: string;
  cancellationStatus?: string;
}
interface Itinerary {
  id: string;
  departure: string;
  arrival: string;
  legs: Leg[];
}

const world = createWorld(new Date('2026-12-22T09:00:00Z'));
const toPlace = (key: string) => {
  const { latitude, longitude, reference } = getStop(key);
  return { latitude, longitude, externalReferences: [{ id: reference.code, origin: reference.origin }] };
};
const find = (from: object, to: object, date: string, more = {}): Itinerary[] => {
  const body = { from, to, date, filter: {}, ...more };
  const answer = searchRoutes['POST /itinerary/api/travel-planner/search']?.({ body, world } as never);
  return (answer as { json: { suggestions: Itinerary[] } }).json.suggestions;
};
const time = (text: string) => Date.parse(text);

test('finds journeys from every stop at any hour, with connections that can be reached', () => {
  for (const [index, { key }] of stops.entries()) {
    const [from, to] = [toPlace(key), toPlace(stops[(index * 31 + 7) % stops.length]?.key ?? 'OSL')];
    const date = `2026-12-22T${String(index % 24).padStart(2, '0')}:20:00+01:00`;
    const journeys = find(from, to, date);
    expect([key, journeys.length]).toEqual([key, expect.any(Number)]);
    expect(journeys.length).toBeGreaterThan(0);
    for (const { departure, arrival, legs } of journeys) {
      const times = legs.flatMap((leg) => [
        time(leg.departureRealTime ?? leg.departureScheduled),
        time(leg.arrivalRealTime ?? leg.arrivalScheduled),
      ]);
      expect(times).toEqual([...times].sort((a, b) => a - b));
      expect([times[0], times.at(-1)]).toEqual([time(departure), time(arrival)]);
      expect(time(departure)).toBeGreaterThanOrEqual(time(date));
    }
    expect(find(from, to, date)).toEqual(journeys);
  }
});

test.each([
  ['before midnight', '2026-12-22T23:50:00+01:00', '2026-12-23T06:25:00+01:00', '2026-12-23T13:12:00+01:00'],
  [
    'the night that summer time begins',
    '2026-03-28T22:40:00+01:00',
    '2026-03-28T23:23:00+01:00',
    '2026-03-29T07:51:00+02:00',
  ],
  ['the night that it ends', '2026-10-24T22:40:00+02:00', '2026-10-24T23:23:00+02:00', '2026-10-25T05:51:00+01:00'],
])('finds the next journey overnight: %s', (_name, date, departure, arrival) => {
  expect(find(toPlace('OSL'), toPlace('BRG'), date)[0]).toMatchObject({ departure, arrival });
});

test.each([
  ['skips an hour', '2026-03-29T01:40:00+01:00', ['01:50+01', '03:05+02', '03:20+02']],
  ['gives one back', '2026-10-25T02:40:00+02:00', ['02:50+02', '02:05+01', '02:20+01']],
])('finds a bus every 15 minutes, also when the clock %s', (_name, date, departures) => {
  const found = find(toPlace('JBT'), toPlace('LYS'), date).map(({ departure }) =>
    departure.replace(/.*T|:00(?=\+)|:00$/g, ''),
  );
  expect(found.slice(0, 3)).toEqual(departures);
});

test('marks a train as cancelled today, but not tomorrow', () => {
  const getLines = (date: string) =>
    find(toPlace('OSL'), toPlace('DRM'), date).map(({ departure, legs }) => [
      departure.slice(11, 16),
      legs[0]?.cancellationStatus,
    ]);
  expect(getLines('2026-12-22T11:20:00+01:00')).toContainEqual(['11:25', 'FULLY_CANCELLED']);
  expect(getLines('2026-12-23T11:20:00+01:00')).not.toContainEqual([expect.anything(), 'FULLY_CANCELLED']);
});

test('finds only the operator’s own lines if the filter says so', () => {
  const filter = { operatorQuery: 'TAVO_ONLY' };
  expect(find(toPlace('JBT'), toPlace('LYS'), '2026-12-22T08:00:00+01:00', { filter })[0]?.legs).toMatchObject([
    { mode: 'WALK' },
    { mode: 'TRAIN', operator: { name: 'Tavo' } },
  ]);
});

test('finds journeys that arrive by a given time', () => {
  const journeys = find(toPlace('DRM'), toPlace('HAM'), '2026-12-22T12:05:00+01:00', { arriveBy: true });
  expect(journeys[0]).toMatchObject({ arrival: '2026-12-22T12:00:00+01:00' });
});

type Alternative = { itineraryId: string; leg: Leg };

const LEG = '/itinerary/api/travel-planner/itineraries/:itineraryId/legs/:legId';

/** Other departures of a leg, and the journey with one of them. */
function otherDepartures(itinerary: Itinerary, leg: Leg) {
  const ask = async (action: string, body = {}) => {
    const handler = alternativeRoutes[action.replace(' ', ` ${LEG}/`)];
    const answer = await handler?.({ world, body, params: { itineraryId: itinerary.id, legId: leg.id } } as never);
    return answer?.json;
  };
  return {
    find: async () => ((await ask('GET alternatives')) as { alternatives: Alternative[] }).alternatives,
    choose: async ({ itineraryId, leg: target }: Alternative) =>
      (await ask('POST replace', { targetItineraryId: itineraryId, targetLegId: target.id })) as Itinerary,
  };
}

test('fits the other legs to a newly chosen departure', async () => {
  const [journey] = find(toPlace('BLI'), toPlace('STV'), '2026-12-22T06:30:00+01:00');
  const { find: findOthers, choose } = otherDepartures(journey as Itinerary, journey?.legs.at(-1) as Leg);
  const alternatives = await findOthers();
  expect(alternatives.map(({ leg }) => leg.departureScheduled.slice(11, 16))).toEqual(['07:25', '11:25']);
  const chosen = alternatives[1] as Alternative;
  const changed = await choose(chosen);
  expect(changed).toMatchObject({ departure: expect.stringContaining('T11:05'), legs: expect.any(Array) });
  expect(changed.legs.at(-1)?.id).toBe(chosen.leg.id);
});

test('also offers later departures of a line that runs every ten minutes', async () => {
  const [journey] = find(toPlace('JBT'), toPlace('BLI'), '2026-12-22T18:00:00+01:00');
  const [leg] = journey?.legs ?? [];
  const alternatives = await otherDepartures(journey as Itinerary, leg as Leg).find();
  const isLater = ({ leg: other }: Alternative) => time(other.departureScheduled) > time(leg?.departureScheduled ?? '');
  expect([alternatives.length, alternatives.filter(isLater).length]).toEqual([12, 8]);
});

test('continues from another departure with a walk to the next stop if needed', async () => {
  const [journey] = find(toPlace('DRM'), toPlace('BLI'), '2026-12-22T11:00:00+01:00');
  const { find: findOthers, choose } = otherDepartures(journey as Itinerary, journey?.legs[0] as Leg);
  const changed = await choose((await findOthers()).at(-1) as Alternative);
  expect(changed.legs.map(({ mode }) => mode)).toEqual(['TRAIN', 'WALK', 'TRANSFER', 'METRO']);
});

test('begins at an address on foot; finds nothing far from all stops or back to the same place', () => {
  const address = { latitude: 59.9163, longitude: 10.7401, userQuery: { searchTerm: 'Pilestredet 30' } };
  const [journey] = find(address, toPlace('HAM'), '2026-12-22T08:00:00+01:00');
  expect(journey?.legs[0]).toMatchObject({ mode: 'WALK', from: { displayName: 'Pilestredet 30' } });
  expect(find(toPlace('HAM'), toPlace('HAM'), '2026-12-22T08:00:00+01:00')).toEqual([]);
  expect(find({ latitude: 62.1, longitude: 12.4 }, toPlace('HAM'), '2026-12-22T08:00:00+01:00')).toEqual([]);
});

test('finds a stop by its reference, without a position', () => {
  const withoutPosition = (key: string) => ({ ...toPlace(key), latitude: 0, longitude: 0 });
  const date = '2026-12-22T11:00:00+01:00';
  const known = find(toPlace('OSL'), toPlace('HAM'), date);
  expect(find(withoutPosition('OSL'), withoutPosition('HAM'), date)).toEqual(known);
  expect(known.length).toBeGreaterThan(0);
});
