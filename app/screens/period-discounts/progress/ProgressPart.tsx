import { useMemo } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';

export interface ProgressPartProps {
  /** Grows by one with each trip. */
  progress: Animated.Value;
  /** From here on the part counts as reached. */
  progressThreshold: number;
  expired?: boolean;
}

interface ReachedLayerProps extends Pick<ProgressPartProps, 'progress' | 'progressThreshold'> {
  /** Of the part while it lies ahead. */
  style: StyleProp<ViewStyle>;
  /** What covers it once it is reached. */
  reachedStyle: ViewStyle;
}

/** A shape that takes on its second look while the progress comes up to its threshold. */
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
