import { useMemo } from 'react';
import { useKeyboardContext } from 'react-native-keyboard-controller';

const DISTANCE_TO_KEYBOARD = 12;

/** How far something that stands so high above the lower edge has to move, so that a keyboard doesn't cover it. */
export function useKeyboardLift(bottom: number) {
  const { height } = useKeyboardContext().animated; // less than nothing while there is one
  return useMemo(() => {
    const free = DISTANCE_TO_KEYBOARD - bottom;
    return height.interpolate({ inputRange: [free - 1, free], outputRange: [-1, 0], extrapolateRight: 'clamp' });
  }, [height, bottom]);
}
