import { lazyScreen } from './lazyScreen';

test.each([
  ['is drawn', (draw: () => void) => Number(setTimeout(draw, 16)), 100],
  ['lies in the background, where nothing is drawn', () => 0, 5000],
])('preloads the next screen’s code once, also while the page %s', (_state, requestFrame, time) => {
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'requestAnimationFrame').mockImplementation(requestFrame as typeof requestAnimationFrame);
  const load = jest.fn(async () => ({ Next: () => null }));
  lazyScreen(load, 'Next').preload();
  expect(load).not.toHaveBeenCalled();
  jest.advanceTimersByTime(time);
  expect(load).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(10_000);
  expect(load).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
  jest.restoreAllMocks();
});
