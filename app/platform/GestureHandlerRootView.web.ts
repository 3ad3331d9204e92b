// Browsers bring their own gestures, and nothing of the gesture layer is loaded there.
export { View as GestureHandlerRootView } from 'react-native';
