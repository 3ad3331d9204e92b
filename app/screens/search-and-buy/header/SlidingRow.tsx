import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import { usePresence } from '../../../components/motion/usePresence';

/** Slides in and out. While it slides out it takes no space, so that another row can replace it. */
export function SlidingRow({ isVisible, children }: { isVisible: boolean; children: ReactNode }) {
  const { isMounted, away } = usePresence({ isVisible, duration: 200 });
  if (!isMounted) return null;
  const opacity = away.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  const translateY = away.interpolate({ inputRange: [0, 1], outputRange: [0, -18] });
  return (
    <Animated.View
      aria-hidden={!isVisible}
      style={[
        { opacity, transform: [{ translateY }], pointerEvents: isVisible ? 'auto' : 'none' },
        !isVisible && { position: 'absolute', top: 0, left: 0, right: 0 },
      ]}
    >
      {children}
    </Animated.View>
  );
}
