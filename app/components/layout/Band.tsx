import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, type BoxProps } from '../../design-system/Box';
import { contentWidth } from './contentWidth';

/** A coloured strip across the whole page. Its content stays aligned with the page's column. */
export function Band({ backgroundColor, ...content }: BoxProps) {
  const { left, right } = useSafeAreaInsets();
  // Slightly too much on a side without a cutout, but that is cut off at the page's edge.
  const beside = Math.max(left, right) + Math.max(0, (useWindowDimensions().width - contentWidth.maxWidth) / 2);
  return (
    <Box backgroundColor={backgroundColor} style={{ marginHorizontal: -beside, paddingHorizontal: beside }}>
      <Box {...content} />
    </Box>
  );
}
