import { getFontScale, useFontScale } from '../../platform/fontScale';

/** How much larger than usual the traveller has made all texts, at least 1: what holds or joins a text grows with it. */
export const useTextGrowth = () => Math.max(1, useFontScale());

const LARGE = 1.3;

/** Whether rows made for small texts should wrap. */
export const useHasLargeText = () => useFontScale() > LARGE;

/** The same as of now, for what needn't follow it. */
export const hasLargeLetters = () => getFontScale() > LARGE;

/** How far texts in bars and tabs grow: there they can't wrap, and share the width with others. */
export const LARGEST_IN_BAR = 1.5;
