import { act, renderHook } from '@testing-library/react-native';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { permissions } from '../../../platform/permissions';
import { positionService } from '../../../platform/positionService';
import { PositionError } from '../../../platform/positionTypes';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { getCurrentLocationOnceWithTimeout } from './getCurrentLocationOnceWithTimeout';
import { noticeLocationPermission, useLocationAuthorization } from './locationPermission';
import { useLocation, useLocationForMap, useRoughLocation } from './useLocation';

jest.mock('../../../platform/positionService', () => ({ positionService: {} }));

/** Mocks the phone's position service, with one entry for each started watch. */
const watches: {
  isRunning: boolean;
  fix: (latitude: number, isRough?: boolean) => void;
  fail: (error: unknown) => void;
}[] = [];
positionService.watch = (_settings, onFix, onError) => {
  const watch = {
    isRunning: true,
    fix: (latitude: number, isRough = false) => onFix({ coords: { latitude, longitude: 10 }, isRough }),
    fail: onError,
  };
  watches.push(watch);
  return () => {
    watch.isRunning = false;
  };
};
const runningWatches = () => watches.filter(({ isRunning }) => isRunning);
const phoneSays = (status: 'granted' | 'denied' | 'blocked') => {
  permissions.checkLocation = async () => status;
};
const network = fakeNetwork();
const { logs } = network;

beforeEach(() => {
  watches.length = 0;
  logs.length = 0;
  phoneSays('granted');
});

test('shares one position watch, which ends with the last follower', async () => {
  const first = await renderHook(() => useLocation(true));
  await act(() => watches[0]?.fix(59));
  const second = await renderHook(() => useLocation(true));
  expect(second.result.current).toEqual({ status: 'success', location: { latitude: 59, longitude: 10 } });
  await act(() => watches[0]?.fix(59.00001));
  expect(first.result.current).toMatchObject({ location: { latitude: 59 } });
  await act(() => watches[0]?.fix(60));
  expect(first.result.current).toMatchObject({ location: { latitude: 60 } });
  expect(watches).toHaveLength(1);
  await first.unmount();
  expect(runningWatches()).toHaveLength(1);
  await second.unmount();
  expect(runningWatches()).toHaveLength(0);
});

test('stops the watch after one position unless following', async () => {
  const { result } = await renderHook(() => useLocation());
  await act(() => watches[0]?.fix(59));
  expect(result.current.status).toBe('success');
  expect(runningWatches()).toHaveLength(0);
});

test('uses an old position for sorting, but not for starting a journey', async () => {
  const [rough, exact] = [await renderHook(useRoughLocation), await renderHook(() => useLocation())];
  await act(() => watches[0]?.fix(59, true));
  expect([rough, exact].map(({ result }) => result.current.status)).toEqual(['success', 'init']);
  await act(() => watches[0]?.fix(59)); // the other followers still get positions
  expect(exact.result.current.status).toBe('success');
});

test('a map keeps the rough position if no better one comes', async () => {
  const { result } = await renderHook(useLocationForMap);
  await act(() => watches[0]?.fix(59, true));
  await act(() => watches[0]?.fail(new PositionError('TIMEOUT', '')));
  expect(result.current).toMatchObject({ status: 'success', location: { latitude: 59 } });
});

const StopMap = () => void useLocation(true);
const Timetable = () => null;

test('stops following while another screen lies above', async () => {
  const { navigation } = await renderInStack({ StopMap, Timetable });
  expect(runningWatches()).toHaveLength(1);
  await act(() => navigation.navigate('Timetable'));
  expect(runningWatches()).toHaveLength(0);
  await act(() => navigation.goBack());
  expect(runningWatches()).toHaveLength(1);
  await act(() => navigation.navigate('Timetable'));
});

test('reports an error to all followers and ends the watch; logs only an unknown one', async () => {
  const both = [await renderHook(() => useLocation(true)), await renderHook(() => useLocation(true))];
  await act(() => watches[0]?.fail(new PositionError('TIMEOUT', '')));
  expect(both.map(({ result }) => result.current.status)).toEqual(['unavailable', 'unavailable']);
  expect(runningWatches()).toHaveLength(0);
  const late = await renderHook(() => useLocation(true));
  expect(watches).toHaveLength(2);
  expect(logs).toEqual([]);
  await act(() => watches[1]?.fail(new Error('?')));
  expect(late.result.current.status).toBe('denied');
  await network.settle();
  expect(logs).toMatchObject([{ level: 'ERROR', message: 'Error reading user location.' }]);
});

test.each([
  ['who is followed is looked for again after a while', true, () => jest.advanceTimersByTimeAsync(10_000)],
  ['who is asked for once, on the way back to the app', false, async () => retryFailedReads()],
])('looks for a position again after a failure: %s', async (_name, follow, wait) => {
  jest.useFakeTimers();
  const { result } = await renderHook(() => useLocation(follow));
  await act(() => watches[0]?.fail(new PositionError('TIMEOUT', '')));
  expect(result.current.status).toBe('unavailable');
  await act(wait);
  await act(() => runningWatches()[0]?.fix(59));
  expect(result.current.status).toBe('success');
  jest.useRealTimers();
});

test('a single read fails if no position comes in time', async () => {
  const read = getCurrentLocationOnceWithTimeout(20);
  await expect(read).rejects.toMatchObject({ code: 'TIMEOUT', message: 'No position within 20 ms' });
  expect(runningWatches()).toHaveLength(0);
  const next = getCurrentLocationOnceWithTimeout(20);
  watches[1]?.fix(61);
  expect((await next).coords.latitude).toBe(61);
});

test('finds the position once the traveller allows it; a refusal reaches every screen', async () => {
  phoneSays('denied');
  const location = await renderHook(() => useLocation());
  const { result } = await renderHook(useLocationAuthorization);
  const other = await renderHook(useLocationAuthorization);
  expect(result.current.status).toBe('notDetermined');
  expect(runningWatches()).toHaveLength(0);

  positionService.requestPermission = () => Promise.reject(new Error('no prompt'));
  await act(async () => expect(await result.current.requestLocationPermission()).toBe('denied'));
  expect(other.result.current.status).toBe('denied');

  positionService.requestPermission = async () => 'granted';
  await act(async () => expect(await result.current.requestLocationPermission()).toBe('authorized'));
  await act(() => runningWatches()[0]?.fix(59));
  expect(location.result.current.status).toBe('success');
});

test('notices a permission given in the phone’s settings when the traveller returns', async () => {
  phoneSays('blocked');
  const { result } = await renderHook(() => useLocationAuthorization());
  expect(result.current.status).toBe('denied');
  phoneSays('denied'); // Android would ask once more
  await act(noticeLocationPermission);
  expect(result.current.status).toBe('denied');
  phoneSays('granted');
  await act(noticeLocationPermission);
  expect(result.current.status).toBe('authorized');
});
