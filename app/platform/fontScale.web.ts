import { StyleSheet } from 'react-native';
import type { GrowText } from './types';

/** Browsers have no font scale. Set this local storage key to "2" to see the app with a phone's large text. */
const fontScale = Number(window.localStorage.getItem('tavo.fontScale')) || 1;

export const useFontScale = () => fontScale;
export const getFontScale = useFontScale;

/** Scales a text to the size that it would have on a phone. */
export const growText: GrowText = (style, { allowFontScaling = true, maxFontSizeMultiplier } = {}) => {
  if (fontScale === 1 || !allowFontScaling) return style;
  const growth = Math.min(fontScale, maxFontSizeMultiplier || Number.POSITIVE_INFINITY);
  const { fontSize, lineHeight, ...others } = StyleSheet.flatten(style) ?? {};
  return {
    minWidth: 0, // as on phones, words too long for a line are broken
    ...others,
    ...(fontSize && { fontSize: fontSize * growth }),
    ...(lineHeight && { lineHeight: lineHeight * growth }),
  };
};
