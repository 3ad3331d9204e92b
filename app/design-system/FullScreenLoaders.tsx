/*
 * Fills its parent's height with a centred journey animation, in a dark and a light version.
 * `width` and `maxWidth` size the animation, while the remaining props go to the full-height box
 * and can override its defaults.
 */
import { Box, type BoxProps } from './Box';
import { JourneyAnimation } from './base/JourneyAnimation';
import { useTheme } from './OrbelProvider';

/** A white animation on a dark background. */
export function DarkFullScreenLoader({ width = 140, maxWidth, ...props }: BoxProps) {
  // The animation gets colour values from the theme, while Box takes the theme's colour names.
  const { white, 'whiteAlpha.300': faint } = useTheme().colors;
  return (
    <Box height="100%" backgroundColor="darkTeal" alignItems="center" justifyContent="center" {...props}>
      <Box width={width} maxWidth={maxWidth} height={width} justifyContent="center">
        <JourneyAnimation track={faint} train={white} firstStop={white} lastStop={white} />
      </Box>
    </Box>
  );
}

/** A black animation on a white background. */
export function LightFullScreenLoader({ width = 140, maxWidth, ...props }: BoxProps) {
  const { black, 'blackAlpha.200': faint } = useTheme().colors;
  return (
    <Box height="100%" backgroundColor="white" alignItems="center" justifyContent="center" {...props}>
      <Box width={width} maxWidth={maxWidth}>
        <JourneyAnimation track={faint} train={black} firstStop={black} lastStop={black} />
      </Box>
    </Box>
  );
}
