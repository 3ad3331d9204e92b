import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native';

/** Scrolls to a section of a long form. */
export function useScrollToSection<Name extends string>() {
  const scroller = useRef<ScrollViewInstance>(null);
  const tops = useRef<Partial<Record<Name, number>>>({});
  return {
    scroller,
    follow: (name: Name) => (event: LayoutChangeEvent) => {
      tops.current[name] = event.nativeEvent.layout.y;
    },
    show: (name: Name) => scroller.current?.scrollTo({ y: tops.current[name] ?? 0, animated: true }),
  };
}
