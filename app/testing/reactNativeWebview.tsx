import { View, type ViewProps } from 'react-native';
import type { WebViewProps } from 'react-native-webview';

let latest: WebViewProps | undefined;

/** Mocks react-native-webview, which can't load without a phone. */
export function WebView(props: WebViewProps) {
  latest = props;
  return <View {...(props as ViewProps)} />;
}

/** Sends a message to the app, as if from the latest page. */
export function postFromPage(message: object): void {
  const source = latest?.source;
  const url = source && 'uri' in source ? source.uri : undefined;
  latest?.onMessage?.({ nativeEvent: { data: JSON.stringify(message), url } } as never);
}
