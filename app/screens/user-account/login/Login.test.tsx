import { act, fireEvent, waitFor } from '@testing-library/react-native';
import * as identityFlows from '../../../core/auth/identityFlows';
import { hasUserInternetAtom } from '../../../core/lifecycle/networkState';
import { appStore } from '../../../core/state/appStore';
import * as vippsLinks from '../../../core/vipps/vippsLinks';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { renderWithApp } from '../../../testing/renderWithApp';
import { Login } from './Login';

const canOpenVipps = jest.spyOn(vippsLinks, 'canOpenVipps');
const doLoginWithVipps = jest.spyOn(identityFlows, 'doLoginWithVipps');
const doSignUp = jest.spyOn(identityFlows, 'doSignUp');

async function renderLogin() {
  fakeNetwork();
  const onLoginCompleted = jest.fn();
  const onProfileCreated = jest.fn();
  const view = await renderWithApp(<Login onLoginCompleted={onLoginCompleted} onProfileCreated={onProfileCreated} />);
  const button = (name: string) => view.getByRole('button', { name });
  return { ...view, button, onLoginCompleted, onProfileCreated };
}

test('offers Vipps until the phone reports that the app is missing', async () => {
  let answer = (_canOpen: boolean) => {};
  canOpenVipps.mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  const { button, queryByText } = await renderLogin();
  expect(button('Logg inn med Vipps')).toBeEnabled();
  answer(false);
  await waitFor(() => expect(queryByText('Eller')).toBeNull());
});

test('allows one login at a time, and an aborted login changes nothing', async () => {
  let end = (_hasSucceeded: boolean) => {};
  canOpenVipps.mockResolvedValue(true);
  doLoginWithVipps.mockImplementation(
    () =>
      new Promise((resolve) => {
        end = resolve;
      }),
  );
  const { button, onLoginCompleted } = await renderLogin();
  await fireEvent.press(button('Logg inn med Vipps'));
  expect(button('Logg inn med Vipps')).toBeBusy();
  for (const name of ['Logg inn med Vipps', 'Logg inn', 'Opprett profil']) expect(button(name)).toBeDisabled();
  end(false);
  await waitFor(() => expect(button('Logg inn')).toBeEnabled());
  expect(onLoginCompleted).not.toHaveBeenCalled();

  await fireEvent.press(button('Logg inn med Vipps'));
  end(true);
  await waitFor(() => expect(onLoginCompleted).toHaveBeenCalledTimes(1));
});

test('creating a profile doesn’t count as a login', async () => {
  canOpenVipps.mockResolvedValue(false);
  doSignUp.mockResolvedValue(true);
  const { button, onLoginCompleted, onProfileCreated } = await renderLogin();
  await fireEvent.press(button('Opprett profil'));
  await waitFor(() => expect(onProfileCreated).toHaveBeenCalledTimes(1));
  expect(doSignUp).toHaveBeenCalledWith('norway', expect.any(Function));
  expect(onLoginCompleted).not.toHaveBeenCalled();
});

test('continues if the login succeeds only after the return to the app', async () => {
  canOpenVipps.mockResolvedValue(false);
  const doLogin = jest.spyOn(identityFlows, 'doLogin').mockResolvedValue(false);
  const { button, onLoginCompleted } = await renderLogin();
  await fireEvent.press(button('Logg inn'));
  await waitFor(() => expect(button('Logg inn')).toBeEnabled());
  expect(onLoginCompleted).not.toHaveBeenCalled();
  await act(async () => doLogin.mock.calls[0]?.[0]?.(Promise.resolve(true)));
  expect(onLoginCompleted).toHaveBeenCalledTimes(1);
});

test('says that the phone is offline until the network is back', async () => {
  canOpenVipps.mockResolvedValue(false);
  const { findByText, queryByText } = await renderLogin();
  await act(() => appStore.set(hasUserInternetAtom, false));
  await findByText(/^Du er uten nett/);
  await act(() => appStore.set(hasUserInternetAtom, true));
  expect(queryByText(/^Du er uten nett/)).toBeNull();
});
