import { act, renderHook } from '@testing-library/react-native';
import { useRetryFunctionWhilePlaceholderExists } from './useRetryFunctionWhilePlaceholderExists';

test('looks for the ticket every second, ten times for each search', async () => {
  jest.useFakeTimers({ now: 0 });
  const times: number[] = [];
  const { rerender } = await renderHook(
    (search: object | null) => useRetryFunctionWhilePlaceholderExists(search, () => times.push(Date.now())),
    { initialProps: {} },
  );
  await act(async () => jest.advanceTimersByTime(4500));
  await rerender({});
  await act(async () => jest.advanceTimersByTime(30_000));
  const ofSecond = Array.from({ length: 10 }, (_, index) => 5500 + index * 1000);
  expect(times).toEqual([1000, 2000, 3000, 4000, ...ofSecond]);
  jest.useRealTimers();
});
