import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import { Pulse } from '../../design-system/base/Pulse';
import { useTheme } from '../../design-system/OrbelProvider';
import { SIZES } from '../SIZES';

interface PulsatingRectangleProps {
  /** At most: the bar fills the room that there is. */
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
}

/** Stands where a text or a box will be once it has loaded. */
export function PulsatingRectangle({ width = '100%', height = SIZES.XS, style }: PulsatingRectangleProps) {
  const { borderRadii, colors } = useTheme();
  const bar = { width: '100%', maxWidth: width, height, borderRadius: borderRadii.xs } as const;
  return <Pulse style={[bar, { backgroundColor: colors['blackAlpha.200'] }, style]} />;
}
