import { AppState, type AppStateStatus } from 'react-native';
import { vippsBridge } from '../../../platform/vippsBridge';
import type { createVippsBridgeStandIn } from '../../../platform/vippsBridgeStandIn';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { followVippsPayment } from './followVippsPayment';

const bridge = vippsBridge as ReturnType<typeof createVippsBridgeStandIn>;
const FAILED = expect.stringContaining('Betalingen gikk ikke gjennom');
let stop: () => void;

function begin(statuses: (string | null)[]) {
  const startedAt = Date.now();
  const checks: number[] = [];
  fakeNetwork(() => {
    checks.push(Date.now() - startedAt);
    const status = statuses.length > 1 ? statuses.shift() : statuses[0];
    return status === null ? networkFailure() : jsonResponse({ id: 'ABC', status });
  });
  const listener = jest.spyOn(AppState, 'addEventListener');
  const reports: unknown[][] = [];
  const report =
    (name: string) =>
    (...rest: unknown[]) =>
      void reports.push([name, ...rest]);
  stop = followVippsPayment({
    bookingId: 'ABC',
    url: 'vipps://pay',
    onSuccess: report('success'),
    onError: report('error'),
    onLostTouch: report('lost'),
  });
  const setAppState = listener.mock.calls.at(-1)?.[1] as (state: AppStateStatus) => void;
  return { checks, reports, setAppState };
}

const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(bridge, 'initiatePayment').mockResolvedValue(undefined);
});
afterEach(() => {
  stop();
  jest.useRealTimers();
});

test.each([
  [['NEW', 'PAYMENT_IN_PROGRESS', 'PAID'], [2500, 5000, 7500], [['success']]],
  [['EXPIRED'], [2500], [['error', FAILED]]],
  [[null], [2500, 5000, 7500, 10_000], [['lost']]],
])('checks an order with the statuses %j after %j ms', async (statuses, times, expected) => {
  const { checks, reports } = begin(statuses);
  await pass(60_000);
  expect(checks).toEqual(times);
  expect(reports).toEqual(expected);
});

test('checks the order one second after the return to the app', async () => {
  const { checks, setAppState } = begin(['NEW']);
  setAppState('background');
  await pass(100);
  setAppState('active');
  await pass(1000);
  expect(checks).toEqual([1100]);
});

test.each([
  ['com.tavo://a/order-confirmation/vipps?status=100', ['success']],
  ['com.tavo://a/order-confirmation/vipps?status=202', ['error', 'Betalingen ble avbrutt', true]],
  ['com.tavo://a/hjem', ['error', expect.stringContaining('Vi har ikke fått betalingen ennå')]],
])('reports the outcome after a return by %s', async (link, expected) => {
  const { reports } = begin(['NEW']);
  bridge.callBack(link);
  expect(reports).toEqual([expected]);
  stop();
  bridge.callBack(link);
  await pass(60_000);
  expect(reports).toHaveLength(1);
});

test('reports an error at once if the phone can’t open Vipps', async () => {
  jest.spyOn(bridge, 'initiatePayment').mockRejectedValue(new Error());
  const { reports } = begin(['NEW']);
  await pass(0);
  expect(reports).toEqual([['error', FAILED]]);
});
