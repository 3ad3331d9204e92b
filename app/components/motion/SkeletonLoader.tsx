// Placeholder shapes for loading content. The design system's `ContentLoader` is an animation.
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { LoopAnimation } from '../../design-system/base/LoopAnimation';
import { useTheme } from '../../design-system/OrbelProvider';
import { useIsMotionReduced } from '../../platform/useIsMotionReduced';
import { txt } from '../dialogs/alertTexts';

interface LoaderProps {
  height?: number;
  width?: DimensionValue;
  /** Milliseconds for one sweep of light. */
  duration?: number;
  children?: ReactNode;
}

/** The area that contains the shapes. */
const Loader = ({ height = 100, width = '100%', duration = 1000, children }: LoaderProps) => (
  <View accessible accessibilityRole="progressbar" accessibilityLabel={txt('loading')} style={{ height, width }}>
    <View style={StyleSheet.absoluteFill}>{children}</View>
    {useIsMotionReduced() ? null : <Sweep duration={duration} />}
  </View>
);

const LIGHT = ['rgba(255,255,255,0)', 'rgba(255,255,255,0.7)', 'rgba(255,255,255,0)'] as const;

const sweep = { '0%': { transform: [{ translateX: '-100%' }] }, '100%': { transform: [{ translateX: '100%' }] } };

/** White light that moves across the shapes. It is invisible on their white background. */
const Sweep = ({ duration }: { duration: number }) => (
  <View pointerEvents="none" style={[StyleSheet.absoluteFill, { overflow: 'hidden' }]}>
    <LoopAnimation keyframes={sweep} duration={duration} easing="ease-in-out" style={StyleSheet.absoluteFill}>
      <LinearGradient colors={LIGHT} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={StyleSheet.absoluteFill} />
    </LoopAnimation>
  </View>
);

/** In dp, as a number or a text. */
type Length = number | string;

interface BarProps {
  /** Position of the top left corner within the area. */
  x?: Length;
  y?: Length;
  width?: DimensionValue;
  height?: DimensionValue;
  rx?: Length;
}

function Bar({ x = 0, y = 0, width = '100%', height = 1, rx = 0 }: BarProps) {
  const { colors } = useTheme();
  const place = { position: 'absolute', left: Number(x), top: Number(y) } as const;
  return <View style={{ ...place, width, height, borderRadius: Number(rx), backgroundColor: colors.silver }} />;
}

const SmallText = (props: BarProps) => <Bar height={12} rx={3} {...props} />;
const MediumText = (props: BarProps) => <Bar height={18} rx={3} {...props} />;
const LargeText = (props: BarProps) => <Bar height={24} rx={3} {...props} />;

function Circle({ cx, cy, r }: { cx: Length; cy: Length; r: Length }) {
  const radius = Number(r);
  return <Bar x={Number(cx) - radius} y={Number(cy) - radius} width={2 * radius} height={2 * radius} rx={radius} />;
}

export const SkeletonLoader = { Loader, SmallText, MediumText, LargeText, Line: Bar, Circle };
