import { StyleSheet } from 'react-native';
import type { GrowText } from './types';

/** Browsers know no font scale. Set this key of the local storage to "2" to see the app with a phone's large letters. */
const fontScale = Number(window.localStorage.getItem('tavo.fontScale')) || 1;

export const useFontScale = () => fontScale;
export const getFontScale = useFontScale;

/** Gives a text the size that a phone would draw it in. */
export const growText: GrowText = (style, { allowFontScaling = true, maxFontSizeMultiplier } = {}) => {
  if (fontScale === 1 || !allowFontScaling) return style;
  const growth = Math.min(fontScale, maxFontSizeMultiplier || Number.POSITIVE_INFINITY);
  const { fontSize, lineHeight, ...others } = StyleSheet.flatten(style) ?? {};
  return {
    minWidth: 0, // phones break a word that has no room
    ...others,
    ...(fontSize && { fontSize: fontSize * growth }),
    ...(lineHeight && { lineHeight: lineHeight * growth }),
  };
};
