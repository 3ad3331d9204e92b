import { act } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { createOnShouldStartLoadWithRequest } from 'react-native-webview/lib/WebViewShared';
import { renderInStack } from '../../../testing/renderInStack';
import { WebViewScreen } from './WebViewScreen';

const mockWebView = jest.fn();
jest.mock('react-native-webview', () => ({
  WebView: (props: object) => {
    mockWebView(props);
    return null;
  },
}));

test('shows the given title until the page has loaded and has a title of its own', async () => {
  const { navigation } = await renderInStack({ TicketInfo: WebViewScreen }, { url: 'https://a', title: 'Vilkår' });
  const getTitle = () => (navigation.getCurrentOptions() as { title?: string }).title;
  const tell = (state: object) => act(() => mockWebView.mock.lastCall?.[0].onNavigationStateChange(state));
  await tell({ title: 'https://a', loading: true });
  await tell({ title: '', loading: false });
  expect(getTitle()).toBe('Vilkår');
  await tell({ title: 'Reisevilkår', loading: false });
  expect(getTitle()).toBe('Reisevilkår');
});

test('opens a bank’s app without asking the phone whether the app is installed', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  await renderInStack({ TicketInfo: WebViewScreen }, { url: 'https://a', title: 'Betaling' });
  const { originWhitelist, onShouldStartLoadWithRequest } = mockWebView.mock.lastCall?.[0] ?? {};
  const load = jest.fn();
  const ask = createOnShouldStartLoadWithRequest(load, originWhitelist, onShouldStartLoadWithRequest);
  for (const url of ['https://bank.example/', 'bankid:///?autostarttoken=1']) ask({ nativeEvent: { url } } as never);
  expect(load.mock.calls.map(([isLoaded]) => isLoaded)).toEqual([true, false]);
  expect(openURL.mock.calls).toEqual([['bankid:///?autostarttoken=1']]);
});
