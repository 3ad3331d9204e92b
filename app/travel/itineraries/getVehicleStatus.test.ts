import moment from 'moment-timezone';
import type { PublicTransportLeg } from '../legs/Leg';
import { getDepartureAndArrivalInfo } from './getDepartureAndArrivalInfo';
import { getVehicleStatus } from './getVehicleStatus';
import type { ItineraryV2 } from './itineraryV2';

beforeAll(() => void moment.tz.setDefault('Europe/Oslo'));
afterAll(() => void moment.tz.setDefault());

const at = (time: string) => `2026-12-22T${time}:00+01:00`;

const ride = (more: object = {}) =>
  ({
    mode: 'TRAIN',
    submode: 'NONE',
    cancellationStatus: 'NOT_CANCELLED',
    departureScheduled: at('11:48'),
    arrivalScheduled: at('13:00'),
    ...more,
  }) as PublicTransportLeg;

const late = { isDelayed: true };
const replaced = { submode: 'RAIL_REPLACEMENT_BUS' };

test.each([
  ['a cancelled ride, late or not', { cancellationStatus: 'FULLY_CANCELLED' }, late, 'Innstilt', 'brightRed'],
  ['a shortened ride', { cancellationStatus: 'PARTIALLY_CANCELLED' }, late, 'Delvis innstilt', 'wood'],
  ['a ride before a cancelled one', {}, { isCancelled: true }, 'Delvis innstilt', 'wood'],
  ['a late bus in place of a train', replaced, late, 'Buss for tog', 'dimGrey'],
  ['a late ride', {}, late, '11:48-13:00', 'dimGrey'],
  ['a ride on time', { vehiclePositionStatusMessage: { status: 'ON_TIME' } }, {}, 'I rute', 'primaryGreen'],
  ['a ride that has ended', { vehiclePositionStatusMessage: { status: 'REACHED' } }, {}, 'Ankommet', 'dimGrey'],
  ['a ride that is called late', { vehiclePositionStatusMessage: { status: 'DELAYED' } }, {}, '', 'dimGrey'],
  ['a ride without a position', {}, {}, '', 'dimGrey'],
])(
  'the status of %s',
  (_, more, { isDelayed = false, isCancelled = false }: object & Record<string, boolean>, text, color) => {
    const status = getVehicleStatus(ride(more), at('13:00'), isDelayed, isCancelled);
    expect(status).toMatchObject({ displayText: text, textStyle: { color } });
    expect(status.textStyle.textDecorationLine).toBe(text.startsWith('11') ? 'line-through' : 'none');
    expect(status.accessibilityLabel).toBe(
      text.startsWith('11') ? 'Opprinnelig avgang klokken 11:48 med\nankomst klokken 13:00. ' : undefined,
    );
  },
);

test('a journey is late when its first ride leaves late or its last one arrives late', () => {
  const getInfo = (...legs: object[]) => getDepartureAndArrivalInfo({ legs } as unknown as ItineraryV2);
  const next = ride({ departureScheduled: at('13:10'), arrivalScheduled: at('14:00') });
  expect(getInfo({ mode: 'WALK' }, ride(), { ...next, arrivalRealTime: at('14:05') })).toEqual({
    departureScheduled: at('11:48'),
    departureRealtime: undefined,
    arrivalScheduled: at('14:00'),
    arrivalRealtime: at('14:05'),
    isDelay: true,
  });
  expect(getInfo({ ...ride(), arrivalRealTime: at('13:05') }, next).isDelay).toBe(false);
  expect(getInfo({ mode: 'WALK' })).toMatchObject({ departureScheduled: '', arrivalScheduled: '', isDelay: false });
});
