import type { DimensionValue } from 'react-native';
import { Box, type BoxProps } from './Box';
import { journeyColors } from './base/journeyRoute';
import { type StopColors, StopsLoader } from './base/StopsLoader';
import { type ColorName, theme } from './theme';

interface FixedHeightProps {
  /** In dp or as a percentage. */
  height?: DimensionValue;
}

const allIn = (color: ColorName): StopColors => [theme.colors[color], theme.colors[color], theme.colors[color]];

const Loader = ({ colors, ...props }: BoxProps & { colors: StopColors }) => (
  <Box alignItems="center" justifyContent="center" {...props}>
    <StopsLoader colors={colors} />
  </Box>
);

export const ColorInlineLoader = ({ height }: FixedHeightProps) => (
  <Loader height={height} colors={[journeyColors.firstStop, journeyColors.train, journeyColors.lastStop]} />
);

/** For buttons with a dark background. */
export const LightColorInlineLoader = ({ height }: FixedHeightProps) => (
  <Loader height={height} colors={[journeyColors.firstStop, theme.colors.white, theme.colors.sky]} />
);

export const LightInlineLoader = (props: BoxProps) => <Loader colors={allIn('white')} {...props} />;

export const DarkInlineLoader = ({ width, maxWidth, ...props }: BoxProps) => (
  <Box alignItems="center" justifyContent="center" {...props}>
    <Box width={width} maxWidth={maxWidth} height="100%" alignItems="center">
      <StopsLoader colors={allIn('darkGrey')} />
    </Box>
  </Box>
);
