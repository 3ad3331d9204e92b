import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** Does nothing: browsers know which element has the focus. */
export const rememberPressedView = (_area?: RefObject<ViewInstance | null>): void => undefined;

/**
 * Returns a function that gives the element focused now, if it is still visible. Ignores the tab bar, which belongs to
 * no screen.
 */
export function rememberFocus(): () => ViewInstance | undefined {
  const focused = document.activeElement;
  return () =>
    focused && focused !== document.body && focused.checkVisibility() && !focused.closest('[role=tablist]')
      ? (focused as unknown as ViewInstance)
      : undefined;
}
