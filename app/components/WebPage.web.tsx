import { type SyntheticEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorSpinner } from '../design-system/Spinners';
import type { WebPageProps } from './WebPageProps';

/** A page of the web inside a screen. It can't lead the app itself to another address. */
export function WebPage({ url, title, style, onMessage, loadingView }: WebPageProps) {
  const [loadedUrl, setLoadedUrl] = useState<string>();
  const handleLoad = ({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) => {
    setLoadedUrl(url);
    if (onMessage) passMessagesOn(currentTarget, onMessage);
  };
  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe
        key={url}
        src={url}
        title={title}
        sandbox="allow-forms allow-popups allow-same-origin allow-scripts"
        onLoad={handleLoad}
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

/** Works for pages of the app's own origin, such as those of the local backend. */
function passMessagesOn({ contentWindow }: HTMLIFrameElement, onMessage: (message: string) => void): void {
  try {
    Object.assign(contentWindow ?? {}, { postMessage: (message: unknown) => onMessage(String(message)) });
  } catch {
    // A browser closes pages of other origins off: they can't tell the app anything.
  }
}
