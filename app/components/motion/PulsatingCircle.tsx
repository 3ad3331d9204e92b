import type { StyleProp, ViewStyle } from 'react-native';
import { Pulse } from '../../design-system/base/Pulse';
import { useTheme } from '../../design-system/OrbelProvider';

interface PulsatingCircleProps {
  /** The diameter. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** Stands where a round picture or mark will be once it has loaded. */
export function PulsatingCircle({ size = 24, style }: PulsatingCircleProps) {
  const { colors } = useTheme();
  const disc = { width: size, height: size, borderRadius: size / 2, backgroundColor: colors['blackAlpha.200'] };
  return <Pulse style={[disc, style]} />;
}
