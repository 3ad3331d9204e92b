import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { useAppEnteredBackgroundEffect } from './appState';

test.each<[string, AppStateStatus[], number]>([
  ['Android', ['background', 'active', 'background'], 2],
  ['an iPhone, which is inactive in between', ['inactive', 'background'], 0],
])('calls back only when the app goes straight from active to background, on %s', async (_, states, times) => {
  const current = jest.replaceProperty(AppState, 'currentState', 'active');
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: () => {} } as never);
  const callback = jest.fn();
  await renderHook(() => useAppEnteredBackgroundEffect(callback));
  for (const state of states) {
    current.replaceValue(state as 'active');
    await act(async () => {
      for (const [, listener] of listen.mock.calls) (listener as (state: AppStateStatus) => void)(state);
    });
  }
  expect(callback).toHaveBeenCalledTimes(times);
  jest.restoreAllMocks();
});
