/*
 * Draws a faint horizontal line across the full width of its parent.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from './Box';

export const DividerLine = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Box backgroundColor="blackAlpha.200" width="100%" height={1} overflow="hidden" style={style} />
);
