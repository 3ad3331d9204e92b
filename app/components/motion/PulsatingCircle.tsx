import type { StyleProp, ViewStyle } from 'react-native';
import { Pulse } from '../../design-system/base/Pulse';
import { useTheme } from '../../design-system/OrbelProvider';

interface PulsatingCircleProps {
  /** Diameter in dp. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** Placeholder for a round picture or icon while it loads. */
export function PulsatingCircle({ size = 24, style }: PulsatingCircleProps) {
  const { colors } = useTheme();
  const disc = { width: size, height: size, borderRadius: size / 2, backgroundColor: colors['blackAlpha.200'] };
  return <Pulse style={[disc, style]} />;
}
