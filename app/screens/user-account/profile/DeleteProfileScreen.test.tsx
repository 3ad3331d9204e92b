import { act, fireEvent, waitFor } from '@testing-library/react-native';
import { BottomSnackbar } from '../../../components/messages/BottomSnackbar';
import { loginSession } from '../../../core/session/loginSession';
import { clearLoginState, setUserProfileState, useLoginState } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { Text } from '../../../design-system/Text';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { DeleteProfileScreen } from './DeleteProfileScreen';

const MenuScreen = () => <Text>{useLoginState()[0].isLoggedIn ? 'signed in' : 'signed out'}</Text>;
const Screen = () => (
  <>
    <DeleteProfileScreen />
    <BottomSnackbar />
  </>
);

async function renderTicked() {
  await setUserProfileState({ userId: '42' } as UserProfile);
  const view = await renderInStack({ DeleteProfile: Screen, MenuScreen });
  const boxes = view.getAllByRole('checkbox');
  for (const box of boxes.slice(1)) await fireEvent.press(box);
  const button = () => view.getByRole('button', { name: 'Slett profilen min' });
  expect(button()).toBeDisabled();
  await fireEvent.press(boxes[0] as NonNullable<(typeof boxes)[0]>);
  return { ...view, button };
}

test('shows why a deletion was refused and keeps the ticked boxes', async () => {
  const { requests } = fakeNetwork(() => jsonResponse({ message: 'Du har en gyldig billett' }, 409));
  const { button, findByText, getAllByRole, getRouteName } = await renderTicked();
  await fireEvent.press(button());
  await findByText('Du har en gyldig billett');
  expect(requests.map(({ method, url }) => `${method} ${new URL(url).pathname}`)).toEqual([
    'POST /user-data/delete/42',
    'GET /user/users/42', // it may have been deleted on another phone
  ]);
  expect(getRouteName()).toBe('DeleteProfile');
  expect(button()).toBeEnabled();
  for (const box of getAllByRole('checkbox')) expect(box).toBeChecked();
});

test('requests no deletion once signed out, and says so', async () => {
  const { requests } = fakeNetwork(() => jsonResponse({}, 404));
  const { button, findByText, getRouteName } = await renderTicked();
  await act(clearLoginState);
  await fireEvent.press(button());
  await findByText(/^Du er logget ut/);
  expect([requests, getRouteName()]).toEqual([[], 'DeleteProfile']);
});

test('signs out after the deletion even if the logout request fails', async () => {
  const network = fakeNetwork();
  jest.spyOn(loginSession, 'logout').mockRejectedValue(new Error('No host'));
  const { button, findByText, queryByText } = await renderTicked();
  await fireEvent.press(button());
  await findByText('signed out');
  expect(queryByText(/Vi fikk ikke slettet/)).toBeNull();
  await act(network.settle);
  await waitFor(() => expect(network.logs).toMatchObject([{ level: 'ERROR', source: 'Brukerprofil' }]));
});
