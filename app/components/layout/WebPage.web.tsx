import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorSpinner } from '../../design-system/Spinners';
import type { WebPageProps } from './WebPageProps';

const SANDBOX = 'allow-forms allow-popups allow-scripts';

/** Other pages need their own storage; one of the app's own address would reach the app's, and out of its frame. */
const isOfApp = (url: string) => url.startsWith(`${window.location.origin}/`);

/** A page of the web inside a screen. It can't lead the app itself to another address. */
export function WebPage({ url, title, style, onMessage, loadingView }: WebPageProps) {
  const [loadedUrl, setLoadedUrl] = useState<string>();
  const frame = useRef<HTMLIFrameElement>(null);
  const latestOnMessage = useRef(onMessage);
  latestOnMessage.current = onMessage;
  const isOwnPage = isOfApp(url);

  useEffect(() => {
    // Other pages post all kinds of things to whoever shows them.
    if (!isOwnPage) return;
    const passOn = ({ source, data }: MessageEvent) => {
      if (source && source === frame.current?.contentWindow) latestOnMessage.current?.(String(data));
    };
    window.addEventListener('message', passOn);
    return () => window.removeEventListener('message', passOn);
  }, [isOwnPage]);

  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe
        ref={frame}
        key={url}
        src={url}
        title={title}
        sandbox={isOwnPage ? SANDBOX : `${SANDBOX} allow-same-origin`}
        onLoad={() => {
          setLoadedUrl(url);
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
