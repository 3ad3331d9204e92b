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
import { ownGestures } from '../dialogs/ownGestures';
import { LoadFailure } from '../messages/LoadFailure';
import { KeyboardAvoidingView } from './KeyboardAvoidingView';
import { layoutTexts } from './layoutTexts';
import { openFromPage } from './openFromPage';
import { useLowerEdge } from './useLowerEdge';
import { usePageScript } from './usePageScript';
import { useRevivePage } from './useRevivePage';
import { getOrigin, type WebPageProps } from './WebPageProps';

/**
 * Hands to the app what the page posts to its own window. What isn't a text is meant for the page, as when a bank's frame
 * in it has done its part: the way to the app would make it a text without sense, or break off the page's script.
 */
const PASS_MESSAGES_ON = `(function () {
  var post = window.postMessage;
  window.postMessage = function (message) {
    if (typeof message === 'string') window.ReactNativeWebView.postMessage(message);
    else post.apply(window, arguments);
  };
})(); true;`;

/** Milliseconds that a page gets to load before the traveller can try again. It goes on loading. */
const PATIENCE = 30_000;

/**
 * The room for the keyboard depends on where the page stands, which is measured whenever its size changes. A drawer that is on
 * its way still stands below the screen: the page would get no height at all.
 */
const UNTIL_DIALOG_STANDS = { marginTop: 1 };

/** Frames of a page, such as those in which a bank asks for an approval, also come as "data:" or "blob:". */
const isLoadedInPage = (url: string) => /^(https?|about|data|blob):/i.test(url);

/** On iPhones nothing tells of a page that breaks off halfway. */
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

/** What leads out of the page: to another app, or into a window of its own. */
function useWaysOut(view: RefObject<WebView<object> | null>) {
  const open = (address: string) => {
    openFromPage(address).then((page) => {
      if (page) view.current?.injectJavaScript(`location.href = ${JSON.stringify(page)}; true;`);
    }, doNothingAndReturnUndefined);
  };
  /** The package would first ask whether there is such an app, and both systems deny every one that the app doesn't name. */
  const staysInPage = (address: string) => {
    const isStaying = isLoadedInPage(address);
    if (!isStaying) open(address);
    return isStaying;
  };
  return { open, staysInPage };
}

/** A page of the web inside a screen, with a spinner while it loads and a way to try again. */
export function WebPage({ url, style, isAtEdge, onMessage, onTitle, pageScript, loadingView }: WebPageProps) {
  const { left, right } = useSafeAreaInsets();
  const bottom = useLowerEdge();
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
    // An iPhone's page makes room for the keyboard itself.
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
          // On a view around it, they would keep Android's web view from scrolling.
          {...ownGestures}
          source={{ uri: url }}
          originWhitelist={['*']}
          onShouldStartLoadWithRequest={(request) => staysInPage(request.url)}
          // On iPhones a link to a new window would take the page's place, with all that was typed there.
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
          // While a page loads, Android calls it by its address.
          onNavigationStateChange={({ title, loading }) => title && !loading && onTitle?.(title)}
          // An Android phone loads a PDF down, and says so.
          downloadingMessage={layoutTexts('file_is_coming')}
          lackPermissionToDownloadMessage={layoutTexts('files_not_allowed')}
          // Drawn by the hardware, some banks' pages bring an Android phone's web view down.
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
