import { act, waitFor } from '@testing-library/react-native';
import { setLoginInfo } from '../../../core/auth/loginInfo';
import { canBuy, clearLoginState, setUserProfileState } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { settle } from '../../../testing/settle';
import { AuthMigrationModal } from './AuthMigrationModal';

const kari = { userId: '42', email: 'kari@example.com' } as UserProfile;

test('a login without a token isn’t enough to buy, until the next sign-in', async () => {
  fakeNetwork();
  await setUserProfileState(kari);
  expect(canBuy()).toBe(true);
  await renderInStack({ AuthMigrationModal });
  await waitFor(() => expect(canBuy()).toBe(false));
  await act(async () => {
    await setLoginInfo({ accessToken: 'a', refreshToken: 'r', issuer: 'i' });
    await setUserProfileState({ ...kari });
    await settle();
  });
  expect(canBuy()).toBe(true);
  await act(clearLoginState);
});
