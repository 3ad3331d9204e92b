import { StyleSheet } from 'react-native';
import { SCREEN_WIDTH_IN_PIXELS } from '../core/device/device';
import { colors } from './colors';

/** Screens narrower than this, in physical pixels, get smaller headings. */
const RESPONSIVE_TEXT_BREAKPOINT = 750;

const base = { backgroundColor: colors.transparent, color: colors.darkGrey };
const regular = { ...base, fontFamily: 'TavoSans-Regular' };
const bold = { ...base, fontFamily: 'TavoSans-Bold' };
const italic = { ...base, fontFamily: 'TavoSans-RegularItalic' };
const isNarrow = SCREEN_WIDTH_IN_PIXELS < RESPONSIVE_TEXT_BREAKPOINT;

/** Text styles of older screens that don't use the design system. */
export const textStyles = StyleSheet.create({
  smallText: { ...regular, fontSize: 16, lineHeight: 20 },
  smallTextBold: { ...bold, fontSize: 16, lineHeight: 20 },
  mediumText: { ...regular, fontSize: 18, lineHeight: 24 },
  mediumLarge: { ...regular, fontSize: 24, lineHeight: 30 },
  mediumLargeBold: { ...bold, fontSize: 24, lineHeight: 30 },
  largeText: { ...regular, ...(isNarrow ? { fontSize: 26, lineHeight: 30 } : { fontSize: 30, lineHeight: 42 }) },
  inputText: { ...base, color: colors.blueGrey80, fontFamily: 'TavoSans-Light', fontSize: 26 },
  italic: { ...italic, fontSize: 18, lineHeight: 24 },
  smallTextItalic: { ...italic, fontSize: 16, lineHeight: 20 },
});
