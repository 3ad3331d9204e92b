/** The one of React Native hears only of the keyboard over the screen, not of that over a dialog on Android. */
export { KeyboardAvoidingView } from 'react-native-keyboard-controller';
