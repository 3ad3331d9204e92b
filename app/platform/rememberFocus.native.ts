import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

type Area = RefObject<ViewInstance | null>;

let lastPressed: Area | undefined;

/**
 * Remembers the last pressed view: phones don't reveal where the screen reader is. Call it without a view for tabs,
 * which belong to no screen.
 */
export function rememberPressedView(area?: Area): void {
  lastPressed = area;
}

/** Returns a function that gives the view pressed last before this call, if it still exists. */
export function rememberFocus(): () => ViewInstance | undefined {
  const area = lastPressed;
  return () => area?.current ?? undefined;
}
