import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { useRerenderEvery } from './useRerenderEvery';

test('redraws at once when the traveller returns to the app', async () => {
  Object.assign(AppState, { currentState: 'active' });
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: () => {} } as never);
  const { result } = await renderHook(() => useRerenderEvery(60_000));
  const before = result.current;
  for (const currentState of ['background', 'active'] as const) {
    await act(async () => {
      Object.assign(AppState, { currentState });
      for (const [, listener] of listen.mock.calls) listener(currentState);
    });
  }
  expect(result.current).toBe(before + 1);
});

test('the rows of a list share one timer, which stops with the last row', async () => {
  const period = 34_567;
  const begin = jest.spyOn(globalThis, 'setInterval');
  const end = jest.spyOn(globalThis, 'clearInterval');
  const rows = [];
  for (let row = 0; row < 3; row += 1) rows.push(await renderHook(() => useRerenderEvery(period)));
  const begun = begin.mock.calls.flatMap(([tick, time], index) =>
    time === period ? [{ tick, timer: begin.mock.results[index]?.value }] : [],
  );
  expect(begun).toHaveLength(1);
  const before = rows.map(({ result }) => result.current);
  await act(async () => begun[0]?.tick());
  expect(rows.map(({ result }) => result.current)).toEqual(before.map((count) => count + 1));
  await rows[0]?.unmount();
  expect(end).not.toHaveBeenCalledWith(begun[0]?.timer);
  for (const { unmount } of rows.slice(1)) await unmount();
  expect(end).toHaveBeenCalledWith(begun[0]?.timer);
});
