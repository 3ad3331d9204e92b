import { useEffect } from 'react';
import type { DimensionValue } from 'react-native';
import Animated, { Easing, useAnimatedProps, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import Svg, { Circle, Path } from 'react-native-svg';
import { Box } from './Box';
import { FIRST_STOP, journeyColors, LAST_STOP, lineLength, linePath } from './base/journeyRoute';
import { loaderText } from './loaderTexts';
import { Text } from './Text';
import { useRotatingLabel } from './useRotatingLabel';

interface ProgressLoaderProps {
  /** From 0 to 100. */
  value: number;
  /** Captions, shown in turn. */
  label?: readonly string[];
  /** Milliseconds for which each caption stays. */
  labelRotationDelay?: number;
  accessibilityLabel?: string;
  width?: DimensionValue;
  /** Milliseconds in which the line grows to its value. */
  estimatedTimeMs?: number;
}

const LINE = {
  d: linePath,
  fill: 'none',
  strokeWidth: 13.647,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;
const DELAY = 800;
const AnimatedPath = Animated.createAnimatedComponent(Path);

/** How much of the line is hidden, as a negative number: all of it at first, then what is left to do. */
export function useHiddenLength({
  value,
  estimatedTimeMs,
  length,
}: Record<'value' | 'estimatedTimeMs' | 'length', number>) {
  const offset = useSharedValue(-length);
  useEffect(() => {
    offset.value = -length;
    const timing = { duration: estimatedTimeMs, easing: Easing.inOut(Easing.quad) };
    offset.value = withDelay(DELAY, withTiming(((value - 100) / 100) * length, timing));
  }, [value, estimatedTimeMs, length, offset]);
  return offset;
}

/** A journey from the orange to the blue stop, as far as the work has come. */
export function ProgressLoader({
  value,
  label,
  labelRotationDelay = 5000,
  accessibilityLabel,
  width = '100%',
  estimatedTimeMs = 300,
}: ProgressLoaderProps) {
  const caption = useRotatingLabel({ ...(label && { label }), delay: labelRotationDelay });
  const offset = useHiddenLength({ value, estimatedTimeMs, length: lineLength });

  // With a dash and a gap as long as the line, an offset of -x hides its first x.
  const progress = useAnimatedProps(() => ({ strokeDashoffset: offset.value }));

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
          <Path {...LINE} stroke={journeyColors.track} />
          <AnimatedPath {...LINE} stroke={journeyColors.train} strokeDasharray={lineLength} animatedProps={progress} />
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
