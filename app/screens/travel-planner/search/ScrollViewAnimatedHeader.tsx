import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useState } from 'react';
import { Animated, type LayoutChangeEvent, View } from 'react-native';
import { useTheme } from '../../../design-system/OrbelProvider';
import { useForcedScrollViewMargin, useScrollAnimationValue } from '../results/scrollValues';

interface ScrollViewAnimatedHeaderProps {
  isScrollAnimationEnabled: boolean;
  children: ReactNode;
}

/**
 * A header that collapses while the results scroll up. The box moves up and clips its content, and the content moves down
 * by the same distance, which keeps it in place. Transforms need no new layout, and phones animate them natively.
 */
export function ScrollViewAnimatedHeader({ isScrollAnimationEnabled, children }: ScrollViewAnimatedHeaderProps) {
  const { colors, zIndices } = useTheme();
  const [scroll] = useScrollAnimationValue();
  const [, publishMargin] = useForcedScrollViewMargin();
  const [fullHeight, setFullHeight] = useState(0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    if (!isScrollAnimationEnabled || height <= fullHeight) return;
    setFullHeight(height);
  };
  // Again on the way back from the search for the return, whose form may have another height.
  useFocusEffect(
    useCallback(() => {
      if (fullHeight > 0) publishMargin({ top: fullHeight });
    }, [fullHeight, publishMargin]),
  );
  const y = isScrollAnimationEnabled && fullHeight > 0 ? scroll?.nativeEvent.contentOffset.y : undefined;
  const moveBy = (distance: number) => ({
    transform: [
      {
        translateY:
          y?.interpolate({ inputRange: [0, fullHeight], outputRange: [0, distance], extrapolate: 'clamp' }) ?? 0,
      },
    ],
  });
  return (
    <View
      pointerEvents="box-none"
      // Scrolls back to a button that the keyboard reaches after it has scrolled away.
      onFocus={() => scroll?.list.current?.getScrollResponder()?.scrollTo({ y: 0, animated: false })}
      style={[
        { overflow: 'hidden', zIndex: zIndices.sticky },
        isScrollAnimationEnabled && { position: 'absolute', top: 0, width: '100%' },
      ]}
    >
      <Animated.View
        style={[
          { overflow: 'hidden', backgroundColor: colors.seaMist },
          isScrollAnimationEnabled && { minHeight: fullHeight },
          moveBy(-fullHeight),
        ]}
      >
        <Animated.View onLayout={measure} style={moveBy(fullHeight)}>
          {children}
        </Animated.View>
      </Animated.View>
    </View>
  );
}
