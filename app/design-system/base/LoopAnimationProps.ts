import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The style at one moment. Contains only properties that phones and browsers animate smoothly. */
type Frame = Pick<ViewStyle, 'opacity' | 'transform'>;

/** The style at each percentage of the animation. */
export type Keyframes = Record<`${number}%`, Frame>;

export interface LoopAnimationProps {
  keyframes: Keyframes;
  /** Milliseconds per run. */
  duration: number;
  /** Milliseconds before it starts, during which it shows the first frame. */
  delay?: number | undefined;
  /** Whether it repeats. Otherwise it stops at the last frame. */
  isLooping?: boolean | undefined;
  /** Runs even if the traveller has turned off animations. For tickets, where a still image could be a screenshot. */
  isEssential?: boolean | undefined;
  /** False shows the first frame; true starts from the beginning. */
  isPlaying?: boolean | undefined;
  /** 2 is twice as fast. */
  speed?: number | undefined;
  /** Easing between keyframes. Four numbers are the points of a cubic Bézier curve. */
  easing?: 'linear' | 'ease-in-out' | readonly [x1: number, y1: number, x2: number, y2: number] | undefined;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
