import { View, type ViewProps } from 'react-native';

/** Plays react-native-webview, which can't load without a phone. */
export const WebView = (props: ViewProps) => <View {...props} />;
