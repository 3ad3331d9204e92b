import { Dimensions, useWindowDimensions } from 'react-native';
import type { GrowText } from './types';

/** How much larger or smaller than usual the traveller has made all texts. */
export const useFontScale = () => useWindowDimensions().fontScale;

/** The same as of now, for what needn't follow it. */
export const getFontScale = () => Dimensions.get('window').fontScale;

/** The phone grows its texts itself. */
export const growText: GrowText = (style) => style;
