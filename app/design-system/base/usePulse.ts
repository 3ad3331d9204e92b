import { useEffect, useRef } from 'react';
import { Animated, Platform } from 'react-native';

const FAINT = 0.5;
const HALF_A_BEAT = 1000;

/** The opacity of a placeholder: it swells and fades for as long as the placeholder is shown. */
export function usePulse(): Animated.Value {
  const opacity = useRef(new Animated.Value(FAINT)).current;
  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: HALF_A_BEAT, useNativeDriver: Platform.OS !== 'web' });
    const pulse = Animated.loop(Animated.sequence([fadeTo(1), fadeTo(FAINT)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);
  return opacity;
}
