import { AppState, type AppStateStatus } from 'react-native';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { followSwishPayment } from './followSwishPayment';

let stop: () => void;
const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

/** `getStatus` gets the milliseconds since the start, and returns null for no network. */
function begin(getStatus: (time: number) => string | null) {
  const startedAt = Date.now();
  const checks: number[] = [];
  fakeNetwork(() => {
    const time = Date.now() - startedAt;
    checks.push(time);
    const status = getStatus(time);
    return status === null ? networkFailure() : jsonResponse({ status });
  });
  const listener = jest.spyOn(AppState, 'addEventListener');
  const reports: string[] = [];
  stop = followSwishPayment({
    orderId: 'ABC',
    onPaid: () => reports.push('paid'),
    onEnded: () => reports.push('ended'),
  });
  const setAppState = listener.mock.calls.at(-1)?.[1] as (state: AppStateStatus) => void;
  const comeBack = () => {
    setAppState('background');
    setAppState('active');
  };
  return { checks, reports, comeBack };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  stop();
  jest.useRealTimers();
});

test.each([
  [(time: number) => (time < 6000 ? 'INITIATED' : 'PAID'), [2500, 5000, 7500], ['paid']],
  [() => 'EXPIRED', [2500], ['ended']],
  [(time: number) => (time < 14_000 ? null : 'PAID'), [2500, 5000, 7500, 10_000, 12_500, 15_000], ['paid']],
])('checks the order while the traveller is in Swish: %s', async (getStatus, times, expected) => {
  const { checks, reports } = begin(getStatus);
  await pass(60_000);
  expect(checks).toEqual(times);
  expect(reports).toEqual(expected);
});

test('restarts the checks instead of doubling them on a second return to the app', async () => {
  const { checks, reports, comeBack } = begin((time) => (time < 6000 ? 'NEW' : 'PAID'));
  comeBack();
  await pass(2000);
  comeBack();
  await pass(60_000);
  expect(checks).toEqual([1000, 3000, 5500, 8000]);
  expect(reports).toEqual(['paid']);
});
