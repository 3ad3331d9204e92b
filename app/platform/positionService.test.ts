import { getLastKnownPositionAsync, type LocationObject, watchPositionAsync } from 'expo-location';
import { positionService } from './positionService';

jest.mock('expo-location', () => ({
  Accuracy: {},
  getLastKnownPositionAsync: jest.fn(),
  watchPositionAsync: jest.fn(),
}));

const SETTINGS = { distanceFilter: 5, timeout: 5000, maximumAge: 600_000 };
const fix = { coords: { latitude: 59, longitude: 10 } } as LocationObject;
const remove = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
});
afterEach(() => jest.useRealTimers());

test('the phone looks for no position when a remembered one was enough', async () => {
  jest.mocked(getLastKnownPositionAsync).mockResolvedValue(fix);
  const onFix = jest.fn(() => stop());
  const stop = positionService.watch(SETTINGS, onFix, jest.fn());
  await jest.advanceTimersByTimeAsync(6000);
  expect(onFix).toHaveBeenCalledTimes(1);
  expect(watchPositionAsync).not.toHaveBeenCalled();
});

test('a watch that is left while it begins ends once it has begun', async () => {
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
