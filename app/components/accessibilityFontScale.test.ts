import { NativeModules, PixelRatio } from 'react-native';
import { largeAccessibilityFontActive, setAccessibilityFontMultiplierSize } from './accessibilityFontScale';

const setAccessibilityContentSizeMultipliers = jest.fn();

beforeEach(() => setAccessibilityContentSizeMultipliers.mockClear());

test('stays at the normal size without an accessibility manager', () => {
  NativeModules.AccessibilityManager = undefined;
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(2);
  setAccessibilityFontMultiplierSize();
  expect(largeAccessibilityFontActive()).toBe(false);
});

test('updates with the phone’s text size and limits how much each text size enlarges', () => {
  NativeModules.AccessibilityManager = { setAccessibilityContentSizeMultipliers };
  for (const [scale, isLarge] of [
    [1.36, true],
    [1.3, false],
    [1.28, false],
    [2.08, true],
  ] as const) {
    jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(scale);
    setAccessibilityFontMultiplierSize();
    expect(largeAccessibilityFontActive()).toBe(isLarge);
  }
  expect(setAccessibilityContentSizeMultipliers).toHaveBeenCalledTimes(4);
  expect(setAccessibilityContentSizeMultipliers).toHaveBeenLastCalledWith(
    expect.objectContaining({ extraExtraLarge: 1.28, extraExtraExtraLarge: 1.36 }),
  );
});
