import { type RefObject, useRef } from 'react';
import { Platform } from 'react-native';
import type { WebView, WebViewProps } from 'react-native-webview';
import { useLatestRequest } from '../../core/lifecycle/latestRequest';
import { getOrigin, guardScript, type PageScript } from './WebPageProps';

/** Runs the script in every page that the web view loads. Returns the event handlers that the web view needs. */
export function usePageScript(
  view: RefObject<WebView<object> | null>,
  pageScript: PageScript | undefined,
): Pick<WebViewProps, 'onLoadStart' | 'onLoad' | 'onError'> {
  const newestLoad = useLatestRequest();
  const isLoading = useRef(true);

  const run = async ({ create, origin, onFailure }: PageScript, address: string) => {
    const isNewest = newestLoad.begin();
    const isShown = () => view.current !== null && isNewest(); // the web view is unmounted before this hook
    if (getOrigin(address) !== getOrigin(origin)) return onFailure();
    try {
      const script = await create();
      if (!isShown()) return;
      if (script === undefined) onFailure();
      else view.current?.injectJavaScript(guardScript(script, getOrigin(origin)));
    } catch (error) {
      if (isShown()) onFailure(error);
    }
  };

  return {
    onLoadStart: () => {
      isLoading.current = true;
    },
    onLoad: ({ nativeEvent }) => {
      // iPhones also report a load when a page only changes its own address.
      if (Platform.OS === 'ios' && (!isLoading.current || nativeEvent.loading)) return;
      isLoading.current = false;
      if (pageScript) void run(pageScript, nativeEvent.url);
    },
    // Android reports a failed load as loaded first; this cancels the script.
    onError: newestLoad.end,
  };
}
