/*
 * Runs a single opacity animation from 0 to 1 after mounting and stops it if the component is
 * unmounted first.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { Animated, Platform, type StyleProp, type ViewStyle } from 'react-native';

interface FadeInProps {
  /** Milliseconds before the fade starts. */
  delay?: number;
  duration?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Fades its content in when it first appears. */
export function FadeIn({ delay = 0, duration = 300, style, children }: FadeInProps) {
  const opacity = useRef(new Animated.Value(0)).current;
  // An effect event reads the props without making them dependencies, so a later change of `delay`
  // or `duration` doesn't restart the fade. The function it returns becomes the effect's cleanup.
  const fadeIn = useEffectEvent(() => {
    const fade = Animated.timing(opacity, { toValue: 1, delay, duration, useNativeDriver: Platform.OS !== 'web' });
    fade.start();
    return () => fade.stop();
  });
  useEffect(() => fadeIn(), []);
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}
