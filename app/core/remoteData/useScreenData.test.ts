import { act, renderHook } from '@testing-library/react-native';
import { retryFailedReads } from './failedReads';
import { useScreenData } from './useScreenData';

test('reloads good data only after a long time, and changes the state only for new data', async () => {
  let now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now);
  const request = jest.fn(async () => ({ name: 'Kari' }));
  const { result } = await renderHook(() => useScreenData(request));
  const [first] = result.current;
  const comeBackAfter = (minutes: number) => {
    now += minutes * 60_000;
    return act(async () => retryFailedReads());
  };
  await comeBackAfter(5);
  expect(request).toHaveBeenCalledTimes(1);
  await comeBackAfter(60);
  expect(request).toHaveBeenCalledTimes(2);
  expect(result.current[0]).toBe(first);
  request.mockResolvedValue({ name: 'Sven' });
  await comeBackAfter(60);
  expect(result.current[0]).toEqual({ type: 'success', body: { name: 'Sven' } });
  clock.mockRestore();
});

test('shows only the newest answer, and keeps it after a failed reload', async () => {
  const ends: { resolve: (body: unknown) => void; reject: (error: unknown) => void }[] = [];
  const request = () => new Promise<unknown>((resolve, reject) => ends.push({ resolve, reject }));
  const { result, rerender } = await renderHook(
    ({ id }: { id: number }) => useScreenData(() => request(), [id], { isLive: true }),
    {
      initialProps: { id: 1 },
    },
  );
  await rerender({ id: 2 });
  await act(async () => ends[1]?.reject('tunnel'));
  await act(async () => ends[0]?.resolve('of the first'));
  expect(result.current[0]).toEqual({ type: 'error', error: 'tunnel' });

  let now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now);
  const comeBack = () => act(async () => retryFailedReads());
  await comeBack(); // however soon after a failure
  expect(result.current[0]).toEqual({ type: 'error', error: 'tunnel' });
  await act(async () => ends[2]?.resolve('A'));
  expect(result.current[0]).toEqual({ type: 'success', body: 'A' });
  await comeBack();
  expect(ends).toHaveLength(3); // the same return
  now += 60_000;
  await comeBack();
  await act(async () => ends[3]?.reject('down'));
  expect(result.current[0]).toEqual({ type: 'success', body: 'A' });

  now += 60_000;
  await comeBack();
  await act(async () => void result.current[1]());
  expect(result.current[0]).toEqual({ type: 'loading' });
  await act(async () => ends[5]?.resolve('newest'));
  await act(async () => ends[4]?.resolve('late'));
  expect(result.current[0]).toEqual({ type: 'success', body: 'newest' });
  clock.mockRestore();
});
