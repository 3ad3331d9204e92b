import { act, fireEvent, renderHook, screen, waitFor, within } from '@testing-library/react-native';
import { useState } from 'react';
import { Platform, Text, View } from 'react-native';
import { hasUserInternetAtom } from '../../core/lifecycle/networkState';
import { clearLoginState, markLoginOutdated, setUserProfileState, useLoginState } from '../../core/session/loginState';
import type { UserProfile } from '../../core/session/UserProfile';
import { userIdAtom } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';
import { renderInStack } from '../../testing/renderInStack';
import { renderWithApp } from '../../testing/renderWithApp';
import { Alert } from './Alert';
import { AlertOutlet, AlertProvider } from './AlertOutlet';
import { ModalLayer } from './ModalLayer';
import { useAlertState } from './useAlertState';

let showAlert: ReturnType<typeof useAlertState>['showAlert'];

afterEach(() => jest.useRealTimers());

function Screen() {
  ({ showAlert } = useAlertState());
  return <Alert />;
}

const error = (json: object) => ({ json, response: null, error: null });

test.each([
  ['the message', error({ message: 'Utsolgt', errorMessage: 'Feil' }), 'Utsolgt'],
  ['the error message', error({ errorMessage: 'Feil' }), 'Feil'],
  ['no words', error({}), 'Prøv igjen'],
  ['no error', undefined, 'Prøv igjen'],
])('shows the backend’s text, else the default one: %s', async (_name, failure, expected) => {
  await renderWithApp(<Screen />);
  await act(() => showAlert({ defaultText: 'Prøv igjen', error: failure }));
  expect(screen.getByRole('header', { name: 'Noe gikk galt...' })).toBeOnTheScreen();
  expect(screen.getByText(expected)).toBeOnTheScreen();
});

test('says first that the phone is offline', async () => {
  await renderWithApp(<Screen />);
  await act(() => appStore.set(hasUserInternetAtom, false));
  await act(() =>
    showAlert({
      defaultText: 'Prøv igjen',
      error: { json: {}, response: null, error: new TypeError('Network request failed') },
    }),
  );
  await act(() => appStore.set(hasUserInternetAtom, true));
  expect(screen.getByRole('header', { name: 'Du er uten nett' })).toBeOnTheScreen();
});

test('asks for a new login instead if an outdated one caused the failure', async () => {
  const profile = { userId: '100001', email: 'kari@example.com' } as UserProfile;
  await setUserProfileState(profile);
  markLoginOutdated(profile);
  const { result } = await renderHook(useLoginState);
  await renderWithApp(<Screen />);
  const onClose = jest.fn();
  const refusal = { json: { message: 'Sign in first' }, response: { status: 401 }, error: null };
  await act(() => showAlert({ defaultText: 'Prøv igjen', error: refusal, onClose }));
  expect(screen.queryByText('Sign in first')).toBeNull();
  expect(result.current[0].isNewLoginNeeded).toBe(true);
  expect(onClose).toHaveBeenCalledTimes(1);
  await act(clearLoginState);
});

test.each([
  ['the OK button', () => fireEvent.press(screen.getByRole('button', { name: 'OK' }))],
  ['a press beside it', () => fireEvent.press(screen.getByTestId('backdrop'))],
])('%s closes the alert; one raised by onClose is shown next', async (_name, close) => {
  jest.useFakeTimers();
  await renderWithApp(<Screen />);
  const onClose = jest.fn(() => showAlert({ defaultText: 'Nummer to' }));
  await act(() => showAlert({ defaultText: 'Nummer en', onClose }));
  await act(() => jest.advanceTimersByTime(400));
  await close();
  expect(screen.getByText('Nummer to')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTime(400));
  await close();
  await waitFor(() => expect(screen.queryByText('Nummer to')).toBeNull());
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('keeps showing the alert after the sheet below it has closed', async () => {
  jest.useFakeTimers();
  const app = (isOpen: boolean) => (
    <AlertProvider alert={<Screen />}>
      <ModalLayer isVisible={isOpen}>
        <Text>Skuff</Text>
      </ModalLayer>
    </AlertProvider>
  );
  const { rerender } = await renderWithApp(app(true));
  await act(() => showAlert({ defaultText: 'Utsolgt' }));
  expect(screen.getAllByText('Utsolgt')).toHaveLength(1);
  await rerender(app(false));
  await act(() => jest.advanceTimersByTime(400));
  expect(screen.queryByText('Skuff')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  await act(() => jest.advanceTimersByTime(400));
  expect(screen.queryByText('Utsolgt')).toBeNull();
});

let open = () => {};

function Covered() {
  const [isOpen, setIsOpen] = useState(false);
  open = () => setIsOpen(true);
  return (
    <AlertProvider alert={<Text>Utsolgt</Text>}>
      <View testID="layer">
        <AlertOutlet isOpen={isOpen} />
      </View>
    </AlertProvider>
  );
}

test.each([
  ['android', 'before', 0],
  ['ios', 'before', 1],
  ['ios', 'after', 0],
] as const)('on %s, a sheet that opens %s its screen is covered by another shows %i alerts', async (...row) => {
  const [system, time, count] = row;
  const platform = jest.replaceProperty(Platform, 'OS', system);
  const { navigation } = await renderInStack({ Covered, Next: () => null });
  if (time === 'before') await act(open);
  await act(() => navigation.navigate('Next'));
  if (time === 'after') await act(open);
  const hidden = { includeHiddenElements: true };
  expect(within(screen.getByTestId('layer', hidden)).queryAllByText('Utsolgt', hidden)).toHaveLength(count);
  expect(screen.getAllByText('Utsolgt', hidden)).toHaveLength(1);
  platform.restore();
});

test.each([
  ['one about a failure closes', { error: new Error('down') }, null],
  ['one that tells them so stays', {}, 'Du er logget ut'],
])('open alerts when the traveller is signed out: %s', async (_name, failure, left) => {
  await renderWithApp(<Screen />);
  await act(async () => appStore.set(userIdAtom, 'kari'));
  await act(() => showAlert({ defaultText: 'Du er logget ut', ...failure }));
  screen.getByText('Du er logget ut');
  await act(async () => appStore.set(userIdAtom, null));
  await waitFor(() => expect(screen.queryByText('Du er logget ut')?.children[0] ?? null).toBe(left));
});
