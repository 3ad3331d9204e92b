import { useEffect, useRef } from 'react';
import { Animated, Easing, Platform, View } from 'react-native';
import { useTheme } from '../../../design-system/OrbelProvider';

const SIZE = 30;
const DOT = 10;
const RING = 24;
const EASING = Easing.bezier(0.84, 0, 0.7, 1);
const PULSES_FOR = 6200;

const disc = (diameter: number) =>
  ({
    position: 'absolute',
    top: (SIZE - diameter) / 2,
    left: (SIZE - diameter) / 2,
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
  }) as const;

/** A dot that pulses for a while: what it stands for is live. */
export function RealtimeIcon() {
  const { colors } = useTheme();
  const opacity = useRef(new Animated.Value(0)).current;
  const scale = useRef(new Animated.Value(DOT / RING)).current;
  useEffect(() => {
    const to = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration, easing: EASING, useNativeDriver: Platform.OS !== 'web' });
    const pulse = Animated.loop(
      Animated.parallel([Animated.sequence([to(opacity, 1, 600), to(opacity, 0, 600)]), to(scale, 1, 1200)]),
    );
    const rest = Animated.parallel([to(opacity, 1, 1200), to(scale, 1, 1200)]);
    pulse.start();
    const timer = setTimeout(() => {
      pulse.stop();
      rest.start();
    }, PULSES_FOR);
    return () => {
      clearTimeout(timer);
      pulse.stop();
      rest.stop();
    };
  }, [opacity, scale]);
  return (
    <View aria-hidden style={{ width: SIZE, height: SIZE }}>
      <Animated.View style={[disc(RING), { backgroundColor: colors.coralGreen, opacity, transform: [{ scale }] }]} />
      <View style={[disc(DOT), { backgroundColor: colors.greenHaze }]} />
    </View>
  );
}
