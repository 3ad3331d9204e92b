import { AppState, type AppStateStatus } from 'react-native';
import { callAt } from './callAt';

const HOUR = 3_600_000;
const listeners = new Set<(state: AppStateStatus) => void>();

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) } as never;
  });
});
afterEach(() => jest.useRealTimers());

const comeBack = () => {
  for (const listener of [...listeners]) listener('active');
};

test('a call that falls due while the phone sleeps is made when the traveller returns', () => {
  const call = jest.fn();
  callAt(Date.now() + HOUR, call);
  comeBack();
  expect(call).not.toHaveBeenCalled();
  jest.setSystemTime(Date.now() + HOUR);
  expect(call).not.toHaveBeenCalled();
  comeBack();
  comeBack();
  jest.advanceTimersByTime(2 * HOUR);
  expect(call).toHaveBeenCalledTimes(1);
});

test('a call can wait for a month, and a stopped one leaves nothing behind', () => {
  const [call, stopped] = [jest.fn(), jest.fn()];
  callAt(Date.now() + 720 * HOUR, call);
  callAt(Date.now() + HOUR, stopped)();
  jest.advanceTimersByTime(720 * HOUR - 1);
  expect(call).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect([call, stopped].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  expect(listeners.size).toBe(0);
});
