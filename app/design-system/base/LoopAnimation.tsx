import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

interface LoopAnimationProps {
  /** Milliseconds of one run. */
  duration: number;
  /** Whether it begins again at its end. */
  isLooping?: boolean;
  /** 2 runs twice as fast. */
  speed?: number;
  /** Draws the moment: 0 at the start of a run, 1 at its end. */
  children: (progress: Animated.Value) => ReactNode;
}

/** Plays an animation from the moment it is shown. */
export function LoopAnimation({ duration, isLooping = true, speed = 1, children }: LoopAnimationProps) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const run = Animated.timing(progress, {
      toValue: 1,
      duration: duration / speed,
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver: Platform.OS !== 'web',
    });
    const animation = isLooping ? Animated.loop(run) : run;
    animation.start();
    return () => animation.stop();
  }, [progress, duration, isLooping, speed]);
  return children(progress);
}
