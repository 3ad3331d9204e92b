import { type RefObject, useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';

interface PagesOptions {
  first?: number;
  /** For a row that others turn, too. */
  pager?: RefObject<ScrollViewInstance | null>;
  /** How much of a page may be out of sight while it counts as the one that is shown. */
  partOutOfSight?: number;
}

/** Pages side by side, each as wide as their row. On a phone that is turned, the one in sight stays there. */
export function usePages(width: number, { first = 0, pager: given, partOutOfSight = 0.5 }: PagesOptions = {}) {
  const own = useRef<ScrollViewInstance>(null);
  const pager = given ?? own;
  const [index, setIndex] = useState(first);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only new widths move the pages
  useEffect(() => pager.current?.scrollTo({ x: index * width, animated: false }), [width]);
  const goTo = (next: number) => {
    pager.current?.scrollTo({ x: next * width });
    setIndex(next);
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    // While the phone turns, the pages still have their former width: where they lie says nothing.
    if (Math.abs(layoutMeasurement.width - width) >= 1) return;
    const page = Math.round(contentOffset.x / width);
    if (Math.abs(contentOffset.x / width - page) <= partOutOfSight) setIndex(page);
  };
  return { pager, index, goTo, onScroll };
}

/** Nearly the whole page. */
export const NEARLY_IN_SIGHT = { partOutOfSight: 0.2 };
