import { useEffect, useRef } from 'react';
import { Animated, type ColorValue, Platform, StyleSheet, View } from 'react-native';
import { FirstLine } from '../../../design-system/base/FirstLine';
import { useIsMotionReduced } from '../../../platform/useIsMotionReduced';
import { useIsScreenInFront } from '../../../platform/useIsScreenInFront';

const SIZE = 12;
const LARGEST = 0.6;
const HALF_A_BEAT = 800;

interface StatusCircleIndicatorProps {
  color: ColorValue;
  /** In a button it stands in the middle of its line, beside a text the first line of it. */
  isInButton?: boolean;
}

/** A dot that beats for as long as it is shown: what stands beside it is live. */
export function StatusCircleIndicator({ color, isInButton = false }: StatusCircleIndicatorProps) {
  const pulse = useRef(new Animated.Value(0)).current;
  const isSeen = useIsScreenInFront(); // a phone goes on drawing it below another screen
  const isAtRest = useIsMotionReduced() || !isSeen;
  useEffect(() => {
    if (isAtRest) return;
    const moveTo = (toValue: number) =>
      Animated.timing(pulse, { toValue, duration: HALF_A_BEAT, useNativeDriver: Platform.OS !== 'web' });
    const loop = Animated.loop(Animated.sequence([moveTo(1), moveTo(0)]));
    loop.start();
    return () => loop.stop();
  }, [pulse, isAtRest]);
  const scale = pulse.interpolate({ inputRange: [0, 1], outputRange: [LARGEST, 0] });
  const circle = [StyleSheet.absoluteFill, { borderRadius: SIZE / 2, backgroundColor: color }];
  const dot = (
    <View style={{ width: SIZE, height: SIZE, margin: isInButton ? 3 : 0 }} aria-hidden>
      <View style={[circle, { opacity: isInButton ? 0.3 : 0.5 }]} />
      <Animated.View style={[circle, { transform: [{ scale }] }]} />
    </View>
  );
  return isInButton ? dot : <FirstLine>{dot}</FirstLine>;
}
