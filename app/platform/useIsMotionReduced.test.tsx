import { act, renderHook } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { useIsMotionReduced } from './useIsMotionReduced';

test('uses the phone’s setting from the start and follows changes', async () => {
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(true);
  const listen = jest.spyOn(AccessibilityInfo, 'addEventListener');
  const { result } = await renderHook(useIsMotionReduced);
  expect(result.current).toBe(true);
  const change = listen.mock.calls.find(([name]) => name === 'reduceMotionChanged')?.[1] as (wish: boolean) => void;
  await act(async () => change(false));
  expect(result.current).toBe(false);
});
