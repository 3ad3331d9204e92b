import { act, renderHook, waitFor } from '@testing-library/react-native';
import { retryFailedReads } from './failedReads';
import { createSharedData, useFreshSharedData, useSharedData } from './sharedData';

test('what didn’t load in a tunnel does so at the next visit', async () => {
  const answers = [Promise.reject(new Error('Network request failed')), Promise.resolve(['Oslo'])];
  const trips = createSharedData<string[]>(() => answers.shift() ?? Promise.resolve([]));
  const visit = () => renderHook(() => useSharedData(trips));
  const first = await visit();
  await waitFor(() => expect(first.result.current.state).toBe('hasError'));
  await first.unmount();
  const second = await visit();
  await waitFor(() => expect(second.result.current).toEqual({ state: 'hasValue', contents: ['Oslo'] }));
});

test.each([
  ['has failed', 'hasError', async () => Promise.reject(new Error('Network request failed'))],
  ['hangs', 'loading', () => new Promise<string[]>(() => {})],
])('what %s is asked for once at each occasion, however many show it', async (_name, state, answer) => {
  const fetchPage = jest.fn(answer);
  const places = createSharedData<string[]>(fetchPage);
  const { result } = await renderHook(() => [useFreshSharedData(places), useSharedData(places)]);
  await waitFor(() => expect(result.current[0]?.state).toBe(state));
  fetchPage.mockClear();
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  await act(async () => retryFailedReads());
  expect(fetchPage).toHaveBeenCalledTimes(1);
  now.mockRestore();
});
