import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native';

/** Scrolls to the reservations. Their position is relative to their section, so both offsets are added. */
export function useScrollToReservations() {
  const page = useRef<ScrollViewInstance>(null);
  const tops = useRef({ part: 0, reservations: 0 });
  const follow =
    (name: keyof typeof tops.current) =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      tops.current[name] = nativeEvent.layout.y;
    };
  return {
    page,
    followPart: follow('part'),
    followReservations: follow('reservations'),
    scrollToReservations: () => page.current?.scrollTo({ y: tops.current.part + tops.current.reservations }),
  };
}
