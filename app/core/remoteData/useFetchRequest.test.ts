import { act, renderHook } from '@testing-library/react-native';
import { useFetchRequest, useReloadableFetchRequest } from './useFetchRequest';

/** A request that the test ends by hand. */
function controlled() {
  const ends: { resolve: (body: unknown) => void; reject: (error: unknown) => void }[] = [];
  const request = () => new Promise<unknown>((resolve, reject) => ends.push({ resolve, reject }));
  return { request, ends };
}

test('loads when shown and when a dependency changes, not when the request function does', async () => {
  const { request, ends } = controlled();
  const { result, rerender } = await renderHook(({ id }: { id: number }) => useFetchRequest(() => request(), [id]), {
    initialProps: { id: 1 },
  });
  await rerender({ id: 1 });
  expect(ends).toHaveLength(1);
  await rerender({ id: 2 });
  expect(ends).toHaveLength(2);
  await act(async () => ends[1]?.resolve('second'));
  await act(async () => ends[0]?.resolve('first'));
  expect(result.current[0]).toEqual({ type: 'success', body: 'first' });
});

test('can wait to be started, keeps errors as they are and ignores aborts', async () => {
  const { request, ends } = controlled();
  const { result } = await renderHook(() => useFetchRequest(request, [], false));
  expect(result.current[0]).toEqual({ type: 'not-asked' });
  await act(async () => void result.current[1]());
  await act(async () => ends[0]?.reject({ json: {}, response: null, error: { name: 'AbortError' } }));
  expect(result.current[0]).toEqual({ type: 'loading' });
  await act(async () => void result.current[1]());
  await act(async () => ends[1]?.reject('down'));
  expect(result.current[0]).toEqual({ type: 'error', error: 'down' });
});

test('keeps the last body while reloading, but not after a failure', async () => {
  const { request, ends } = controlled();
  const { result } = await renderHook(() => useReloadableFetchRequest(request));
  const run = () => act(async () => void result.current[1]());
  await act(async () => ends[0]?.resolve('B'));
  await run();
  expect(result.current[0]).toEqual({ type: 'reloading', body: 'B' });
  await act(async () => ends[1]?.reject('down'));
  await run();
  expect(result.current[0]).toEqual({ type: 'loading' });
});
