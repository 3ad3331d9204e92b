import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** Browsers know themselves what has the focus. */
export const notePress = (_area?: RefObject<ViewInstance | null>): void => undefined;

/** Gives later what has the focus now, if it can still be seen. The tab bar belongs to no screen. */
export function keepFocus(): () => ViewInstance | undefined {
  const focused = document.activeElement;
  return () =>
    focused && focused !== document.body && focused.checkVisibility() && !focused.closest('[role=tablist]')
      ? (focused as unknown as ViewInstance)
      : undefined;
}
