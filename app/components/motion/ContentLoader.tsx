// Placeholder shapes. The design system's `ContentLoader` is a loading animation.
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, type DimensionValue, Easing, Platform, StyleSheet, View } from 'react-native';
import { useTheme } from '../../design-system/OrbelProvider';
import { txt } from '../dialogs/alertTexts';

interface LoaderProps {
  /**
   * Must reach to the bottom of the lowest shape. The shapes are placed absolutely and add no
   * height themselves, so lower ones would stand over what follows.
   */
  height?: number;
  width?: DimensionValue;
  /** Milliseconds of one sweep of light. */
  duration?: number;
  children?: ReactNode;
}

/** The area in which the shapes stand. */
const Loader = ({ height = 100, width = '100%', duration = 1000, children }: LoaderProps) => (
  <View accessible accessibilityRole="progressbar" accessibilityLabel={txt('loading')} style={{ height, width }}>
    <View style={StyleSheet.absoluteFill}>{children}</View>
    <Sweep duration={duration} />
  </View>
);

/**
 * Clear at both ends and strongest in the middle, so the moving band has no hard edges.
 */
const LIGHT = ['rgba(255,255,255,0)', 'rgba(255,255,255,0.7)', 'rgba(255,255,255,0)'] as const;

/** White light that runs over the shapes; on their white ground it can't be seen. */
function Sweep({ duration }: { duration: number }) {
  // Stays 0 until the first layout. Both ends of the movement are then 0, so the light stands
  // still until the width is known.
  const [width, setWidth] = useState(0);
  // Kept in a ref so that a new render, such as the one after `setWidth`, doesn't start the sweep
  // over.
  const progress = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const run = Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: Easing.inOut(Easing.quad),
      useNativeDriver: Platform.OS !== 'web',
    });
    const sweep = Animated.loop(run);
    sweep.start();
    // Stops the old loop before one with a new duration starts, and when the placeholder goes
    // away.
    return () => sweep.stop();
  }, [progress, duration]);
  // With a width of 300 the band goes from -300, just outside the left edge, to 300, just outside
  // the right. The parent's hidden overflow cuts off what is outside.
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, width] });
  return (
    <View
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, { overflow: 'hidden' }]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
        <LinearGradient colors={LIGHT} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </View>
  );
}

/** In dp; screens also give it as a text. */
type Length = number | string;

interface BarProps {
  /** The top left corner within the area. */
  x?: Length;
  y?: Length;
  /**
   * Handed on as it is, so a percentage such as '60%' works here but not in `x`, `y` or `rx`,
   * which must be plain numbers.
   */
  width?: DimensionValue;
  height?: DimensionValue;
  rx?: Length;
}

function Bar({ x = 0, y = 0, width = '100%', height = 1, rx = 0 }: BarProps) {
  const { colors } = useTheme();
  // `Number` turns a text such as '16' into 16; a text with a unit would become NaN.
  const place = { position: 'absolute', left: Number(x), top: Number(y) } as const;
  return <View style={{ ...place, width, height, borderRadius: Number(rx), backgroundColor: colors.silver }} />;
}

/**
 * The props are spread last, so a caller can override the height and rounding in each of these
 * three.
 */
const SmallText = (props: BarProps) => <Bar height={12} rx={3} {...props} />;
const MediumText = (props: BarProps) => <Bar height={18} rx={3} {...props} />;
const LargeText = (props: BarProps) => <Bar height={24} rx={3} {...props} />;

function Circle({ cx, cy, r }: { cx: Length; cy: Length; r: Length }) {
  const radius = Number(r);
  // A circle is a square bar rounded by half its side: `cx` 30, `cy` 20 and `r` 10 give a bar of
  // 20 by 20 at x 20, y 10.
  return <Bar x={Number(cx) - radius} y={Number(cy) - radius} width={2 * radius} height={2 * radius} rx={radius} />;
}

/**
 * `Line` is the bare bar, by default 1 high and as wide as the area.
 */
export const ContentLoader = { Loader, SmallText, MediumText, LargeText, Line: Bar, Circle };
