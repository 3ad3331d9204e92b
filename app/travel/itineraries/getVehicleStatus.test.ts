import moment from 'moment-timezone';
import { setLanguage } from '../../core/texts/currentLanguage';
import type { Leg, PublicTransportLeg } from '../legs/Leg';
import { getDepartureAndArrivalInfo } from './getDepartureAndArrivalInfo';
import { getVehicleStatus } from './getVehicleStatus';

beforeAll(() => {
  moment.tz.setDefault('Europe/Oslo');
  setLanguage('no');
});

const createRide = (departure: string, arrival: string, more = {}) =>
  ({
    mode: 'TRAIN',
    submode: 'NONE',
    cancellationStatus: 'NOT_CANCELLED',
    departureScheduled: `2026-12-22T${departure}:00+01:00`,
    arrivalScheduled: `2026-12-22T${arrival}:00+01:00`,
    ...more,
  }) as PublicTransportLeg;

const walk = { mode: 'WALK' } as Leg;
const late = { arrivalRealTime: '2026-12-22T13:09:00+01:00' };

test.each<[string, Leg[], string, string, boolean]>([
  [
    'only the last one arrives late',
    [walk, createRide('11:48', '12:10'), createRide('12:20', '13:00', late)],
    '11:48',
    '13:00',
    true,
  ],
  [
    'one on the way is late',
    [createRide('11:48', '12:10', late), createRide('12:20', '13:00')],
    '11:48',
    '13:00',
    false,
  ],
])('%s', (_name, legs, departure, arrival, isDelay) => {
  const info = getDepartureAndArrivalInfo({ legs });
  expect(info).toMatchObject({ departureScheduled: expect.stringContaining(departure), isDelay });
  expect(info.arrivalScheduled).toContain(arrival);
});

test('who only walks is never late', () => {
  expect(getDepartureAndArrivalInfo({ legs: [walk] })).toMatchObject({
    departureScheduled: '',
    arrivalScheduled: '',
    isDelay: false,
  });
});

const at = (status: string) => ({ vehiclePositionStatusMessage: { status } });

test.each([
  [{ cancellationStatus: 'FULLY_CANCELLED' }, true, true, 'Innstilt'],
  [{ cancellationStatus: 'PARTIALLY_CANCELLED' }, true, false, 'Delvis innstilt'],
  [{}, true, true, 'Delvis innstilt'],
  [{ submode: 'RAIL_REPLACEMENT_BUS' }, true, false, 'Buss for tog'],
  [at('ON_TIME'), true, false, '11:48-13:00'],
  [at('ON_TIME'), false, false, 'I rute'],
  [at('REACHED'), false, false, 'Framme'],
  [at('NOT_STARTED'), false, false, ''],
  [{}, false, false, ''],
])('%j, late: %s, journey cancelled: %s', (more, isDelay, isCancelled, expected) => {
  const ride = createRide('11:48', '13:00', more);
  const { displayText, textStyle, accessibilityLabel } = getVehicleStatus(
    ride,
    ride.arrivalScheduled,
    isDelay,
    isCancelled,
  );
  expect(displayText).toBe(expected);
  expect(textStyle.textDecorationLine === 'line-through').toBe(expected.includes(':'));
  expect(accessibilityLabel !== undefined).toBe(expected.includes(':'));
});
