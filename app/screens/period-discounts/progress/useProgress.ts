import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useIsMotionReduced } from '../../../platform/useIsMotionReduced';

const DELAY = 500;

/** An animated number of trips that grows from 0 to its value. */
export function useProgress(toValue: number): Animated.Value {
  const [progress] = useState(() => new Animated.Value(0));
  const isMotionReduced = useIsMotionReduced();
  useEffect(() => {
    if (isMotionReduced) {
      progress.setValue(toValue);
      return;
    }
    const growth = Animated.timing(progress, { toValue, delay: DELAY, useNativeDriver: false });
    growth.start();
    return () => growth.stop();
  }, [progress, toValue, isMotionReduced]);
  return progress;
}
