import { type ReactNode, type RefObject, use, useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView, type WebViewMessageEvent } from 'react-native-webview';
import { callAt } from '../../core/lifecycle/callAt';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { Box } from '../../design-system/Box';
import { IsDialogComing } from '../../design-system/base/useAutoFocus';
import { ColorSpinner } from '../../design-system/Spinners';
import { errorTxt } from '../dialogs/alertTexts';
import { captureGestures } from '../dialogs/captureGestures';
import { LoadFailure } from '../messages/LoadFailure';
import { KeyboardAvoidingView } from './KeyboardAvoidingView';
import { layoutTexts } from './layoutTexts';
import { openFromPage } from './openFromPage';
import { useBottomInset } from './useBottomInset';
import { usePageScript } from './usePageScript';
import { useRevivePage } from './useRevivePage';
import { getOrigin, type WebPageProps } from './WebPageProps';

/**
 * Passes texts that the page posts to its own window on to the app. Other messages are left to the page, for example
 * from a bank's frame: converting them to text would garble them or stop the page's script.
 */
const PASS_MESSAGES_ON = `(function () {
  var post = window.postMessage;
  window.postMessage = function (message) {
    if (typeof message === 'string') window.ReactNativeWebView.postMessage(message);
    else post.apply(window, arguments);
  };
})(); true;`;

/** Milliseconds until the traveller is offered to try again. The page keeps loading. */
const PATIENCE = 30_000;

/**
 * The space for the keyboard depends on the page's position, which is only measured when its size changes. In a drawer
 * that is still moving in, the page would get no height; this margin triggers a new measurement.
 */
const UNTIL_DIALOG_STANDS = { marginTop: 1 };

/** Frames inside a page, for example a bank's, also use "data:" and "blob:" addresses. */
const isLoadedInPage = (url: string) => /^(https?|about|data|blob):/i.test(url);

/** Offers to try again after a while, since iPhones don't report a page that stops loading halfway. */
function Loading({ children, failure }: { children: ReactNode; failure: ReactNode }) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => callAt(Date.now() + PATIENCE, () => setIsLate(true)), []);
  if (isLate) return failure;
  return (
    <Box alignItems="center" justifyContent="center" backgroundColor="white" style={StyleSheet.absoluteFill}>
      {children}
    </Box>
  );
}

const Failure = ({ onRetry }: { onRetry: () => void }) => (
  <LoadFailure
    message={errorTxt('something_went_wrong')}
    onRetry={onRetry}
    backgroundColor="white"
    padding={3}
    style={[StyleSheet.absoluteFill, { maxWidth: '100%' }]}
  />
);

/** Handles links that leave the page: to another app, or to a new window. */
function useWaysOut(view: RefObject<WebView<object> | null>) {
  const open = (address: string) => {
    openFromPage(address).then((page) => {
      if (page) view.current?.injectJavaScript(`location.href = ${JSON.stringify(page)}; true;`);
    }, doNothingAndReturnUndefined);
  };
  /**
   * Opens links to other apps here, because the package would first ask whether the app is installed. Both systems say
   * no unless the scheme is declared.
   */
  const staysInPage = (address: string) => {
    const isStaying = isLoadedInPage(address);
    if (!isStaying) open(address);
    return isStaying;
  };
  return { open, staysInPage };
}

/** A web page inside a screen, with a spinner while it loads and a way to try again. */
export function WebPage({ url, style, isAtEdge, onMessage, onTitle, pageScript, loadingView }: WebPageProps) {
  const { left, right } = useSafeAreaInsets();
  const bottom = useBottomInset();
  const isDialogComing = use(IsDialogComing);
  const [attempt, setAttempt] = useState(0);
  const [hasEnded, setHasEnded] = useState(false);
  const view = useRef<WebView<object>>(null);
  const { open, staysInPage } = useWaysOut(view);
  const scriptEvents = usePageScript(view, pageScript);
  const isHeard = (address: string) => !pageScript || getOrigin(address) === getOrigin(pageScript.origin);

  const startAnew = () => {
    setHasEnded(false);
    setAttempt((latest) => latest + 1);
  };
  const revive = useRevivePage(() => setHasEnded(true));

  const failure = <Failure onRetry={startAnew} />;

  return (
    // On iPhones the page itself makes space for the keyboard.
    <KeyboardAvoidingView
      behavior="padding"
      enabled={Platform.OS === 'android'}
      automaticOffset
      style={[
        { flex: 1 },
        isAtEdge && { marginBottom: bottom, marginLeft: left, marginRight: right },
        style,
        isDialogComing && UNTIL_DIALOG_STANDS,
      ]}
    >
      {hasEnded ? (
        failure
      ) : (
        <WebView
          key={attempt}
          ref={view}
          // Must be on the web view itself. On a surrounding view they would stop it from scrolling on Android.
          {...captureGestures}
          source={{ uri: url }}
          originWhitelist={['*']}
          onShouldStartLoadWithRequest={(request) => staysInPage(request.url)}
          // Without this, iPhones open links for a new window in the page itself, and typed text is lost.
          onOpenWindow={({ nativeEvent }) => open(nativeEvent.targetUrl)}
          bounces={false}
          overScrollMode="never"
          style={{ backgroundColor: 'transparent' }}
          injectedJavaScript={onMessage && !pageScript ? PASS_MESSAGES_ON : undefined}
          {...scriptEvents}
          onMessage={
            onMessage &&
            (({ nativeEvent }: WebViewMessageEvent) => {
              if (isHeard(nativeEvent.url)) onMessage(nativeEvent.data);
            })
          }
          // On Android the title is the address until the page has loaded.
          onNavigationStateChange={({ title, loading }) => title && !loading && onTitle?.(title)}
          // Android downloads PDFs and shows these messages.
          downloadingMessage={layoutTexts('file_is_coming')}
          lackPermissionToDownloadMessage={layoutTexts('files_not_allowed')}
          // With hardware rendering, some banks' pages crash Android's web view.
          androidLayerType={onMessage || onTitle ? 'software' : 'none'}
          onContentProcessDidTerminate={() => revive(() => view.current?.reload())}
          onRenderProcessGone={() => revive(startAnew)}
          startInLoadingState
          renderLoading={() => <Loading failure={failure}>{loadingView ?? <ColorSpinner width={48} />}</Loading>}
          renderError={() => failure}
        />
      )}
    </KeyboardAvoidingView>
  );
}
