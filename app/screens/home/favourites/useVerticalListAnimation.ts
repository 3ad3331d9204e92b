import { useEffect, useEffectEvent, useRef } from 'react';
import { Animated, Easing, Platform } from 'react-native';

const START = { opacity: 0, scale: 0.9, translateY: 10 };
const DELAY_BETWEEN_ROWS = 70;

/** Fades rows in one after the other. */
export function useVerticalListAnimation(index: number, extraDelay = 0) {
  const values = useRef({
    animatedOpacityValue: new Animated.Value(START.opacity),
    animatedScaleValue: new Animated.Value(START.scale),
    animatedTranslateYValue: new Animated.Value(START.translateY),
  }).current;
  const appearInTurn = useEffectEvent(() => {
    const move = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, {
        toValue,
        duration,
        delay: extraDelay + DELAY_BETWEEN_ROWS * index,
        easing: Easing.out(Easing.ease),
        useNativeDriver: Platform.OS !== 'web',
      });
    const appear = Animated.parallel([
      move(values.animatedOpacityValue, 1, 300),
      move(values.animatedScaleValue, 1, 200),
      move(values.animatedTranslateYValue, 0, 200),
    ]);
    appear.start();
    return () => appear.stop();
  });
  useEffect(() => appearInTurn(), []);
  return values;
}
