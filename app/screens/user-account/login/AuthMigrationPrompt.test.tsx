import { act, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { AlertProvider } from '../../../components/dialogs/AlertOutlet';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { showAlert } from '../../../components/dialogs/useAlertState';
import { setLoginInfo } from '../../../core/auth/loginInfo';
import { canBuy, clearLoginState, markLoginOutdated, setUserProfileState } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { settle } from '../../../testing/settle';
import { AuthMigrationPrompt } from './AuthMigrationPrompt';
import { useNoticeOutdatedLogin } from './useNoticeOutdatedLogin';

const kari = { userId: '42', email: 'kari@example.com' } as UserProfile;

test('a login without a token isn’t enough to buy, until the next sign-in', async () => {
  fakeNetwork();
  await setUserProfileState(kari);
  expect(canBuy()).toBe(true);
  await renderHook(useNoticeOutdatedLogin);
  await waitFor(() => expect(canBuy()).toBe(false));
  await act(async () => {
    await setLoginInfo({ accessToken: 'a', refreshToken: 'r', issuer: 'i' });
    await setUserProfileState({ ...kari });
    await settle();
  });
  expect(canBuy()).toBe(true);
  await act(clearLoginState);
});

const Screen = () => (
  <AlertProvider alert={<AuthMigrationPrompt userId="42" />}>
    <BottomDrawer isVisible onClose={() => {}}>
      <Text>Hentekode</Text>
    </BottomDrawer>
  </AlertProvider>
);

test('iPhones ask for the new login above the drawer that needs it, and leave the drawer open', async () => {
  fakeNetwork();
  await setUserProfileState(kari);
  markLoginOutdated(kari);
  await renderInStack({ Screen });
  await screen.findByText('Hentekode');
  await act(() => showAlert({ defaultText: '', error: { json: {}, response: { status: 401 }, error: null } }));
  await screen.findByText('Logg inn på nytt');
  expect(screen.getByText('Hentekode')).toBeOnTheScreen();
  await act(clearLoginState);
});
