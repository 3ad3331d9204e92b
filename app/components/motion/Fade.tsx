/*
 * Turns the `away` value from `usePresence` into an opacity, and draws nothing once the hook no
 * longer reports the content as mounted.
 */
import { Animated, type ViewProps } from 'react-native';
import { usePresence } from './usePresence';

export interface FadeProps extends ViewProps {
  isVisible: boolean;
  /** Milliseconds. */
  duration?: number;
}

/** Fades its content in and out. Hidden content is unmounted. */
export function Fade({ isVisible, duration = 200, style, ...props }: FadeProps) {
  const { isMounted, away } = usePresence({ isVisible, duration });
  if (!isMounted) return null;
  const opacity = away.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  // While fading out, the content takes no touches. The opacity comes after `style` and so wins.
  return (
    <Animated.View {...props} pointerEvents={isVisible ? props.pointerEvents : 'none'} style={[style, { opacity }]} />
  );
}
