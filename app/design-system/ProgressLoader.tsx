import { useEffect } from 'react';
import type { DimensionValue } from 'react-native';
import Animated, { Easing, useAnimatedProps, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import Svg, { Circle, Path } from 'react-native-svg';
import { Box } from './Box';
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

const ROUTE =
  'M204.7 38.6C189 38.6 174 29.9 157.4 29.9C139 29.9 128 47.1 110.1 47.1C92 52 84 52 67.7 47.1C56 43 48 36.7 35.9 36.7';
const LINE = { d: ROUTE, fill: 'none', strokeWidth: 13.647, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
/** Of the route, in its own units. */
const LENGTH = 176.2;
const DELAY = 800;
const AnimatedPath = Animated.createAnimatedComponent(Path);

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
  const offset = useSharedValue(-LENGTH);

  useEffect(() => {
    offset.value = -LENGTH;
    const timing = { duration: estimatedTimeMs, easing: Easing.inOut(Easing.quad) };
    offset.value = withDelay(DELAY, withTiming(((value - 100) / 100) * LENGTH, timing));
  }, [value, estimatedTimeMs, offset]);

  // With a dash and a gap as long as the route, an offset of -x hides its first x.
  const progress = useAnimatedProps(() => ({ strokeDashoffset: offset.value }));

  return (
    <Box
      accessible
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: value }}
      accessibilityLabel={accessibilityLabel ?? (caption || loaderText('loading'))}
      accessibilityLiveRegion="polite"
      width={width}
      minWidth={100}
    >
      <Box style={{ aspectRatio: 246 / 78 }}>
        <Svg width="100%" height="100%" viewBox="0 0 246 78" fill="none">
          <Circle cx={225.8} cy={34.7} r={9.75} fill="#688CBA" />
          <Circle cx={13.8} cy={34.7} r={9.75} fill="#FFB466" />
          <Path {...LINE} stroke="#B2DFD7" />
          <AnimatedPath {...LINE} stroke="#00957A" strokeDasharray={LENGTH} animatedProps={progress} />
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
