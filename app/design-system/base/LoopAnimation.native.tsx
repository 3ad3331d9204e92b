import Animated, { type CSSAnimationKeyframes, cubicBezier } from 'react-native-reanimated';
import { useIsMotionReduced } from '../../platform/useIsMotionReduced';
import type { LoopAnimationProps } from './LoopAnimationProps';

/** An animated box. The animation runs natively, so it stays smooth while the app is busy. */
export const LoopAnimation = ({
  keyframes,
  duration,
  delay = 0,
  isLooping = true,
  isEssential = false,
  isPlaying = true,
  speed = 1,
  easing = 'linear',
  style,
  children,
}: LoopAnimationProps) => {
  const isMotionReduced = useIsMotionReduced() && !isEssential;
  return (
    <Animated.View
      style={[
        style,
        isPlaying && !(isLooping && isMotionReduced)
          ? {
              animationName: keyframes as CSSAnimationKeyframes,
              animationDuration: duration / speed,
              animationDelay: delay / speed,
              animationIterationCount: isLooping ? 'infinite' : 1,
              animationTimingFunction: typeof easing === 'string' ? easing : cubicBezier(...easing),
              animationFillMode: 'both',
            }
          : keyframes['0%'],
      ]}
    >
      {children}
    </Animated.View>
  );
};
