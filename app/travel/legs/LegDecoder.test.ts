import { makeItineraries } from '../../../tools/itineraries';
import type { Leg, TrainLeg } from './Leg';
import { LegDecoder } from './LegDecoder';
import { SituationMessageDecoder } from './SituationMessage';
import { ItineraryV2PlaceDecoder } from './StopPlace';
import { TransferMessageDecoder } from './TransferMessage';
import { VehiclePositionStatusMessageDecoder } from './VehiclePositionStatusMessage';

const [walk, bus, transfer, train] = makeItineraries(1).flatMap<object>(({ legs }) => legs);
const without = (leg: object | undefined, ...names: string[]) =>
  Object.fromEntries(Object.entries(leg ?? {}).filter(([name]) => !names.includes(name)));

function decode(leg: unknown): Leg {
  const result = LegDecoder.decode(leg);
  if (!result.isOk) throw new Error(result.error);
  return result.value;
}

test.each([walk, bus, transfer, train])('decodes a leg without changing it (%#)', (leg) => {
  expect(decode(leg)).toEqual(leg);
});

test.each(['bus', 'HYPERLOOP', 'UNKNOWN'])('keeps only the basic data of a leg with the unknown mode %s', (mode) => {
  const leg = decode({ ...bus, mode });
  expect(leg.mode).toBe('UNKNOWN');
  expect(Object.keys(leg)).toEqual(['id', 'departureScheduled', 'arrivalScheduled', 'duration', 'shape', 'mode']);
});

test('uses defaults for missing or unknown values of a ride', () => {
  const references = [{ origin: 'NSR', code: '1' }, { origin: 'NSR' }, { origin: 'SILVER_RAIL', code: '2' }];
  const from = { displayName: 'Oslo S', timezone: 'Europe/Oslo', externalReferences: references };
  const intermediateStops = [{ departureScheduled: '2026-12-22T10:00:00', displayName: 'Lysaker' }];
  const leg = { ...without(bus, 'cancellationStatus'), submode: 'ROCKET', from, intermediateStops };
  expect(decode(leg)).toMatchObject({
    cancellationStatus: 'NOT_CANCELLED',
    submode: 'NONE',
    from: { externalReferences: [] },
    intermediateStops: [{ isCancelled: false }],
  });
});

test.each([
  ['a walk of unknown length', { ...walk, distanceInMetres: null }, true],
  ['a walk without the member for its length', without(walk, 'distanceInMetres'), false],
  ['a bus without its run', without(bus, 'serviceJourney'), true],
  ['a train without its run', without(train, 'serviceJourney'), false],
  ['a leg without a path', without(bus, 'shape'), false],
  ['a leg with an empty path', { ...bus, shape: '' }, true],
  ['a leg without a mode', without(bus, 'mode'), false],
  ['a leg with a message without its text', { ...bus, situationMessages: [{ title: 'Works' }] }, false],
])('whether a leg can be read: %s', (_name, leg, isGood) => expect(LegDecoder.decode(leg).isOk).toBe(isGood));

test('an unknown wagon state drops only the drawing of the train, not the leg', () => {
  const wagon = { length: 26, commercialNumber: '5', isFront: true };
  const withWagon = (state: string) =>
    decode({ ...train, trainFormation: { direction: 'TO', stopPoint: 1, wagons: [{ ...wagon, state }] } });
  expect(withWagon('OPEN')).toHaveProperty('trainFormation.wagons.length', 1);
  expect(withWagon('RESERVED')).toMatchObject({ mode: 'TRAIN', trainFormation: undefined });
});

test('uses defaults for unknown values in messages and places', () => {
  const decoded = (decoder: { decode(input: unknown): object }, input: object) => decoder.decode(input);
  expect(decoded(SituationMessageDecoder, { description: 'D' })).toMatchObject({ value: { severity: 'WARN' } });
  expect(
    decoded(TransferMessageDecoder, { severity: 'LOUD', titleMarkdown: 'T', descriptionMarkdown: 'D' }),
  ).toMatchObject({ value: { severity: 'INFO' } });
  const status = { message: 'M', status: 'LOST' };
  expect(decoded(VehiclePositionStatusMessageDecoder, { ...status, indicatorColor: 'red' })).toMatchObject({
    value: { status: 'NOT_STARTED' },
  });
  expect(decoded(VehiclePositionStatusMessageDecoder, status)).toMatchObject({ isOk: false });
  expect(decoded(ItineraryV2PlaceDecoder, { displayName: 'P', location: { latitude: 1, longitude: 2 } })).toMatchObject(
    { value: { timezone: 'Europe/Oslo' } },
  );
  expect(decoded(ItineraryV2PlaceDecoder, { displayName: 'P', location: { latitude: '1' } })).toMatchObject({
    isOk: false,
  });
});

test('narrows the type of a leg by its mode', () => {
  const leg = decode(train);
  const formation: TrainLeg['trainFormation'] = leg.mode === 'TRAIN' ? leg.trainFormation : undefined;
  // @ts-expect-error only rides have a line
  leg.line;
  expect(formation).toBeUndefined();
});
