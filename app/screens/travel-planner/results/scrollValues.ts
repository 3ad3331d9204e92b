import { useAtom } from 'jotai';
import type { Animated } from 'react-native';
import { createAtom } from '../../../core/state/createAtom';

/** Shaped like a scroll event; its y follows the offset of the results. */
export type ScrollAnimationValue = {
  nativeEvent: { contentOffset: { y: Animated.Value } };
};

const scrollAnimationValueAtom = createAtom<ScrollAnimationValue | undefined>({
  key: 'SearchScrollAnimationValue',
  owner: 'phone',
  default: undefined,
});
const forcedScrollViewMarginAtom = createAtom<{ top: number } | undefined>({
  key: 'SearchForcedScrollViewMargin',
  owner: 'phone',
  default: undefined,
});

/** Published by the results, read by the headers that collapse above them. */
export const useScrollAnimationValue = () => useAtom(scrollAnimationValueAtom);
/** The height of the search form, below which the results begin. */
export const useForcedScrollViewMargin = () => useAtom(forcedScrollViewMarginAtom);
