import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView, type WebViewMessageEvent } from 'react-native-webview';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { Box } from '../../design-system/Box';
import { ColorSpinner } from '../../design-system/Spinners';
import { links } from '../../platform/links';
import { errorTxt } from '../dialogs/alertTexts';
import { ownGestures } from '../dialogs/ownGestures';
import { LoadFailure } from '../messages/LoadFailure';
import { getOrigin, guardScript, type PageScript, type WebPageProps } from './WebPageProps';

/** Hands to the app what the page posts to its own window. */
const PASS_MESSAGES_ON = 'window.postMessage = (message) => window.ReactNativeWebView.postMessage(message); true;';

/**
 * Leads to a bank's app, the mail or the phone. The package would first ask whether there is such an app, and both systems deny
 * every one that the app doesn't name.
 */
function staysInPage(url: string): boolean {
  if (/^(https?|about):/i.test(url)) return true;
  links.open(url).catch(doNothingAndReturnUndefined);
  return false;
}

/** A page of the web inside a screen, with a spinner while it loads and a way to try again. */
export function WebPage({ url, style, onMessage, onTitle, pageScript, loadingView }: WebPageProps) {
  const [attempt, setAttempt] = useState(0);
  const view = useRef<WebView<object>>(null);
  const loads = useRef(0);

  const runScript = async ({ create, origin, onFailure }: PageScript, address: string) => {
    loads.current += 1;
    const load = loads.current;
    const isShown = () => view.current !== null && load === loads.current;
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
  const isHeard = (address: string) => !pageScript || getOrigin(address) === getOrigin(pageScript.origin);

  return (
    <WebView
      key={attempt}
      ref={view}
      // On a view around it, they would keep Android's web view from scrolling.
      {...ownGestures}
      source={{ uri: url }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => staysInPage(request.url)}
      bounces={false}
      overScrollMode="never"
      containerStyle={style}
      style={{ backgroundColor: 'transparent' }}
      injectedJavaScript={onMessage && !pageScript ? PASS_MESSAGES_ON : undefined}
      onLoad={({ nativeEvent }) => pageScript && void runScript(pageScript, nativeEvent.url)}
      onMessage={
        onMessage &&
        (({ nativeEvent }: WebViewMessageEvent) => {
          if (isHeard(nativeEvent.url)) onMessage(nativeEvent.data);
        })
      }
      // While a page loads, Android calls it by its address.
      onNavigationStateChange={({ title, loading }) => title && !loading && onTitle?.(title)}
      // Drawn by the hardware, some banks' pages bring an Android phone's web view down.
      androidLayerType={onMessage || onTitle ? 'software' : 'none'}
      startInLoadingState
      renderLoading={() => (
        <Box alignItems="center" justifyContent="center" backgroundColor="white" style={StyleSheet.absoluteFill}>
          {loadingView ?? <ColorSpinner width={48} />}
        </Box>
      )}
      renderError={() => (
        <LoadFailure
          message={errorTxt('something_went_wrong')}
          onRetry={() => setAttempt(attempt + 1)}
          backgroundColor="white"
          padding={3}
          style={[StyleSheet.absoluteFill, { maxWidth: '100%' }]}
        />
      )}
    />
  );
}
