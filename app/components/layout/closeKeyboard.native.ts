import { KeyboardController } from 'react-native-keyboard-controller';

/** Gives whether there was one, also over a dialog: of that on Android, React Native hears nothing. */
export function closeKeyboard(): boolean {
  const isOpen = KeyboardController.isVisible();
  if (isOpen) KeyboardController.dismiss();
  return isOpen;
}
