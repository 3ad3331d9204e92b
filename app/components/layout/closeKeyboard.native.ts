import { KeyboardController } from 'react-native-keyboard-controller';

/**
 * Closes the keyboard and returns whether it was open. Also works over a dialog on Android, unlike React Native's own
 * function.
 */
export function closeKeyboard(): boolean {
  const isOpen = KeyboardController.isVisible();
  if (isOpen) KeyboardController.dismiss();
  return isOpen;
}
