import type { DimensionValue } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { Box } from './Box';
import { GrowingLine } from './base/GrowingLine';
import { journeyLine } from './base/journeyLine';
import { FIRST_STOP, journeyColors, LAST_STOP } from './base/journeyRoute';
import { loaderText } from './designSystemTexts';
import { Text } from './Text';
import { useRotatingLabel } from './useRotatingLabel';

interface ProgressLoaderProps {
  /** From 0 to 100. */
  value: number;
  /** Captions, shown one after the other. */
  label?: readonly string[];
  /** Milliseconds per caption. */
  labelRotationDelay?: number;
  accessibilityLabel?: string;
  width?: DimensionValue;
  /** Milliseconds until the line reaches its value. */
  estimatedTimeMs?: number;
}

/** Progress, drawn as a journey from an orange to a blue stop. */
export function ProgressLoader({
  value,
  label,
  labelRotationDelay = 5000,
  accessibilityLabel,
  width = '100%',
  estimatedTimeMs = 300,
}: ProgressLoaderProps) {
  const caption = useRotatingLabel({ ...(label && { label }), delay: labelRotationDelay });
  return (
    <Box
      accessible
      accessibilityRole="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={value}
      accessibilityLabel={accessibilityLabel ?? (caption || loaderText('loading'))}
      accessibilityLiveRegion="polite"
      width={width}
      minWidth={100}
    >
      <Box style={{ aspectRatio: 246 / 78 }}>
        <Svg width="100%" height="100%" viewBox="0 0 246 78" fill="none">
          <Circle cx={LAST_STOP[0]} cy={LAST_STOP[1]} r={9.75} fill={journeyColors.lastStop} />
          <Circle cx={FIRST_STOP[0]} cy={FIRST_STOP[1]} r={9.75} fill={journeyColors.firstStop} />
          <Path {...journeyLine} stroke={journeyColors.track} />
          <GrowingLine value={value} duration={estimatedTimeMs} />
        </Svg>
      </Box>
      {caption ? (
        <Text variant="sm" fontWeight="bold" textAlign="center" marginTop={2}>
          {caption}
        </Text>
      ) : null}
    </Box>
  );
}
