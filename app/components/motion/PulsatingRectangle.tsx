import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import { Pulse } from '../../design-system/base/Pulse';
import { useTheme } from '../../design-system/OrbelProvider';
import { SIZES } from '../SIZES';

interface PulsatingRectangleProps {
  /** Maximum width; the bar shrinks if there is less space. */
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
}

/** Placeholder for a text or box while it loads. */
export function PulsatingRectangle({ width = '100%', height = SIZES.XS, style }: PulsatingRectangleProps) {
  const { borderRadii, colors } = useTheme();
  const bar = { width: '100%', maxWidth: width, height, borderRadius: borderRadii.xs } as const;
  return <Pulse style={[bar, { backgroundColor: colors['blackAlpha.200'] }, style]} />;
}
