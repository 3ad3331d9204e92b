import { useLayoutEffect } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** Maximum time in milliseconds and distance in dp between the taps of a double tap. */
const TIME = 300;
const REACH = 24;

interface Tap {
  pageX?: number;
  pageY?: number;
  /** The time of the event itself, as a busy phone delivers it late. */
  timestamp?: number;
  /** The number of clicks in a row, as counted by browsers. */
  detail?: number;
}

let last: { area: unknown; tap: Tap } | undefined;

function isCloseTo(before: Tap, { pageX, pageY, timestamp, detail }: Tap): boolean {
  if (detail !== undefined) return detail > 1;
  if (!pageX || !pageY) return false; // pressed by a key or screen reader
  const { pageX: x = 0, pageY: y = 0, timestamp: time = 0 } = before;
  return (timestamp ?? 0) - time < TIME && Math.hypot(pageX - x, pageY - y) < REACH;
}

/**
 * Whether a press is the second half of a double tap whose first half has put another area under the finger, such as
 * the next step's button. Such a press is unintended.
 */
export function isSecondTap(area: unknown, event?: GestureResponderEvent): boolean {
  const tap = (event?.nativeEvent ?? {}) as Tap;
  const isSecond = last !== undefined && last.area !== area && isCloseTo(last.tap, tap);
  last = { area: isSecond ? last?.area : area, tap };
  return isSecond;
}

/** For steps that share a button, so that a double tap doesn't skip a step. */
export function useIgnoreDoubleTap(step: unknown): void {
  useLayoutEffect(() => {
    if (last) last.area = step;
  }, [step]);
}
