import { useEffect, useRef, useState } from 'react';
import { Animated, type EasingFunction, type LayoutChangeEvent, Platform } from 'react-native';

interface LabelSize {
  width: number;
  height: number;
}

interface FloatingLabel {
  isLifted: boolean;
  /** Milliseconds. */
  duration: number;
  easing?: EasingFunction;
  /** The label's offset to the right and down, at rest and raised. */
  getShift: (label: LabelSize) => Record<'x' | 'y', [atRest: number, lifted: number]>;
}

const LIFTED_SCALE = 0.7;

/** A label that looks like a placeholder in an empty field, and moves up and shrinks when there is text. */
export function useFloatingLabel({ isLifted, duration, easing, getShift }: FloatingLabel) {
  const position = useRef(new Animated.Value(isLifted ? 1 : 0)).current;
  const [size, setSize] = useState<LabelSize>({ width: 0, height: 0 });

  useEffect(() => {
    const move = Animated.timing(position, {
      toValue: isLifted ? 1 : 0,
      duration,
      ...(easing && { easing }),
      useNativeDriver: Platform.OS !== 'web',
    });
    move.start();
    return () => move.stop();
  }, [position, isLifted, duration, easing]);

  const between = (outputRange: [number, number]) => position.interpolate({ inputRange: [0, 1], outputRange });
  const { x, y } = getShift(size);
  return {
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setSize({ width: layout.width, height: layout.height }),
    scale: between([1, LIFTED_SCALE]),
    translateX: between(x),
    translateY: between(y),
  };
}
