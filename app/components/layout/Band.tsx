import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, type BoxProps } from '../../design-system/Box';
import { contentWidth } from './contentWidth';

/** A strip of colour in a page's column: it goes from edge to edge, and what it holds stays in line with the rest. */
export function Band({ backgroundColor, ...content }: BoxProps) {
  const { left, right } = useSafeAreaInsets();
  // On a side without a cutout that is a little too much: the page ends there.
  const beside = Math.max(left, right) + Math.max(0, (useWindowDimensions().width - contentWidth.maxWidth) / 2);
  return (
    <Box backgroundColor={backgroundColor} style={{ marginHorizontal: -beside, paddingHorizontal: beside }}>
      <Box {...content} />
    </Box>
  );
}
