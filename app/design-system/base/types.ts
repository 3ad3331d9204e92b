import type { AccessibilityRole, AccessibilityState, GestureResponderEvent } from 'react-native';

/** What keyboards and screen readers need to know about a pressable element. */
export interface PressTraits {
  accessibilityRole: AccessibilityRole | undefined;
  accessibilityState?: AccessibilityState | undefined;
  /** False hides the element, because something inside it is accessible instead. */
  accessible?: boolean | undefined;
  /** Makes the element a real link in browsers, which can be copied or opened in a new tab. */
  href: string | undefined;
  /** There is no event if a key was pressed. */
  onPress: ((event?: GestureResponderEvent) => void) | undefined;
}
