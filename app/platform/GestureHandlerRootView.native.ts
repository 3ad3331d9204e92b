import 'react-native-gesture-handler'; // at once, not when the view is first drawn

export { GestureHandlerRootView } from 'react-native-gesture-handler';
