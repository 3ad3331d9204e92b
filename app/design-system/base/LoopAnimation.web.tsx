import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsMotionReduced } from '../../platform/useIsMotionReduced';
import type { Keyframes, LoopAnimationProps } from './LoopAnimationProps';

/** An animated box. The browser runs the animation, so it stays smooth while the app is busy. */
export const LoopAnimation = ({
  keyframes,
  duration,
  delay = 0,
  isLooping = true,
  isEssential = false,
  isPlaying = true,
  speed = 1,
  easing = 'linear',
  style,
  children,
}: LoopAnimationProps) => {
  const isMotionReduced = useIsMotionReduced() && !isEssential;
  return (
    <View
      style={[
        style,
        isPlaying && !(isLooping && isMotionReduced)
          ? [
              getAnimation(keyframes),
              {
                animationDuration: `${duration / speed}ms`,
                animationDelay: `${delay / speed}ms`,
                animationIterationCount: isLooping ? 'infinite' : 1,
                animationTimingFunction: typeof easing === 'string' ? easing : `cubic-bezier(${easing.join()})`,
                animationFillMode: 'both',
              } as ViewStyle,
            ]
          : keyframes['0%'],
      ]}
    >
      {children}
    </View>
  );
};

/** Animations by the content of their keyframes, since callers may create equal keyframes at each render. */
const animations = new Map<string, ViewStyle>();

function getAnimation(keyframes: Keyframes): ViewStyle {
  const key = JSON.stringify(keyframes);
  const known = animations.get(key);
  if (known) return known;
  const frames = Object.entries(keyframes).map(([at, { transform, ...frame }]) => [
    at,
    Array.isArray(transform) ? { ...frame, transform: transform.map(writeTransform).join(' ') } : frame,
  ]);
  const { animation } = StyleSheet.create({
    animation: { animationKeyframes: Object.fromEntries(frames) } as ViewStyle,
  });
  animations.set(key, animation);
  return animation;
}

const writeTransform = (transform: object): string =>
  Object.entries(transform)
    .map(([name, value]) => `${name}(${typeof value === 'number' && name !== 'scale' ? `${value}px` : value})`)
    .join(' ');
