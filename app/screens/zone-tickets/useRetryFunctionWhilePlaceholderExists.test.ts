import { act, renderHook } from '@testing-library/react-native';
import type { TripPlaceholder } from '../ticketListItem';
import { useRetryFunctionWhilePlaceholderExists } from './useTripPlaceholder';

const placeholder = (dinteroOrderId: string): TripPlaceholder => ({
  type: 'placeholder',
  timestamp: '',
  dinteroOrderId,
});

test('looks for the ticket every second, ten times for each purchase', async () => {
  jest.useFakeTimers({ now: 0 });
  const times: number[] = [];
  const { rerender } = await renderHook(
    (current: TripPlaceholder | null) => useRetryFunctionWhilePlaceholderExists(current, () => times.push(Date.now())),
    { initialProps: placeholder('A') },
  );
  await act(async () => jest.advanceTimersByTime(4500));
  await rerender(placeholder('B'));
  await act(async () => jest.advanceTimersByTime(30_000));
  const ofSecond = Array.from({ length: 10 }, (_, index) => 5500 + index * 1000);
  expect(times).toEqual([1000, 2000, 3000, 4000, ...ofSecond]);
  jest.useRealTimers();
});
