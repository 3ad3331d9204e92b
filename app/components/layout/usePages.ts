import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';

interface PagesOptions {
  first?: number;
  /** For a scroll view that other code scrolls too. */
  pager?: RefObject<ScrollViewInstance | null>;
  /** How much of a page may be hidden while it still counts as the current one, as a fraction. */
  partOutOfSight?: number;
}

/** Tolerance, as phones may stop a scroll slightly off its target. */
const ARRIVED = 0.01;

/** State of horizontally scrolling pages. The current page stays visible when the phone is turned. */
export function usePages(width: number, { first = 0, pager: given, partOutOfSight = 0.5 }: PagesOptions = {}) {
  const own = useRef<ScrollViewInstance>(null);
  const pager = given ?? own;
  const [index, setIndex] = useState(first);
  // The first page stays in sight by itself. Scrolling to it would force a new layout each time the screen opens.
  const stayInSight = useEffectEvent(() => index > 0 && pager.current?.scrollTo({ x: index * width, animated: false }));
  // Only when the width changes, not the index.
  useEffect(() => void stayInSight(), [width]);
  /** Target of an automatic scroll, and the remaining distance in pages. */
  const course = useRef<{ page: number; left: number } | undefined>(undefined);
  const goTo = (next: number) => {
    course.current = { page: next, left: Number.POSITIVE_INFINITY };
    pager.current?.scrollTo({ x: next * width });
    setIndex(next);
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    // While the phone is being turned, the pages still have their old width and the offset means nothing.
    if (Math.abs(layoutMeasurement.width - width) >= 1) return;
    const position = contentOffset.x / width;
    const left = Math.abs(position - (course.current?.page ?? position));
    // Ignores pages that are passed on the way to the target. If the traveller scrolls away, the position counts again.
    if (course.current && left > ARRIVED && left <= course.current.left) {
      course.current.left = left;
      return;
    }
    course.current = undefined;
    const page = Math.round(position);
    if (Math.abs(position - page) <= partOutOfSight) setIndex(page);
  };
  return { pager, index, goTo, onScroll };
}

/** Only counts a page as current when most of it is visible. */
export const NEARLY_IN_SIGHT = { partOutOfSight: 0.2 };
