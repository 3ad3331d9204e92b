/** React Native's own view doesn't notice the keyboard over a dialog on Android. */
export { KeyboardAvoidingView } from 'react-native-keyboard-controller';
