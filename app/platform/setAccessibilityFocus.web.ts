import type { ViewInstance } from 'react-native';

/** One that waits unseen for its traveller covers nothing. */
const isDialogShown = () => [...document.querySelectorAll('[aria-modal]')].some((dialog) => dialog.checkVisibility());

/** Moves the screen reader to a view, given by its reference: in a browser it follows the keyboard's focus. */
export function setAccessibilityFocus(view: ViewInstance | null): void {
  const element = view as unknown as HTMLElement | null;
  // Whoever is typing goes on typing.
  // What lies behind a dialog waits.
  if (!element || (isDialogShown() && !element.closest('[aria-modal]'))) return;
  if (document.activeElement?.matches('input, textarea')) return;
  if (element.tabIndex < 0 && !element.hasAttribute('tabindex')) {
    element.tabIndex = -1;
    element.dataset.onlyRead = '';
  }
  element.focus({ preventScroll: true });
}
