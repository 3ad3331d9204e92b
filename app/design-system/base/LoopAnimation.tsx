import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated';

interface LoopAnimationProps {
  /** From the share of a run, such as "0%", to how the box then looks. Only transforms and opacities run smoothly. */
  keyframes: CSSAnimationKeyframes;
  /** Milliseconds of one run. */
  duration: number;
  /** Whether it begins again at its end; otherwise it stays there. */
  isLooping?: boolean;
  /** While false it stands on its first frame; turned true it begins anew. */
  isPlaying?: boolean;
  /** 2 runs twice as fast. */
  speed?: number;
  /** Between two keyframes. */
  easing?: 'linear' | 'ease-in-out';
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A box that moves. Phone and browser run it by themselves, so it stays smooth while the app is busy. */
export const LoopAnimation = ({
  keyframes,
  duration,
  isLooping = true,
  isPlaying = true,
  speed = 1,
  easing = 'linear',
  style,
  children,
}: LoopAnimationProps) => (
  <Animated.View
    style={[
      style,
      isPlaying
        ? {
            animationName: keyframes,
            animationDuration: duration / speed,
            animationIterationCount: isLooping ? 'infinite' : 1,
            animationTimingFunction: easing,
            animationFillMode: 'both',
          }
        : keyframes['0%'],
    ]}
  >
    {children}
  </Animated.View>
);
