/** @jest-environment node */
import { createWorld } from '../createWorld.ts';
import { searchRoutes } from './search.ts';
import { stopPlaceJourneyRoutes } from './stopPlaceJourneys.ts';
import { getStop, stops } from './stops.ts';

/**
 * This is the same moment as `startTime`, 11:00 in Oslo. Trips of that day are therefore live, and
 * the search and the boards must also agree on delays and cancellations.
 */
const world = createWorld(new Date('2026-12-22T10:00:00Z'));
const startTime = '2026-12-22T11:00:00+01:00';
const toReferences = (key: string) => {
  const { code, origin } = getStop(key).reference;
  return [{ id: code, origin }];
};

// biome-ignore lint/suspicious/noExplicitAny: read as the app would, which checks every field
function ask(path: string, body: object): any {
  // The handlers are called directly, so an HttpError reaches the test as a thrown error. An
  // unknown path gives undefined.
  const handler = { ...searchRoutes, ...stopPlaceJourneyRoutes }[`POST /itinerary/api/travel-planner/${path}`];
  const answer = handler?.({ body, world } as never) as { json: unknown } | undefined;
  return answer?.json;
}
const getBoard = (key: string, side = 'DEPARTURES', includeModes: string[] = []) =>
  ask('stop-place/journeys', { references: toReferences(key), startTime, includeModes, departuresOrArrivals: side });

test.each([
  ['OSL', 'DRM'],
  ['JBT', 'MAJ'],
  ['STH', 'GBG'],
])('the boards of %s and %s show the same train as the search', (from, to) => {
  const place = (key: string) => ({ ...getStop(key), externalReferences: toReferences(key) });
  const { suggestions } = ask('search', { from: place(from), to: place(to), date: startTime, filter: {} });
  // With a single leg, one trip serves both ends, so its id can be looked up on both boards.
  const direct = suggestions.map(({ legs }: { legs: object[] }) => legs).filter(({ length }: object[]) => length === 1);
  expect(direct.length).toBeGreaterThan(0);
  // Flattens the quays into journeys and copies each quay's platform onto them, as a journey
  // doesn't carry it itself.
  const find = (key: string, side: 'departures' | 'arrivals', id: string) =>
    getBoard(key, side.toUpperCase()).quays.flatMap((quay: Record<string, { serviceJourneyId: string }[]>) =>
      (quay[side] ?? [])
        .filter(({ serviceJourneyId }) => serviceJourneyId === id)
        .map((journey) => ({ ...journey, platform: quay.platform })),
    );
  const [leg] = direct[0];
  const common = { line: leg.line, cancellation: leg.cancellationStatus === 'FULLY_CANCELLED' };
  // The board writes "Spor" before the track number. A leg without a platform skips this check.
  const track = leg.from.platform ? { platform: `Spor ${leg.from.platform}` } : {};
  // Matching against an array also checks its length, so the trip must be on the board exactly
  // once.
  expect(find(from, 'departures', leg.serviceJourney.id)).toMatchObject([
    { ...common, ...track, scheduledTime: leg.departureScheduled, realTime: leg.departureRealTime },
  ]);
  expect(find(to, 'arrivals', leg.serviceJourney.id)).toMatchObject([
    { ...common, scheduledTime: leg.arrivalScheduled, realTime: leg.arrivalRealTime },
  ]);
});

test('every stop has a board, limited to the chosen means of transport; an address has none', () => {
  // The key is in both arrays so that a failure shows which stop has an empty board.
  for (const { key } of stops) expect([key, getBoard(key).quays.length]).not.toEqual([key, 0]);
  const modes = getBoard('JBT', 'DEPARTURES', ['TRAM']).quays.map(
    (quay: { transportMode: string }) => quay.transportMode,
  );
  // Departures are grouped by quay, so one entry is expected however many trams leave.
  expect(modes).toEqual(['TRAM']);
  expect(() => ask('stop-place/journeys', { references: [], startTime })).toThrow('Velg en stasjon');
});
