import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { type Edge, useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, type BoxProps } from '../../design-system/Box';
import type { ColorName } from '../../design-system/theme';

type ScreenContainerProps = Omit<BoxProps, 'backgroundColor'> & {
  /** The edges of the phone that the content keeps clear of. */
  safeEdges?: readonly Edge[];
  contentContainerStyle?: StyleProp<ViewStyle>;
  backgroundColor?: ColorName;
};

/** A frame that scrolls; everything else goes to the box around the content. New screens stand in a `Page`. */
export function ScreenContainer({
  safeEdges = ['top', 'bottom', 'left', 'right'],
  contentContainerStyle,
  backgroundColor,
  ...content
}: ScreenContainerProps) {
  const insets = useSafeAreaInsets();
  const getPadding = (edge: Edge) => (safeEdges.includes(edge) ? insets[edge] : 0);
  const padding = {
    paddingTop: getPadding('top'),
    paddingBottom: getPadding('bottom'),
    paddingLeft: getPadding('left'),
    paddingRight: getPadding('right'),
  };
  return (
    <Box flex={1} backgroundColor={backgroundColor}>
      <ScrollView contentContainerStyle={[padding, contentContainerStyle]}>
        <Box {...content} />
      </ScrollView>
    </Box>
  );
}
