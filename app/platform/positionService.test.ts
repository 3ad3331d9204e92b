import {
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  type LocationObject,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location';
import { permissions } from './permissions';
import { positionService } from './positionService';
import type { PositionFix } from './positionTypes';

jest.mock('expo-location', () => ({
  Accuracy: {},
  getForegroundPermissionsAsync: jest.fn(),
  getLastKnownPositionAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
  watchPositionAsync: jest.fn(),
}));

const SETTINGS = { distanceFilter: 5, timeout: 5000, maximumAge: 600_000 };
const createFix = (latitude: number, age = 0, accuracy = 10) =>
  ({ coords: { latitude, longitude: 10, accuracy }, timestamp: Date.now() - age }) as LocationObject;
const remove = jest.fn();

const MINUTES = 60_000;
let now = Date.now();

beforeEach(() => {
  now += MINUTES;
  jest.useFakeTimers({ now });
  jest.resetAllMocks();
});
afterEach(() => jest.useRealTimers());

test('doesn’t look for a position if the last known one is enough', async () => {
  jest.mocked(getLastKnownPositionAsync).mockResolvedValue(createFix(59));
  const onFix = jest.fn(() => stop());
  const stop = positionService.watch(SETTINGS, onFix, jest.fn());
  await jest.advanceTimersByTimeAsync(6000);
  expect(onFix).toHaveBeenCalledTimes(1);
  expect(watchPositionAsync).not.toHaveBeenCalled();
});

test('a watch that is stopped while starting ends once it has started', async () => {
  jest.mocked(getLastKnownPositionAsync).mockRejectedValue(new Error('None'));
  let begin = (_: { remove(): void }) => {};
  jest.mocked(watchPositionAsync).mockReturnValue(new Promise((resolve) => (begin = resolve)));
  const stop = positionService.watch(SETTINGS, jest.fn(), jest.fn());
  await jest.advanceTimersByTimeAsync(0);
  stop();
  begin({ remove });
  await jest.advanceTimersByTimeAsync(100);
  expect(remove).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(remove).toHaveBeenCalledTimes(1);
});

test.each([
  ['a new one comes at once', 500, ['about 59', 60]],
  ['a new one takes its time', 4000, ['about 59', 59, 60]],
  ['none comes', undefined, ['about 59', 59]],
])('uses an old position only if no newer one is known in time: %s', async (_name, delay, expected) => {
  jest.mocked(getLastKnownPositionAsync).mockResolvedValue(createFix(59, 9 * MINUTES));
  jest.mocked(watchPositionAsync).mockImplementation(async (_options, onFix) => {
    onFix(createFix(59, 9 * MINUTES)); // as iPhones do
    if (delay) setTimeout(() => onFix(createFix(60)), delay);
    return { remove };
  });
  const latitudes: unknown[] = [];
  const stop = positionService.watch(
    SETTINGS,
    ({ coords: { latitude }, isRough }) => latitudes.push(isRough ? `about ${latitude}` : latitude),
    jest.fn(),
  );
  await jest.advanceTimersByTimeAsync(6000);
  expect(latitudes).toEqual(expected);
  stop();
});

test('treats an inaccurate position as rough', async () => {
  jest.mocked(getLastKnownPositionAsync).mockResolvedValue(createFix(59, 0, 1400));
  jest.mocked(watchPositionAsync).mockImplementation(async (_options, onFix) => {
    setTimeout(() => onFix(createFix(60)), 4000);
    return { remove };
  });
  const onFix = jest.fn();
  const stop = positionService.watch(SETTINGS, onFix, jest.fn());
  await jest.advanceTimersByTimeAsync(6000);
  stop();
  expect(onFix.mock.calls).toMatchObject([
    [{ coords: { latitude: 59 }, isRough: true }],
    [{ coords: { latitude: 60 } }],
  ]);
});

test.each([
  ['an exact one', 'granted', { ios: { accuracy: 'full' } }, 'granted', 'granted'],
  ['a rough one on an iPhone, which asks only once', 'granted', { ios: { accuracy: 'reduced' } }, 'blocked', 'denied'],
  ['a rough one on Android', 'granted', { android: { accuracy: 'coarse' } }, 'denied', 'denied'],
  ['none yet', 'undetermined', { ios: { accuracy: 'reduced' } }, 'denied', 'denied'],
])('the permission if the traveller allows a position: %s', async (_what, status, details, expected, answer) => {
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue({ status, canAskAgain: true, ...details } as never);
  expect([await permissions.checkLocation(), await positionService.requestPermission()]).toEqual([expected, answer]);
  expect(requestForegroundPermissionsAsync).toHaveBeenCalledTimes(1);
});

test('reports the last known position if the phone can’t look for a new one', async () => {
  jest.mocked(getLastKnownPositionAsync).mockResolvedValue(createFix(59, 9 * MINUTES));
  jest.mocked(watchPositionAsync).mockRejectedValue(new Error('Off'));
  const [onFix, onError] = [jest.fn((fix: PositionFix) => fix.isRough || stop()), jest.fn()];
  const stop = positionService.watch(SETTINGS, onFix, onError);
  await jest.advanceTimersByTimeAsync(0);
  expect([onFix, onError].map(({ mock }) => mock.calls.length)).toEqual([2, 0]);
});

test('doesn’t wait again for a new position if none came before', async () => {
  jest.mocked(getLastKnownPositionAsync).mockResolvedValue(createFix(59, 9 * MINUTES));
  jest.mocked(watchPositionAsync).mockResolvedValue({ remove });
  const ask = async (patience: number) => {
    let isKnown = false;
    const stop = positionService.watch(SETTINGS, ({ isRough }) => (isKnown = !isRough), jest.fn());
    await jest.advanceTimersByTimeAsync(patience);
    stop();
    return isKnown;
  };
  expect([await ask(1600), await ask(0)]).toEqual([true, true]);
});
