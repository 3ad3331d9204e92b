import { Dimensions, useWindowDimensions } from 'react-native';
import type { GrowText } from './types';

/** The text size that the traveller has set on the phone; 1 is normal. */
export const useFontScale = () => useWindowDimensions().fontScale;

/** The current value, for code that needn't follow changes. */
export const getFontScale = () => Dimensions.get('window').fontScale;

/** Does nothing: phones enlarge texts themselves. */
export const growText: GrowText = (style) => style;
