import { Box, type BoxProps } from './Box';
import { TrackSpinner } from './base/TrackSpinner';
import { useTheme } from './OrbelProvider';

export function DarkFullScreenLoader({ width, maxWidth, ...props }: BoxProps) {
  const { colors } = useTheme();
  return (
    <Box height="100%" backgroundColor="darkTeal" alignItems="center" justifyContent="center" {...props}>
      <Box width={width} maxWidth={maxWidth} height={width}>
        <TrackSpinner track={colors['whiteAlpha.300']} train={colors.white} />
      </Box>
    </Box>
  );
}

export function LightFullScreenLoader({ width, maxWidth, ...props }: BoxProps) {
  const { colors } = useTheme();
  return (
    <Box height="100%" backgroundColor="white" alignItems="center" justifyContent="center" {...props}>
      <Box width={width} maxWidth={maxWidth} style={{ aspectRatio: 1 }}>
        <TrackSpinner track={colors['blackAlpha.200']} train={colors.black} />
      </Box>
    </Box>
  );
}
