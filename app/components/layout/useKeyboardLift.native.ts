import { useMemo } from 'react';
import { useKeyboardContext } from 'react-native-keyboard-controller';

const DISTANCE_TO_KEYBOARD = 12;

/** The vertical offset that keeps an element, `bottom` dp above the lower edge, clear of the keyboard. */
export function useKeyboardLift(bottom: number) {
  const { height } = useKeyboardContext().animated; // negative while the keyboard is open
  return useMemo(() => {
    const free = DISTANCE_TO_KEYBOARD - bottom;
    return height.interpolate({ inputRange: [free - 1, free], outputRange: [-1, 0], extrapolateRight: 'clamp' });
  }, [height, bottom]);
}
