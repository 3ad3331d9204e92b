import { AccessibilityInfo, type ViewInstance } from 'react-native';

/** Moves the screen reader to a view. */
export function setAccessibilityFocus(view: ViewInstance | null): void {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}
