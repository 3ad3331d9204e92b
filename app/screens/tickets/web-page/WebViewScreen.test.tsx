import { act } from '@testing-library/react-native';
import { renderInStack } from '../../../testing/renderInStack';
import { WebViewScreen } from './WebViewScreen';

const mockWebView = jest.fn();
jest.mock('react-native-webview', () => ({
  WebView: (props: object) => {
    mockWebView(props);
    return null;
  },
}));

test('a page has the title that it was opened with until it has loaded and tells its own', async () => {
  const { navigation } = await renderInStack({ TicketInfo: WebViewScreen }, { url: 'https://a', title: 'Vilkår' });
  const getTitle = () => (navigation.getCurrentOptions() as { title?: string }).title;
  const tell = (state: object) => act(() => mockWebView.mock.lastCall?.[0].onNavigationStateChange(state));
  await tell({ title: 'https://a', loading: true });
  await tell({ title: '', loading: false });
  expect(getTitle()).toBe('Vilkår');
  await tell({ title: 'Reisevilkår', loading: false });
  expect(getTitle()).toBe('Reisevilkår');
});
