import { useEffect } from 'react';
import Animated, { Easing, useAnimatedProps, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { Path } from 'react-native-svg';
import { journeyLine, LINE_DELAY } from './journeyLine';
import { journeyColors, lineLength } from './journeyRoute';

const AnimatedPath = Animated.createAnimatedComponent(Path);

/** How much of the line is hidden, as a negative number: all of it at first, then what is left to do. */
export function useHiddenLength({ value, duration, length }: Record<'value' | 'duration' | 'length', number>) {
  const offset = useSharedValue(-length);
  useEffect(() => {
    offset.value = -length;
    const timing = { duration, easing: Easing.inOut(Easing.quad) };
    offset.value = withDelay(LINE_DELAY, withTiming(((value - 100) / 100) * length, timing));
  }, [value, duration, length, offset]);
  return offset;
}

/** The done part of a journey's line, which grows to its value, from 0 to 100. */
export function GrowingLine({ value, duration }: { value: number; duration: number }) {
  const offset = useHiddenLength({ value, duration, length: lineLength });
  // With a dash and a gap as long as the line, an offset of -x hides its first x.
  const progress = useAnimatedProps(() => ({ strokeDashoffset: offset.value }));
  return (
    <AnimatedPath {...journeyLine} stroke={journeyColors.train} strokeDasharray={lineLength} animatedProps={progress} />
  );
}
