import { NativeModules, PixelRatio } from 'react-native';

/** The iOS module that reads and sets how much the phone's text size enlarges the app's texts. */
interface AccessibilityManager {
  /** Missing in newer versions of the toolkit, where the font scale has the same value. */
  getMultiplier?: (answer: (multiplier: number) => void) => void;
  setAccessibilityContentSizeMultipliers(multipliers: Record<string, number>): void;
}

const CONTENT_SIZE_MULTIPLIERS = {
  extraSmall: 0.823,
  small: 0.882,
  medium: 0.941,
  large: 1,
  extraLarge: 1.118,
  extraExtraLarge: 1.28,
  extraExtraExtraLarge: 1.36,
  accessibilityMedium: 1.44,
  accessibilityLarge: 1.6,
  accessibilityExtraLarge: 1.76,
  accessibilityExtraExtraLarge: 1.92,
  accessibilityExtraExtraExtraLarge: 2.08,
};
const LARGE_FONT_LIMIT = 1.3;

let fontMultiplier = 1;

/** Whether texts are so large that dense rows should switch to a simpler layout. */
export const largeAccessibilityFontActive = () => fontMultiplier > LARGE_FONT_LIMIT;

/** Called whenever the app becomes active. Does nothing on Android and in browsers. */
export function setAccessibilityFontMultiplierSize(): void {
  const manager = getManager();
  if (!manager) return;
  if (manager.getMultiplier) manager.getMultiplier(setFontMultiplierSize);
  else setFontMultiplierSize(PixelRatio.getFontScale());
}

function setFontMultiplierSize(multiplier: number): void {
  fontMultiplier = multiplier;
  setContentSizeMultipliers();
}

const setContentSizeMultipliers = () => getManager()?.setAccessibilityContentSizeMultipliers(CONTENT_SIZE_MULTIPLIERS);

const getManager = () => NativeModules.AccessibilityManager as AccessibilityManager | undefined;
