import type { GestureResponderEvent } from 'react-native';

/** Milliseconds between the taps of a double tap, and how far apart they are, in dp. */
const TIME = 300;
const REACH = 24;

interface Tap {
  pageX?: number;
  pageY?: number;
  /** Of the event, not of now: a busy phone hands it on late. */
  timestamp?: number;
  /** Browsers count the clicks themselves. */
  detail?: number;
}

let last: { area: unknown; tap: Tap } | undefined;

function isCloseTo(before: Tap, { pageX, pageY, timestamp, detail }: Tap): boolean {
  if (detail !== undefined) return detail > 1;
  if (!pageX || !pageY) return false; // by a key or a screen reader
  const { pageX: x = 0, pageY: y = 0, timestamp: time = 0 } = before;
  return (timestamp ?? 0) - time < TIME && Math.hypot(pageX - x, pageY - y) < REACH;
}

/**
 * Whether a press is the rest of a double tap whose first tap has brought another area under the finger, such as the way on
 * of the next step. Nobody has meant that one.
 */
export function isSecondTap(area: unknown, event?: GestureResponderEvent): boolean {
  const tap = (event?.nativeEvent ?? {}) as Tap;
  const isSecond = last !== undefined && last.area !== area && isCloseTo(last.tap, tap);
  last = { area: isSecond ? last?.area : area, tap };
  return isSecond;
}
