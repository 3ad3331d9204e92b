import type { DimensionValue } from 'react-native';
import { Box, type BoxProps } from './Box';
import { StopsLoader } from './base/StopsLoader';
import { useTheme } from './OrbelProvider';
import type { ColorName } from './theme';

interface FixedHeightProps {
  /** In dp or as a percentage. */
  height?: DimensionValue;
}

const Loader = ({ color, ...props }: BoxProps & { color: ColorName }) => (
  <Box alignItems="center" justifyContent="center" {...props}>
    <StopsLoader color={useTheme().colors[color]} />
  </Box>
);

export const ColorInlineLoader = ({ height }: FixedHeightProps) => <Loader color="primaryGreen" height={height} />;

/** For buttons with a dark ground. */
export const LightColorInlineLoader = ({ height }: FixedHeightProps) => <Loader color="mint" height={height} />;

export const LightInlineLoader = (props: BoxProps) => <Loader color="white" {...props} />;

export const DarkInlineLoader = ({ width, maxWidth, ...props }: BoxProps) => (
  <Box alignItems="center" justifyContent="center" {...props}>
    <Box width={width} maxWidth={maxWidth} height="100%">
      <StopsLoader color={useTheme().colors.darkGrey} />
    </Box>
  </Box>
);
