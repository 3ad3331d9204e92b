import { type RefObject, useLayoutEffect } from 'react';
import type { ViewInstance } from 'react-native';
import { usePassFocusOnUnmount } from './usePassFocusOnUnmount';

const stop = (event: Event) => event.stopPropagation();

/**
 * Browsers remove the focus from a disabled button, and Tab then starts at the top of the page. So a focused button
 * only looks disabled until the focus moves on. If it is unmounted, the focus moves to its replacement.
 */
export function useKeepFocusWhenDisabled(area: RefObject<ViewInstance | null>, isDisabled: boolean): void {
  // Read while rendering, since the focus is lost once the page has changed.
  const hasFocus = area.current !== null && document.activeElement === (area.current as unknown);
  useLayoutEffect(() => {
    const element = area.current as unknown as HTMLButtonElement | null;
    if (!isDisabled) {
      if (element?.disabled) element.disabled = false; // if the same render has moved the focus, `disable` came last
      return;
    }
    if (!element || !hasFocus) return;
    element.disabled = false;
    element.focus({ preventScroll: true });
    // Clicks must not reach its parents either.
    element.addEventListener('click', stop);
    const end = () => {
      element.removeEventListener('click', stop);
      element.removeEventListener('blur', disable);
    };
    const disable = () => {
      end();
      element.disabled = true;
    };
    element.addEventListener('blur', disable);
    return end;
  }, [area, isDisabled, hasFocus]);
  usePassFocusOnUnmount(area);
}
