import { useWindowDimensions } from 'react-native';
import { useFontScale } from '../../platform/fontScale';

/** Height in dp. Lower than any phone, but half a split screen or a page zoomed to 400 % can be as low. */
export const LOW_WINDOW = 300;

/**
 * Whether the window is too low for fixed headers and footers. With texts twice as large, this includes phones in
 * landscape.
 */
export const useIsLowWindow = () => useWindowDimensions().height < LOW_WINDOW * Math.max(1, useFontScale());
