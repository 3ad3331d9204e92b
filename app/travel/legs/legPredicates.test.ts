/*
 * Tests the small predicates on legs, journeys, operators and messages together, since they share
 * the same few sample legs. The samples hold only the fields that the predicates read. Many cases
 * concern what is absent: a leg without a status, a journey without rides, an empty list or a
 * missing operator, where `some` and `every` give opposite answers.
 */
import { hasTavoBusOnOffer, isAllLegsTavoBus, isSingleLegBus, isTavoBus } from './isTavoBus';
import { hasRailReplacementBus, isCancelled, isFullyCancelled } from './itineraryPredicates';
import type { Leg } from './Leg';
import { getLegModeFromTransportMode, LegModeDecoder, PublicTransportLegModeDecoder } from './LegMode';
import { getCancellationStatus, isPlannedCancelled, isPublicTransportLeg, uniqueIdentifier } from './legPredicates';
import { findHighestSeverity } from './SituationMessage';

/**
 * Has neither a status nor an operator, so it also stands for a leg where those are missing.
 */
const WALK = { mode: 'WALK' };
const RUNS = { mode: 'BUS', cancellationStatus: 'NOT_CANCELLED' } as const;
/**
 * Partial cancellation doesn't count as cancelled in either journey predicate.
 */
const IN_PART = { mode: 'BUS', cancellationStatus: 'PARTIALLY_CANCELLED' } as const;
const CANCELLED = { mode: 'TRAIN', cancellationStatus: 'FULLY_CANCELLED' } as const;

// The two booleans are the results of isCancelled and isFullyCancelled. One cancelled leg is
// enough for the first. The second leaves walks out and needs at least one ride, or a journey of
// nothing but a walk would count as fully cancelled.
test.each([
  ['all runs', [WALK, RUNS], false, false],
  ['a leg runs in part', [WALK, IN_PART], false, false],
  ['one of two rides is cancelled', [WALK, RUNS, CANCELLED], true, false],
  ['the only ride is cancelled', [WALK, CANCELLED, WALK], true, true],
  ['nothing but a walk', [WALK], false, false],
])('whether a journey is cancelled: %s', (_name, legs, cancelled, fully) => {
  expect(isCancelled({ legs })).toBe(cancelled);
  expect(isFullyCancelled({ legs })).toBe(fully);
});

test('reads the cancellation status and finds rail replacement buses', () => {
  // The walk has no status and is read as NOT_CANCELLED.
  expect([WALK, IN_PART].map(getCancellationStatus)).toEqual(['NOT_CANCELLED', 'PARTIALLY_CANCELLED']);
  expect(hasRailReplacementBus({ legs: [WALK, { ...RUNS, submode: 'RAIL_REPLACEMENT_BUS' }] })).toBe(true);
  // The list is empty, so what matters here is that it compiles: the filter must narrow Leg to a
  // type that has a line.
  const rides = ([] as Leg[]).filter(isPublicTransportLeg).map(({ line }) => line.name);
  expect(rides).toEqual([]);
});

// Two searches can give the same departure different ids, so the key is built from what the legs
// show. Another line name or a departure one minute later must change it.
test('uniqueIdentifier ignores the ID that a search gave a leg', () => {
  const leg = {
    ...RUNS,
    id: '1',
    line: { name: 'R10' },
    departureScheduled: '2026-12-22T10:00:00',
    arrivalScheduled: '2026-12-22T11:00:00',
  };
  expect(uniqueIdentifier({ ...leg, id: '2' } as typeof leg)).toBe(uniqueIdentifier(leg));
  expect(uniqueIdentifier({ ...leg, line: { name: 'R11' } })).not.toBe(uniqueIdentifier(leg));
  expect(uniqueIdentifier({ ...leg, departureScheduled: '2026-12-22T10:01:00' })).not.toBe(uniqueIdentifier(leg));
});

// A summary from the backend is enough to turn the answer to false, even for a cancelled leg. So
// is a leg that runs, or no leg at all.
test('isPlannedCancelled is true only for a cancelled leg without a reason from the backend', () => {
  const bookability = { type: 'NOT_BOOKABLE' };
  expect(isPlannedCancelled(bookability, CANCELLED)).toBe(true);
  expect(isPlannedCancelled({ ...bookability, summary: 'Sold out' }, CANCELLED)).toBe(false);
  expect(isPlannedCancelled(bookability, RUNS)).toBe(false);
  expect(isPlannedCancelled(bookability)).toBe(false);
});

test('decodes modes, and maps transport modes to leg modes', () => {
  const decodeMode = (input: unknown) => LegModeDecoder.decode(input);
  // Decoding is case-sensitive and falls back to UNKNOWN: "tram", a number and undefined all
  // succeed with that value.
  expect(['TRAM', 'tram', 3, undefined].map(decodeMode)).toMatchObject([
    ...[{ value: 'TRAM' }, { value: 'UNKNOWN' }, { value: 'UNKNOWN' }, { value: 'UNKNOWN' }],
  ]);
  // This decoder has no such fallback: a mode outside public transport is an error.
  expect(PublicTransportLegModeDecoder.decode('TRAM')).toMatchObject({ value: 'TRAM' });
  expect(PublicTransportLegModeDecoder.decode('AIRPLANE')).toMatchObject({
    error: 'AIRPLANE is not a public transport mode',
  });
  // Unlike the decoders, the mapping ignores case, so "metro" gives METRO. Modes that aren't
  // public transport, here AIRPLANE and WALK, become TRAIN.
  expect(['metro', 'AIRPLANE', 'WALK', 'Water'].map(getLegModeFromTransportMode)).toEqual([
    ...['METRO', 'TRAIN', 'TRAIN', 'WATER'],
  ]);
});

test('recognises the operator’s own buses', () => {
  const own = { operator: { id: '327' } };
  expect([undefined, {}, { id: '' }, { id: '327' }].map(isTavoBus)).toEqual([false, false, false, true]);
  // An empty list counts as all own buses, while one walk without an operator makes the answer
  // false.
  expect([[], [own], [own, WALK]].map(isAllLegsTavoBus)).toEqual([true, true, false]);
  const booked = { originalLeg: own };
  // Two own buses don't make a single ride, so the length must be exactly one.
  expect([undefined, [], [booked], [booked, booked]].map(isSingleLegBus)).toEqual([false, false, true, false]);
  // The first segment has no groups, and offer() gives a group without legs, so the flattening is
  // tried on empty lists at both levels.
  const offer = (...legMetadata: object[]) => ({
    segmentOffers: [{ groups: [] }, { groups: [{ legsInGroup: legMetadata.map((leg) => ({ legMetadata: leg })) }] }],
  });
  expect([offer(), offer(WALK), offer(WALK, own)].map(hasTavoBusOnOffer)).toEqual([false, false, true]);
});

test('finds the highest severity of messages', () => {
  // Builds messages that have a severity and nothing else. WARN must win wherever it stands in the
  // list, and no messages give undefined.
  const ofLevels = (...levels: ('INFO' | 'WARN')[]) => findHighestSeverity(levels.map((severity) => ({ severity })));
  expect([ofLevels('INFO', 'WARN', 'INFO'), ofLevels('INFO'), ofLevels()]).toEqual(['WARN', 'INFO', undefined]);
});
