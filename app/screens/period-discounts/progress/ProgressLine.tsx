import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../../design-system/OrbelProvider';
import { getProgressColors } from './getProgressColors';
import type { ProgressPartProps } from './ProgressPart';

interface ProgressLineProps extends ProgressPartProps {
  /** The animated width of the filled part. */
  widthStyle: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
}

/** The end of the bar, beyond which there is no higher level. */
export function ProgressLine({ expired = false, widthStyle }: ProgressLineProps) {
  const { colors } = useTheme();
  const { reached, ahead } = getProgressColors(expired);
  return (
    <View style={{ flex: 1, height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: colors[ahead] }}>
      <Animated.View style={[{ height: '100%', backgroundColor: colors[reached] }, widthStyle]} />
    </View>
  );
}
