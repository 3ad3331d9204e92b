import { useEffect, useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { PressArea } from '../../design-system/base/PressArea';
import { closeKeyboard } from '../layout/closeKeyboard';

/** Milliseconds in which a press can't be meant for a layer that has just come. */
const TOO_SOON = 300;

interface BackdropProps {
  /** What is on its way out takes no press. */
  isVisible: boolean;
  isShown: boolean;
  opacity: Animated.AnimatedInterpolation<number>;
  onPress: (() => void) | undefined;
}

/** Darkens what lies below a layer. */
export function Backdrop({ isVisible, isShown, opacity, onPress }: BackdropProps) {
  const openedAt = useRef(0);
  useEffect(() => {
    if (isShown) openedAt.current = Date.now();
  }, [isShown]);
  /**
   * A press meant for what lay there before doesn't close the layer again. A double tap is told by its area, however late. While
   * there is a keyboard, a press beside the field is meant for that: the layer would go with all that was typed.
   */
  const press = () => {
    if (Date.now() - openedAt.current >= TOO_SOON && !closeKeyboard()) onPress?.();
  };
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: 'black', opacity }]}>
      <PressArea
        testID="backdrop"
        accessible={false}
        onPress={isVisible ? press : undefined}
        style={{ flex: 1, cursor: 'auto' }}
      />
    </Animated.View>
  );
}
