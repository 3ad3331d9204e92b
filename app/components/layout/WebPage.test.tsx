import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Fragment, type ReactNode } from 'react';
import { AppState, Linking, Platform, StyleSheet, View } from 'react-native';
import type { WebViewProps } from 'react-native-webview';
import { renderWithApp } from '../../testing/renderWithApp';
import { BottomDrawer } from '../dialogs/BottomDrawer';
import { ModalLayer } from '../dialogs/ModalLayer';
import { WebPage } from './WebPage';
import type { WebPageProps } from './WebPageProps';

const mockWebView = jest.fn();
const mockCommands = { reload: jest.fn(), injectJavaScript: jest.fn() };
const mockView = View;
jest.mock('react-native-webview', () => ({
  WebView: ({ ref, ...props }: { ref: { current: unknown } }) => {
    const Page = mockView;
    ref.current = mockCommands;
    mockWebView(props);
    return <Page testID="page" />;
  },
}));

const PAGE = 'https://bank.example/3ds';

async function open(props: Partial<WebPageProps> = {}) {
  await renderWithApp(<WebPage url={PAGE} title="Betaling" {...props} />);
  const getPage = (): WebViewProps => mockWebView.mock.lastCall?.[0];
  const tell = (name: keyof WebViewProps, nativeEvent: object = {}) =>
    act(async () => (getPage()[name] as (event: object) => void)({ nativeEvent }));
  return { getPage, tell };
}

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
  jest.clearAllMocks();
});

test.each(['about:srcdoc', 'data:text/html,<form>', 'blob:https://bank.example/1'])(
  'loads a frame in which a bank asks for approval: %s',
  async (url) => {
    const { getPage } = await open();
    expect(getPage().onShouldStartLoadWithRequest?.({ url } as never)).toBe(true);
  },
);

describe('a bank’s app in an Android intent link', () => {
  const CALL = 'intent:///?autostarttoken=1#Intent;scheme=bankid;package=com.bankid';
  const FALLBACK = 'S.browser_fallback_url=https%3A%2F%2Fbank.example%2Fwithout-app';

  test.each([
    ['is opened', ['bankid'], `${CALL};${FALLBACK};end`, ['bankid:///?autostarttoken=1'], undefined],
    [
      'is missing, and the page goes on without',
      [],
      `${CALL};${FALLBACK};end`,
      ['bankid:///?autostarttoken=1'],
      'location.href = "https://bank.example/without-app"; true;',
    ],
    [
      'is missing, and the store has it',
      ['market'],
      `${CALL};end`,
      ['bankid:///?autostarttoken=1', 'market://details?id=com.bankid'],
      undefined,
    ],
  ])('%s', async (_, installed, url, opened, script) => {
    const openURL = jest.spyOn(Linking, 'openURL').mockImplementation(async (address) => {
      if (!installed.some((scheme) => address.startsWith(`${scheme}:`))) throw new Error('No app');
    });
    const { getPage } = await open();
    await act(async () => expect(getPage().onShouldStartLoadWithRequest?.({ url } as never)).toBe(false));
    expect(openURL.mock.calls.flat()).toEqual(opened);
    expect(mockCommands.injectJavaScript.mock.lastCall?.[0]).toBe(script);
  });
});

test('runs the page script once per load, even if an iPhone’s page changes its address', async () => {
  const create = jest.fn(async () => 'start()');
  const { tell } = await open({ pageScript: { origin: PAGE, create, onFailure: jest.fn() } });
  const load = { url: PAGE, loading: false };
  await tell('onLoad', { ...load, loading: true });
  expect(create).not.toHaveBeenCalled();
  await tell('onLoad', load);
  await tell('onLoad', load);
  expect(create).toHaveBeenCalledTimes(1);
  await tell('onLoadStart', load);
  await tell('onLoad', load);
  expect(create).toHaveBeenCalledTimes(2);
});

test('ignores Android’s load event before an error', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const onFailure = jest.fn();
  let fail = (_: Error) => {};
  const create = () => new Promise<string>((_, reject) => (fail = reject));
  const { tell } = await open({ pageScript: { origin: PAGE, create, onFailure } });
  await tell('onLoad', { url: PAGE, loading: false });
  await tell('onError');
  await act(async () => fail(new Error('No network')));
  expect(onFailure).not.toHaveBeenCalled();
});

test('passes only text messages from a page to the app; others stay in the page', async () => {
  const { getPage } = await open({ onMessage: jest.fn() });
  const sent = jest.fn();
  const posted = jest.fn();
  const window = { postMessage: posted, ReactNativeWebView: { postMessage: sent } };
  new Function('window', getPage().injectedJavaScript ?? '')(window);
  window.postMessage('OK', '*');
  window.postMessage({ type: '3ds-method-done' }, '*');
  expect(sent.mock.calls).toEqual([['OK']]);
  expect(posted.mock.calls).toEqual([[{ type: '3ds-method-done' }, '*']]);
});

test('reloads a page that the phone ended, then offers a retry if it ends again', async () => {
  const { tell } = await open();
  await tell('onContentProcessDidTerminate');
  expect(mockCommands.reload).toHaveBeenCalledTimes(1);
  await tell('onContentProcessDidTerminate');
  expect(mockCommands.reload).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('page')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Prøv igjen' }));
  screen.getByTestId('page');
});

test('reloads a page that ended in the background only when the traveller returns', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: () => {} } as never);
  const { tell } = await open();
  const setAppState = (currentState: 'active' | 'background') =>
    act(async () => {
      Object.assign(AppState, { currentState });
      for (const [, listener] of listen.mock.calls) listener(currentState);
    });
  await setAppState('background');
  await tell('onContentProcessDidTerminate');
  expect(mockCommands.reload).not.toHaveBeenCalled();
  await setAppState('active');
  expect(mockCommands.reload).toHaveBeenCalledTimes(1);
});

test('on Android, replaces a page that has ended', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const { tell } = await open();
  const before = screen.getByTestId('page');
  await tell('onRenderProcessGone');
  expect(screen.getByTestId('page')).not.toBe(before);
  expect(mockCommands.reload).not.toHaveBeenCalled();
});

test('offers a retry if a page is still loading after 30 seconds', async () => {
  const { getPage } = await open();
  const { renderLoading } = getPage();
  jest.useFakeTimers();
  await renderWithApp(renderLoading?.() ?? <View />);
  expect(screen.queryByRole('button', { name: 'Prøv igjen' })).toBeNull();
  await act(async () => jest.advanceTimersByTime(30_000));
  screen.getByRole('button', { name: 'Prøv igjen' });
});

const Layer = ({ children }: { children?: ReactNode }) => <ModalLayer isVisible>{children}</ModalLayer>;

test.each([
  ['is clear of the phone’s own buttons', undefined, Fragment, 24],
  ['is at the tabs, which are clear of them', 84, Fragment, 0],
  ['is clear of them in a layer over the tabs', 84, Layer, 24],
])('the bottom of a full-screen page %s', async (_, tabBarHeight, Frame, marginBottom) => {
  await renderWithApp(
    <BottomTabBarHeightContext value={tabBarHeight}>
      <Frame>
        <WebPage url={PAGE} title="Betaling" isAtEdge />
      </Frame>
    </BottomTabBarHeightContext>,
  );
  expect(StyleSheet.flatten(screen.getByTestId('page').parent?.props.style)).toMatchObject({ marginBottom });
});

test('on Android, resizes a page in a drawer once the drawer is open', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.useFakeTimers();
  await renderWithApp(
    <BottomDrawer hasOwnList isVisible onClose={() => {}}>
      <WebPage url={PAGE} title="Betaling" />
    </BottomDrawer>,
  );
  const getMargin = () => StyleSheet.flatten(screen.getByTestId('page').parent?.props.style).marginTop;
  const before = getMargin();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(getMargin()).not.toBe(before);
});
