import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

type Area = RefObject<ViewInstance | null>;

let lastPressed: Area | undefined;

/** Screen readers of phones keep their place to themselves. It is where they pressed last; a tab belongs to no screen. */
export function notePress(area?: Area): void {
  lastPressed = area;
}

/** Gives later what was pressed last before now, if it is still there. */
export function keepFocus(): () => ViewInstance | undefined {
  const area = lastPressed;
  return () => area?.current ?? undefined;
}
