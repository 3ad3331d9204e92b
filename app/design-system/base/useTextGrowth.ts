import { getFontScale, useFontScale } from '../../platform/fontScale';

/** How much the traveller has enlarged texts, at least 1. For sizes that must grow with a text. */
export const useTextGrowth = () => Math.max(1, useFontScale());

const LARGE = 1.3;

/** Whether rows made for small texts should wrap. */
export const useHasLargeText = () => useFontScale() > LARGE;

/** Like `useHasLargeText`, for code that needn't follow changes. */
export const hasLargeLetters = () => getFontScale() > LARGE;

/** Maximum growth of texts in bars and tabs, which can't wrap and share their width. */
export const LARGEST_IN_BAR = 1.5;
