import { useWindowDimensions } from 'react-native';
import { useFontScale } from '../../platform/fontScale';

/** In dp. No phone is as low, but half a split screen can be, and a page at 400 %. */
export const LOW_WINDOW = 300;

/**
 * Whether there is only room for what the traveller is at: all that stands still makes way. With letters twice as large,
 * a phone held sideways is as low.
 */
export const useIsLowWindow = () => useWindowDimensions().height < LOW_WINDOW * Math.max(1, useFontScale());
