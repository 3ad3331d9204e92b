import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** How a box looks at one moment: only what runs smoothly on phones and in browsers. */
type Frame = Pick<ViewStyle, 'opacity' | 'transform'>;

/** From the share of a run to how the box then looks. */
export type Keyframes = Record<`${number}%`, Frame>;

export interface LoopAnimationProps {
  keyframes: Keyframes;
  /** Milliseconds of one run. */
  duration: number;
  /** Milliseconds for which it first stands on its first frame. */
  delay?: number | undefined;
  /** Whether it begins again at its end; otherwise it stays there. */
  isLooping?: boolean | undefined;
  /** It moves for those who want nothing to move, too: a ticket that stands still is taken for a picture of one. */
  isEssential?: boolean | undefined;
  /** While false it stands on its first frame; turned true it begins anew. */
  isPlaying?: boolean | undefined;
  /** 2 runs twice as fast. */
  speed?: number | undefined;
  /** Between two keyframes; four numbers are the points of a cubic Bézier curve. */
  easing?: 'linear' | 'ease-in-out' | readonly [x1: number, y1: number, x2: number, y2: number] | undefined;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
