import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';

/** Tickets side by side, a page each. On a phone that is turned, the one in sight stays there. */
export function useTicketPages(width: number, first = 0) {
  const pager = useRef<ScrollViewInstance>(null);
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
    if (Math.abs(layoutMeasurement.width - width) < 1) setIndex(Math.round(contentOffset.x / width));
  };
  return { pager, index, goTo, onScroll };
}
