import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';

interface PagesOptions {
  first?: number;
  /** For a row that others turn, too. */
  pager?: RefObject<ScrollViewInstance | null>;
  /** How much of a page may be out of sight while it counts as the one that is shown. */
  partOutOfSight?: number;
}

/** Phones end a scroll within a point of where it should. */
const ARRIVED = 0.01;

/** Pages side by side, each as wide as their row. On a phone that is turned, the one in sight stays there. */
export function usePages(width: number, { first = 0, pager: given, partOutOfSight = 0.5 }: PagesOptions = {}) {
  const own = useRef<ScrollViewInstance>(null);
  const pager = given ?? own;
  const [index, setIndex] = useState(first);
  const stayInSight = useEffectEvent(() => pager.current?.scrollTo({ x: index * width, animated: false }));
  // Only new widths move the pages.
  useEffect(() => stayInSight(), [width]);
  /** Where the pages go by themselves, and how far they still have to. */
  const course = useRef<{ page: number; left: number } | undefined>(undefined);
  const goTo = (next: number) => {
    course.current = { page: next, left: Number.POSITIVE_INFINITY };
    pager.current?.scrollTo({ x: next * width });
    setIndex(next);
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    // While the phone turns, the pages still have their former width: where they lie says nothing.
    if (Math.abs(layoutMeasurement.width - width) >= 1) return;
    const position = contentOffset.x / width;
    const left = Math.abs(position - (course.current?.page ?? position));
    // What lies on the way was not asked for. Who turns the pages away from there is followed again.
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

/** Nearly the whole page. */
export const NEARLY_IN_SIGHT = { partOutOfSight: 0.2 };
