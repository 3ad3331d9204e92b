import { useEffect } from 'react';
import Animated, { Easing, useAnimatedProps, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { Path } from 'react-native-svg';
import { journeyLine, LINE_DELAY } from './journeyLine';
import { journeyColors, lineLength } from './journeyRoute';

const AnimatedPath = Animated.createAnimatedComponent(Path);

/** The hidden length of the line as a negative number. It is animated from the whole line to the remaining part. */
export function useHiddenLength({ value, duration, length }: Record<'value' | 'duration' | 'length', number>) {
  const offset = useSharedValue(-length);
  useEffect(() => {
    offset.value = -length;
    const timing = { duration, easing: Easing.inOut(Easing.quad) };
    offset.value = withDelay(LINE_DELAY, withTiming(((value - 100) / 100) * length, timing));
  }, [value, duration, length, offset]);
  return offset;
}

/** The finished part of a progress line. Grows to its value, from 0 to 100. */
export function GrowingLine({ value, duration }: { value: number; duration: number }) {
  const offset = useHiddenLength({ value, duration, length: lineLength });
  // With dash and gap as long as the line, an offset of -x hides its first x units.
  const progress = useAnimatedProps(() => ({ strokeDashoffset: offset.value }));
  return (
    <AnimatedPath {...journeyLine} stroke={journeyColors.train} strokeDasharray={lineLength} animatedProps={progress} />
  );
}
