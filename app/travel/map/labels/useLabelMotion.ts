import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useRedrawPin } from '../../../platform/map/MapView';
import { useIsMotionReduced } from '../../../platform/useIsMotionReduced';

/**
 * The opacity of a label and how far it has moved out of its dot. Both run from 0 to 1; the spring may briefly pass 1.
 */
export function useLabelMotion(delay: number): { fade: number; progress: number } {
  const [motion, setMotion] = useState({ fade: 0, progress: 0 });
  const values = useRef({ fade: new Animated.Value(0), progress: new Animated.Value(0) }).current;
  const isStill = useIsMotionReduced();
  const redraw = useRedrawPin();

  useEffect(() => {
    const follow = () => setMotion({ fade: read(values.fade), progress: read(values.progress) });
    const listeners = Object.values(values).map((value) => ({ value, id: value.addListener(follow) }));
    const motionOfLabel = Animated.sequence([
      Animated.timing(values.fade, { toValue: 1, delay, duration: isStill ? 0 : 100, useNativeDriver: false }),
      isStill
        ? Animated.timing(values.progress, { toValue: 1, duration: 0, useNativeDriver: false })
        : Animated.spring(values.progress, { toValue: 1, useNativeDriver: false }),
    ]);
    motionOfLabel.start();
    return () => {
      motionOfLabel.stop();
      for (const { value, id } of listeners) value.removeListener(id);
    };
  }, [delay, isStill, values]);

  useEffect(() => {
    redraw();
  });
  return motion;
}

/** Works because these values aren't driven natively. */
const read = (value: Animated.Value): number => (value as unknown as { __getValue(): number }).__getValue();
