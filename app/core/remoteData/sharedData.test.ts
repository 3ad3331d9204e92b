import { act, renderHook, waitFor } from '@testing-library/react-native';
import { retryFailedReads } from './failedReads';
import { createSharedData, useFreshSharedData, useSharedData } from './sharedData';

test.each([
  ['didn’t load in a tunnel', useSharedData, 'hasError', () => Promise.reject(new Error('Network request failed'))],
  ['other phones change', useFreshSharedData, 'hasValue', async () => ['Ski']],
])('data that %s loads again at the next visit', async (_name, useData, state, firstAnswer) => {
  let answer: () => Promise<string[]> = firstAnswer;
  const trips = createSharedData(() => answer());
  const visit = () => renderHook(() => useData(trips));
  const first = await visit();
  await waitFor(() => expect(first.result.current.state).toBe(state));
  await first.unmount();
  answer = async () => ['Oslo'];
  const second = await visit();
  await waitFor(() => expect(second.result.current).toEqual({ state: 'hasValue', contents: ['Oslo'] }));
});

test.each([
  ['has failed', 'hasError', async () => Promise.reject(new Error('Network request failed'))],
  ['hangs', 'loading', () => new Promise<string[]>(() => {})],
])('sends one retry of a load that %s, however many components show it', async (_name, state, answer) => {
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
