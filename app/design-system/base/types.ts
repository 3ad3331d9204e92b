import type { AccessibilityRole, AccessibilityState, GestureResponderEvent } from 'react-native';

/** What the keyboard and assistive technology must know of a pressable element. */
export interface PressTraits {
  accessibilityRole: AccessibilityRole | undefined;
  accessibilityState?: AccessibilityState | undefined;
  /** False leaves the element out: something inside it stands for it. */
  accessible?: boolean | undefined;
  /** Makes the element a real link in the browser: it can be copied and opened in a new tab. */
  href: string | undefined;
  /** Without an event when a key was pressed. */
  onPress: ((event?: GestureResponderEvent) => void) | undefined;
}
