import { act, renderHook } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { useIsScreenReaderEnabled, useScreenReaderEventListener } from './screenReaderState';

function useBoth() {
  useScreenReaderEventListener();
  return useIsScreenReaderEnabled();
}

test('keeps a change that arrives before the phone’s first answer', async () => {
  let answer = (_isEnabled: boolean) => {};
  let change = (_isEnabled: boolean) => {};
  const remove = jest.fn();
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  jest.spyOn(AccessibilityInfo, 'addEventListener').mockImplementation((_event, listener) => {
    change = listener as typeof change;
    return { remove } as never;
  });
  const { result, unmount } = await renderHook(useBoth);
  expect(result.current).toBe(false);
  await act(() => change(true));
  await act(async () => answer(false));
  expect(result.current).toBe(true);
  await unmount();
  expect(remove).toHaveBeenCalledTimes(1);
});
