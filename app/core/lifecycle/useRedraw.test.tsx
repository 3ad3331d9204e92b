import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { useRedraw } from './useRedraw';

test('who comes back to the app sees lists drawn anew at once, not a period later', async () => {
  Object.assign(AppState, { currentState: 'active' });
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: () => {} } as never);
  const { result } = await renderHook(() => useRedraw(60_000));
  const before = result.current;
  for (const currentState of ['background', 'active'] as const) {
    await act(async () => {
      Object.assign(AppState, { currentState });
      for (const [, listener] of listen.mock.calls) listener(currentState);
    });
  }
  expect(result.current).toBe(before + 1);
});
