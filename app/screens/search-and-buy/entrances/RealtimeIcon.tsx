import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoopAnimation } from '../../../design-system/base/LoopAnimation';
import type { Keyframes } from '../../../design-system/base/LoopAnimationProps';
import { useTheme } from '../../../design-system/OrbelProvider';
import { useIsMotionReduced } from '../../../platform/useIsMotionReduced';

const SIZE = 30;
const DOT = 10;
const RING = 24;
const PULSES_FOR = 6200;
const MOTION = { duration: 1200, easing: [0.84, 0, 0.7, 1] } as const;

const swelling: Keyframes = { '0%': { opacity: 0 }, '50%': { opacity: 1 }, '100%': { opacity: 0 } };
const appearing: Keyframes = { '0%': { opacity: 0 }, '100%': { opacity: 1 } };
const growing: Keyframes = { '0%': { transform: [{ scale: DOT / RING }] }, '100%': { transform: [{ scale: 1 }] } };

const disc = (diameter: number) =>
  ({
    position: 'absolute',
    top: (SIZE - diameter) / 2,
    left: (SIZE - diameter) / 2,
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
  }) as const;

/** A dot that pulses for a while, to mark live data. */
export function RealtimeIcon() {
  const { colors } = useTheme();
  const isAtRest = useIsMotionReduced();
  const [hasPulsed, setHasPulsed] = useState(false);
  const isPulsing = !isAtRest && !hasPulsed;
  useEffect(() => {
    const timer = setTimeout(() => setHasPulsed(true), PULSES_FOR);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View aria-hidden style={{ width: SIZE, height: SIZE }}>
      <LoopAnimation
        key={String(isPulsing)}
        {...MOTION}
        keyframes={isPulsing ? swelling : appearing}
        isLooping={isPulsing}
        style={StyleSheet.absoluteFill}
      >
        <LoopAnimation
          {...MOTION}
          keyframes={growing}
          isLooping={isPulsing}
          style={[disc(RING), { backgroundColor: colors.coralGreen }]}
        />
      </LoopAnimation>
      <View style={[disc(DOT), { backgroundColor: colors.greenHaze }]} />
    </View>
  );
}
