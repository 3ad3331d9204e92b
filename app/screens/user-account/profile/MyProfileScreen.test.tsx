import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as identityFlows from '../../../core/auth/identityFlows';
import { connectFeatures, featureCalls } from '../../../core/featureCalls';
import { setUserProfileState } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { Text } from '../../../design-system/Text';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { MyProfileScreen } from './MyProfileScreen';

const user = { userId: '42', firstName: 'Kari', lastName: 'Nordmann', email: 'old@example.com' } as UserProfile;
const doChangeEmail = jest.spyOn(identityFlows, 'doChangeEmail');

const Login = () => <Text>login</Text>;

beforeEach(() => setUserProfileState(user));

test('reloads and shows a changed e-mail address', async () => {
  const { requests } = fakeNetwork(() => jsonResponse({ ...user, email: 'new@example.com', address: {} }));
  await renderInStack({ MyProfile: MyProfileScreen });
  doChangeEmail.mockResolvedValueOnce(false);
  await fireEvent.press(screen.getByRole('button', { name: /Endre e-postadresse/ }));
  expect(requests).toEqual([]);

  doChangeEmail.mockResolvedValueOnce(true);
  await fireEvent.press(screen.getByRole('button', { name: /Endre e-postadresse/ }));
  await screen.findByText('new@example.com');
  expect(screen.getByText('Kundeinformasjon er oppdatert!')).toBeOnTheScreen();
  expect(requests[0]?.url).toMatch(/returnEnturDataByDefault=true$/);
});

test('replaces the profile with the login screen after signing out', async () => {
  fakeNetwork();
  connectFeatures({ ...featureCalls, logOutOfMarketing: () => {} });
  const { navigation } = await renderInStack({ MyProfile: MyProfileScreen, Login });
  await fireEvent.press(screen.getByRole('button', { name: 'Logg ut' }));
  await waitFor(() => expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(['Login']));
});
