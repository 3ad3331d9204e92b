import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { Animated, Platform, useWindowDimensions } from 'react-native';

interface SlideInProps {
  direction?: 'horizontal' | 'vertical';
  /** Slides in from the right or from below, instead of from the left or from above. */
  inverse?: boolean;
  /** Milliseconds before the movement starts. */
  delay?: number;
  slow?: boolean;
  /** Stops at the end position without overshooting. */
  overshootClamping?: boolean;
  children?: ReactNode;
}

/** Slides its content in when it first appears. */
export function SlideIn({
  direction = 'horizontal',
  inverse = false,
  delay = 0,
  slow = false,
  overshootClamping = false,
  children,
}: SlideInProps) {
  const { width, height } = useWindowDimensions();
  const away = useRef(new Animated.Value(1)).current;
  const slideIn = useEffectEvent(() => {
    const spring = {
      toValue: 0,
      delay,
      overshootClamping,
      speed: slow ? 4 : 12,
      bounciness: 6,
      useNativeDriver: Platform.OS !== 'web',
    };
    const slide = Animated.spring(away, spring);
    slide.start();
    return () => slide.stop();
  });
  useEffect(() => slideIn(), []);

  const isVertical = direction === 'vertical';
  const distance = (isVertical ? height / 4 : width) * (inverse ? 1 : -1);
  const offset = away.interpolate({ inputRange: [0, 1], outputRange: [0, distance] });
  const opacity = away.interpolate({ inputRange: [0.5, 1], outputRange: [1, 0], extrapolate: 'clamp' });
  const transform = [isVertical ? { translateY: offset } : { translateX: offset }];
  return <Animated.View style={{ opacity, transform }}>{children}</Animated.View>;
}
