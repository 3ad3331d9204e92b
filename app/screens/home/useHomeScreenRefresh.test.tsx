import { act, renderHook, waitFor } from '@testing-library/react-native';
import { HomeScreenSettingsProvider } from '../../core/home-settings/HomeScreenSettingsProvider';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { signIn } from '../../testing/signIn';
import { useHomeScreenRefresh } from './useHomeScreenRefresh';

test('pulling down loads the messages of the inbox again', async () => {
  const { requests } = fakeNetwork();
  signIn('42');
  const { result } = await renderHook(useHomeScreenRefresh, { wrapper: HomeScreenSettingsProvider });
  const count = () => requests.filter(({ url }) => url.endsWith('/push/users/42/messages')).length;
  const before = count();
  await act(async () => result.current.refresh());
  await waitFor(() => expect(count()).toBe(before + 1));
});
