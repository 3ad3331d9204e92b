// Browsers handle gestures themselves, so the gesture package isn't loaded.
export { View as GestureHandlerRootView } from 'react-native';
