import type { ViewInstance } from 'react-native';

/** Hidden dialogs don't count. */
const isDialogShown = () => [...document.querySelectorAll('[aria-modal]')].some((dialog) => dialog.checkVisibility());

/** Moves the screen reader to a view by focusing it. */
export function setAccessibilityFocus(view: ViewInstance | null): void {
  const element = view as unknown as HTMLElement | null;
  // Don't interrupt typing, and don't focus anything behind a dialog.
  if (!element || (isDialogShown() && !element.closest('[aria-modal]'))) return;
  if (document.activeElement?.matches('input, textarea')) return;
  if (element.tabIndex < 0 && !element.hasAttribute('tabindex')) {
    element.tabIndex = -1;
    element.dataset.onlyRead = '';
  }
  element.focus({ preventScroll: true });
}
