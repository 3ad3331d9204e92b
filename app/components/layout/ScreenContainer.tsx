import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { type Edge, useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, type BoxProps } from '../../design-system/Box';
import type { ColorName } from '../../design-system/theme';

type ScreenContainerProps = Omit<BoxProps, 'backgroundColor'> & {
  /** Edges of the phone at which space is left free. */
  safeEdges?: readonly Edge[];
  contentContainerStyle?: StyleProp<ViewStyle>;
  backgroundColor?: ColorName;
};

/** A scrolling frame. Other props go to the box around the content. Use `Page` for new screens. */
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
