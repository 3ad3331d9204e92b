import { useAtom } from 'jotai';
import type { RefObject } from 'react';
import type { Animated, SectionList } from 'react-native';
import { createAtom } from '../../../core/state/createAtom';

/** Like a scroll event, so that `Animated.event` can write the scroll offset into `y`. */
export type ScrollAnimationValue = {
  nativeEvent: { contentOffset: { y: Animated.Value } };
  /** The list that scrolls. */
  list: RefObject<SectionList | null>;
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

/** Set by the results, read by the headers that collapse above them. */
export const useScrollAnimationValue = () => useAtom(scrollAnimationValueAtom);
/** Height of the search form; the results begin below it. */
export const useForcedScrollViewMargin = () => useAtom(forcedScrollViewMarginAtom);
