import { useMemo } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';

export interface ProgressPartProps {
  /** The animated number of trips. */
  progress: Animated.Value;
  /** The value of `progress` at which this part is reached. */
  progressThreshold: number;
  expired?: boolean;
}

interface ReachedLayerProps extends Pick<ProgressPartProps, 'progress' | 'progressThreshold'> {
  /** The style before the part is reached. */
  style: StyleProp<ViewStyle>;
  /** The style after the part is reached. */
  reachedStyle: ViewStyle;
}

/** A shape that fades to its second style when the progress approaches its threshold. */
export function ProgressPart({ progress, progressThreshold, style, reachedStyle }: ReachedLayerProps) {
  const opacity = useMemo(
    () =>
      progress.interpolate({
        inputRange: [progressThreshold - 0.5, progressThreshold],
        outputRange: [0, 1],
        extrapolate: 'clamp',
      }),
    [progress, progressThreshold],
  );
  return (
    <View style={style}>
      <Animated.View style={[{ position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, opacity }, reachedStyle]} />
    </View>
  );
}
