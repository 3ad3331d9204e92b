import 'react-native-gesture-handler'; // must run at start-up, not when the view first renders

export { GestureHandlerRootView } from 'react-native-gesture-handler';
