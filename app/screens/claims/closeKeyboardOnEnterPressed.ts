import { Keyboard, type TextInputKeyPressEvent } from 'react-native';

/** For fields of several lines, where the return key says "done". */
export function closeKeyboardOnEnterPressed(event: TextInputKeyPressEvent): void {
  if (event.nativeEvent.key !== 'Enter') return;
  event.preventDefault();
  Keyboard.dismiss();
}
