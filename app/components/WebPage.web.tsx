import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorSpinner } from '../design-system/Spinners';
import type { WebPageProps } from './WebPageProps';

/** A page of the web inside a screen. It can't lead the app itself to another address. */
export function WebPage({ url, title, style }: WebPageProps) {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe
        key={url}
        src={url}
        title={title}
        sandbox="allow-forms allow-popups allow-same-origin allow-scripts"
        onLoad={() => setIsLoading(false)}
        style={{ border: 0, flex: 1 }}
      />
      {isLoading ? (
        <View style={[StyleSheet.absoluteFill, { alignItems: 'center', justifyContent: 'center' }]}>
          <ColorSpinner width={48} />
        </View>
      ) : null}
    </View>
  );
}
