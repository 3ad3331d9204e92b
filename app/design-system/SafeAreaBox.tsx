import { Box, type BoxProps } from './Box';
import { type FallbackInsets, type SafeEdge, useSafeAreaInsetsWithFallback } from './useSafeAreaInsetsWithFallback';

interface SafeAreaBoxProps extends BoxProps {
  safeEdges?: readonly SafeEdge[];
  fallbackInsets?: FallbackInsets;
}

const ALL_EDGES = ['top', 'bottom', 'left', 'right'] as const;

/** Keeps its content clear of notches and home indicators. The background colour fills these areas too. */
export function SafeAreaBox({ safeEdges = ALL_EDGES, fallbackInsets, backgroundColor, ...props }: SafeAreaBoxProps) {
  const { top, bottom, left, right } = useSafeAreaInsetsWithFallback(safeEdges, fallbackInsets);
  const insets = { paddingTop: top, paddingBottom: bottom, paddingLeft: left, paddingRight: right };
  return (
    <Box flex={props.flex} backgroundColor={backgroundColor} style={insets}>
      <Box backgroundColor={backgroundColor} {...props} />
    </Box>
  );
}
