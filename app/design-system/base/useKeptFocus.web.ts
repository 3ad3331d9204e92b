import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { usePassedOnFocus } from './usePassedOnFocus';

const stop = (event: Event) => event.stopPropagation();

/**
 * Browsers remove the focus from a disabled button, and Tab then starts at the top of the page. So a focused button
 * only looks disabled until the focus moves on. If it is unmounted, the focus moves to its replacement.
 */
export function useKeptFocus(area: RefObject<ViewInstance | null>, isDisabled: boolean): void {
  // Read while rendering, since the focus is lost once the page has changed.
  const hadFocus = useRef(false);
  hadFocus.current = area.current !== null && document.activeElement === (area.current as unknown);
  // The render that removes the focus may also have enabled the button again.
  const latest = useRef(isDisabled);
  latest.current = isDisabled;
  useLayoutEffect(() => {
    const element = area.current as unknown as HTMLButtonElement | null;
    if (!isDisabled || !element || !hadFocus.current) return;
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
      element.disabled = latest.current;
    };
    element.addEventListener('blur', disable);
    return end;
  }, [area, isDisabled]);
  usePassedOnFocus(area);
}
