import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLatestRequest } from '../../core/lifecycle/latestRequest';
import { useLatestValue } from '../../core/lifecycle/useLatestValue';
import { usePassFocusOnUnmount } from '../../design-system/base/usePassFocusOnUnmount';
import { ColorSpinner } from '../../design-system/Spinners';
import { guardScript, type PageScript, type WebPageProps } from './WebPageProps';

const SANDBOX = 'allow-forms allow-popups allow-scripts';

/** Pages of the app's own origin get no access to storage: they would share the app's, and could leave their frame. */
const isOfApp = (url: string) => url.startsWith(`${window.location.origin}/`);

interface PageWindow {
  /** Lets a page's script send messages to the app, as on phones. */
  ReactNativeWebView?: { postMessage: (message: string) => void };
  eval: (script: string) => unknown;
}

/** A web page inside a screen. It can't navigate the app itself. */
export function WebPage({ url, title, style, onMessage, pageScript, loadingView }: WebPageProps) {
  const [loadedUrl, setLoadedUrl] = useState<string>();
  const frame = useRef<HTMLIFrameElement>(null);
  usePassFocusOnUnmount(frame);
  const latestOnMessage = useLatestValue(onMessage);
  const isOwnPage = isOfApp(url);
  const hasScript = pageScript !== undefined;
  const newestLoad = useLatestRequest();

  const runScript = async ({ create, origin, onFailure }: PageScript) => {
    const isShown = newestLoad.begin();
    try {
      const script = await create();
      if (!isShown()) return;
      if (script === undefined) return onFailure();
      const page = frame.current?.contentWindow as unknown as PageWindow;
      // Both lines throw if the page has another origin.
      page.ReactNativeWebView = { postMessage: (message) => latestOnMessage.current?.(String(message)) };
      page.eval(guardScript(script, origin));
    } catch (error) {
      if (isShown()) onFailure(error);
    }
  };

  useEffect(() => {
    // Pages of other origins post messages that aren't meant for the app.
    if (!isOwnPage || hasScript) return;
    const passOn = ({ source, data }: MessageEvent) => {
      if (source && source === frame.current?.contentWindow) latestOnMessage.current?.(String(data));
    };
    window.addEventListener('message', passOn);
    return () => window.removeEventListener('message', passOn);
  }, [isOwnPage, hasScript, latestOnMessage]);

  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe
        ref={frame}
        key={url}
        src={url}
        title={title}
        sandbox={isOwnPage && !hasScript ? SANDBOX : `${SANDBOX} allow-same-origin`}
        onLoad={() => {
          setLoadedUrl(url);
          if (pageScript) void runScript(pageScript);
          if (document.activeElement === document.body) frame.current?.focus();
        }}
        style={{ border: 0, flex: 1 }}
      />
      {loadedUrl === url ? null : (
        <View style={[StyleSheet.absoluteFill, { alignItems: 'center', justifyContent: 'center' }]}>
          {loadingView ?? <ColorSpinner width={48} />}
        </View>
      )}
    </View>
  );
}
