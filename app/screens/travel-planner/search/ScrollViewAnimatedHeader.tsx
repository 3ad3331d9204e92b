import { type ReactNode, useState } from 'react';
import { Animated, type LayoutChangeEvent, View } from 'react-native';
import { useTheme } from '../../../design-system/OrbelProvider';
import { useForcedScrollViewMargin, useScrollAnimationValue } from '../results/scrollValues';

interface ScrollViewAnimatedHeaderProps {
  isScrollAnimationEnabled: boolean;
  children: ReactNode;
}

/** A header that collapses while the results scroll up. */
export function ScrollViewAnimatedHeader({ isScrollAnimationEnabled, children }: ScrollViewAnimatedHeaderProps) {
  const { colors, zIndices } = useTheme();
  const [scroll] = useScrollAnimationValue();
  const [, publishMargin] = useForcedScrollViewMargin();
  const [fullHeight, setFullHeight] = useState(0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    if (!isScrollAnimationEnabled || height <= fullHeight) return;
    setFullHeight(height);
    publishMargin({ top: height });
  };
  const height =
    isScrollAnimationEnabled && fullHeight > 0 && scroll
      ? scroll.nativeEvent.contentOffset.y.interpolate({
          inputRange: [0, fullHeight],
          outputRange: [fullHeight, 0],
          extrapolate: 'clamp',
        })
      : undefined;
  return (
    <Animated.View
      style={[
        { overflow: 'hidden', backgroundColor: colors.seaMist, zIndex: zIndices.sticky },
        isScrollAnimationEnabled && { position: 'absolute', top: 0, width: '100%', height },
      ]}
    >
      <View onLayout={measure}>{children}</View>
    </Animated.View>
  );
}
