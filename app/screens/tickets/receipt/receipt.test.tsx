import { act, fireEvent, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { endedLoginAtom } from '../../../core/session/endedLogin';
import {
  getShownProfile,
  markLoginOutdated,
  setUserProfileState,
  useLoginState,
} from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { appStore } from '../../../core/state/appStore';
import { Button } from '../../../design-system/Button';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderWithApp } from '../../../testing/renderWithApp';
import { BorderedSendReceipt } from './panel/BorderedSendReceipt';
import { SendReceiptPanel } from './panel/SendReceiptPanel';
import { SendReceipt } from './SendReceipt';

const buttons = () => screen.getAllByRole('button', { name: 'Send kvittering' });

async function open() {
  const network = fakeNetwork();
  await act(() => setUserProfileState({ userId: '42', email: 'kari@example.com' } as never));
  await renderWithApp(<SendReceipt orderId="ABC-123-DEF" />);
  const user = userEvent.setup();
  await user.press(screen.getByRole('button', { name: 'Send kvittering' }));
  const type = async (email: string) => {
    await user.clear(screen.getByLabelText('E-postadresse'));
    await user.type(screen.getByLabelText('E-postadresse'), email);
  };
  const send = () => user.press(buttons().at(-1) as never);
  return { network, user, type, send };
}

test('sends the receipt to the typed address once the address is valid', async () => {
  const { network, type, send } = await open();
  expect(buttons().at(-1)).toBeEnabled();
  await type('kari@example');
  expect(buttons().at(-1)).toBeDisabled();
  await type('ola.n+tog@mail.example.no ');
  network.answer = () => jsonResponse({ sentTo: '' });
  await send();
  expect(screen.getByText('Kvitteringen er sendt')).toBeOnTheScreen();
  expect(network.requests.at(-1)?.body).toEqual({ orderId: 'ABC-123-DEF', email: 'ola.n+tog@mail.example.no' });
});

test.each([
  ['without a network', networkFailure],
  ['when a page answers instead', () => new Response('<html>', { headers: { 'content-type': 'text/html' } })],
])('shows an error %s and keeps the order’s code out of the log', async (_name, answer) => {
  const { network, send } = await open();
  network.answer = answer;
  await send();
  expect(screen.getByText('Vi fikk ikke bekreftet at kvitteringen ble sendt')).toBeOnTheScreen();
  await network.settle();
  expect(JSON.stringify(network.logs)).toContain('Klarte ikke å sende kvittering');
  expect(JSON.stringify(network.logs)).not.toContain('ABC-123-DEF');
});

test('tells a traveller who has been signed out to log in for the receipt', async () => {
  const { network, send } = await open();
  await act(async () => appStore.set(endedLoginAtom, '7'));
  await send();
  expect(screen.getByText('Du er logget ut. Logg inn for å få kvitteringen.')).toBeOnTheScreen();
  expect(network.requests).toEqual([]);
  await act(async () => appStore.set(endedLoginAtom, null));
});

test('asks for a new login if an outdated one isn’t enough for the receipt, and keeps the address', async () => {
  const { network, type, send } = await open();
  await act(() => markLoginOutdated(getShownProfile() as UserProfile));
  await type('ola@example.com');
  network.answer = () => jsonResponse({}, 401);
  await send();
  expect(screen.getByLabelText('E-postadresse')).toHaveDisplayValue('ola@example.com');
  const { result } = await renderHook(useLoginState);
  expect(result.current[0].isNewLoginNeeded).toBe(true);
});

function Panel() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button onPress={() => setIsOpen(true)}>Åpne</Button>
      <SendReceiptPanel orderId="ABC-123-DEF" modalVisible={isOpen} closeModal={() => setIsOpen(false)} />
    </>
  );
}

test('offers the last used address and closes the sheet only once the receipt is sent', async () => {
  const network = fakeNetwork(() => jsonResponse({ sentTo: '' }));
  await act(() => setUserProfileState({ userId: '42', email: 'kari@example.com' } as never));
  await renderWithApp(<Panel />);
  const user = userEvent.setup();
  const press = (name: string) => user.press(screen.getByRole('button', { name }));
  const field = () => screen.getByLabelText('E-postadresse');
  await press('Åpne');
  await user.clear(field());
  await user.type(field(), 'ola@example.com '); // phones add a space to suggested addresses
  network.answer = networkFailure;
  await press('Send');
  expect(await screen.findByText('Vi fikk ikke bekreftet at kvitteringen ble sendt')).toBeOnTheScreen();
  network.answer = () => jsonResponse({ sentTo: '' });
  await press('Send');
  expect(network.requests.at(-1)?.body).toEqual({ orderId: 'ABC-123-DEF', email: 'ola@example.com' });
  await waitFor(() => expect(screen.queryByLabelText('E-postadresse')).toBeNull());

  await press('Åpne');
  expect(field()).toHaveDisplayValue('kari@example.com');
  await press('Sist brukt: ola@example.com');
  expect(field()).toHaveDisplayValue('ola@example.com');
});

test.each(['', 'ola@example'])('sends nothing to the invalid address %j and says why', async (address) => {
  const network = fakeNetwork(() => jsonResponse({ sentTo: '' }));
  await act(() => setUserProfileState({ userId: '42', email: address } as never));
  await renderWithApp(<Panel />);
  const press = (name: string) => userEvent.setup().press(screen.getByRole('button', { name }));
  await press('Åpne');
  await press('Send');
  expect(screen.getByText('Skriv inn en gyldig e-postadresse.')).toBeOnTheScreen();
  expect(network.requests).toEqual([]);
  await fireEvent.changeText(screen.getByLabelText('E-postadresse'), 'ola@example.com');
  expect(screen.queryByText('Skriv inn en gyldig e-postadresse.')).toBeNull();
  await press('Send');
  expect(network.requests.at(-1)?.body).toMatchObject({ email: 'ola@example.com' });
});

test('keeps a reopened sheet open when the first receipt has been sent', async () => {
  const sent = Promise.withResolvers<Response>();
  fakeNetwork(() => sent.promise);
  await act(() => setUserProfileState({ userId: '42', email: 'kari@example.com' } as never));
  await renderWithApp(<Panel />);
  const user = userEvent.setup();
  const press = (name: string | RegExp) => user.press(screen.getAllByRole('button', { name })[0] as never);
  const field = () => screen.getByLabelText('E-postadresse');
  await press('Åpne');
  await press('Send');
  await press(/^Lukk/);
  await press('Åpne');
  await user.clear(field());
  await user.type(field(), 'ola@example.com');
  await act(async () => sent.resolve(jsonResponse({ sentTo: '' })));
  expect(field()).toHaveDisplayValue('ola@example.com');
});

test('doesn’t show a failure from before the sheet was closed', async () => {
  const sent = Promise.withResolvers<Response>();
  fakeNetwork(() => sent.promise);
  await act(() => setUserProfileState({ userId: '42', email: 'kari@example.com' } as never));
  await renderWithApp(<Panel />);
  const press = (name: string | RegExp) => userEvent.setup().press(screen.getAllByRole('button', { name })[0] as never);
  await press('Åpne');
  await press('Send');
  await press(/^Lukk/);
  await act(async () => sent.resolve(jsonResponse({}, 500)));
  await press('Åpne');
  expect(screen.getByLabelText('E-postadresse')).toBeOnTheScreen();
  expect(screen.queryByText('Vi fikk ikke bekreftet at kvitteringen ble sendt')).toBeNull();
});

test('closes the box in a list once the receipt has been sent', async () => {
  const network = fakeNetwork(() => jsonResponse({ sentTo: '' }));
  await act(() => setUserProfileState({ userId: '42', email: 'kari@example.com' } as never));
  await renderWithApp(<BorderedSendReceipt trip={{ orderId: 'ABC-123-DEF' }} />);
  const user = userEvent.setup();
  await user.press(buttons()[0] as never);
  await user.press(buttons()[1] as never);
  expect(network.requests.at(-1)?.body).toEqual({ orderId: 'ABC-123-DEF', email: 'kari@example.com' });
  await waitFor(() => expect(buttons()[0]).toBeCollapsed());
});
