import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { usePassedOnFocus } from './usePassedOnFocus';

const stop = (event: Event) => event.stopPropagation();

/**
 * Browsers take the focus away from a button that is disabled, and Tab begins anew at the top of the page. One that has
 * the focus is therefore disabled by its traits alone until the focus moves on. When it goes, the focus goes on to what
 * took its place.
 */
export function useKeptFocus(area: RefObject<ViewInstance | null>, isDisabled: boolean): void {
  // Once the page has changed, the focus is gone already.
  const hadFocus = useRef(false);
  hadFocus.current = area.current !== null && document.activeElement === (area.current as unknown);
  // The redraw that takes the focus away may have enabled it again.
  const latest = useRef(isDisabled);
  latest.current = isDisabled;
  useLayoutEffect(() => {
    const element = area.current as unknown as HTMLButtonElement | null;
    if (!isDisabled || !element || !hadFocus.current) return;
    element.disabled = false;
    element.focus({ preventScroll: true });
    // What lies around it is not meant either.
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
