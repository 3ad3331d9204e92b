/*
 * Tells its owner when the keyboard moves focus to something inside it, and then takes back the
 * scrolling that this focus caused in hidden containers.
 */
import { type FocusEvent, View } from 'react-native';
import type { KeyboardFocusListenerProps } from './KeyboardFocusListenerProps';

/** Browsers scroll to the focused element even in containers that can't be scrolled back by hand. */
function undoHiddenScroll({ parentElement }: Element): void {
  for (let element = parentElement; element; element = element.parentElement)
    if (element.scrollTop > 0 && getComputedStyle(element).overflowY === 'hidden') element.scrollTop = 0;
}

export function KeyboardFocusListener({ onKeyboardFocus, children }: KeyboardFocusListenerProps) {
  const handleFocus = (event: FocusEvent) => {
    const target = event.target as unknown as Element;
    // Pressing a button with the mouse focuses it too, but browsers don't normally match that as
    // focus-visible.
    if (!target.matches(':focus-visible')) return;
    onKeyboardFocus();
    // A frame later, so that the browser's own scrolling and the owner's reaction have begun.
    requestAnimationFrame(() => undoHiddenScroll(target));
  };
  return (
    <View style={{ flex: 1 }} onFocus={handleFocus}>
      {children}
    </View>
  );
}
