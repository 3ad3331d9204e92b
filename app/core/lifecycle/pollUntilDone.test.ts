import { AppState } from 'react-native';
import { appStore } from '../state/appStore';
import { hasUserInternetAtom } from './networkState';
import { pollUntilDone } from './pollUntilDone';

const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);
let returnToApp = () => {};

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    returnToApp = () => listener('active');
    return { remove: () => (returnToApp = () => {}) } as never;
  });
});
afterEach(() => jest.useRealTimers());

const returnOfNetwork = () => {
  appStore.set(hasUserInternetAtom, false);
  appStore.set(hasUserInternetAtom, true);
};

test('asks after each pause and return until the answer is known, and again after askAnew', async () => {
  const ask = jest.fn(async () => false);
  const { askAnew, stop } = pollUntilDone({ ask, first: 100, getPause: (timesAsked) => timesAsked * 1000 });
  await pass(100 + 1000 + 2000);
  expect(ask).toHaveBeenCalledTimes(3);
  returnOfNetwork();
  returnToApp();
  expect(ask).toHaveBeenCalledTimes(5);
  await pass(999);
  expect(ask).toHaveBeenCalledTimes(5);
  ask.mockResolvedValueOnce(true);
  await pass(1);
  returnOfNetwork();
  returnToApp();
  await pass(60_000);
  expect(ask).toHaveBeenCalledTimes(6); // it is known

  askAnew();
  await pass(100);
  returnToApp();
  expect(ask).toHaveBeenCalledTimes(8);
  stop();
  returnOfNetwork();
  await pass(60_000);
  expect(ask).toHaveBeenCalledTimes(8);
});

test('can wait a moment after a return to the app, and ignore the return of the network', async () => {
  const ask = jest.fn(async () => true);
  pollUntilDone({ ask, first: 5000, getPause: () => 1000, delayAfterReturn: 500, followsNetwork: false });
  returnOfNetwork();
  await pass(4000);
  returnToApp();
  await pass(499);
  expect(ask).not.toHaveBeenCalled();
  await pass(1);
  expect(ask).toHaveBeenCalledTimes(1);
});
