import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { Alert } from '../../../components/dialogs/Alert';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { isTypedTextIn } from '../../../core/navigation/typedTexts';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { setUserProfileState } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { fakeNetwork, jsonResponse, networkFailure, type SentRequest } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { NetsTerminal } from './NetsTerminal';
import { PaymentScreen } from './PaymentScreen';
import { toStoredPaymentCard } from './StoredPaymentCard';

const VISA = {
  paymentAgreementId: '1',
  paymentType: 'VISA',
  maskCardNumber: '************1234',
  expiryMonth: '3',
  expiryYear: '2100',
  paymentCategory: 'CARD',
};
const AMEX = { ...VISA, paymentAgreementId: '2', paymentType: 'AMEX' };
const REGISTRATION = { terminalUri: 'https://terminal.example/1', recurringPaymentId: 'R' };

type Answer = (request: SentRequest) => Response | Promise<Response> | undefined;

const Cards = () => (
  <>
    <PaymentScreen />
    <Alert />
  </>
);

async function open(answer: Answer = () => undefined) {
  setUserProfileState({ userId: '7' } as UserProfile);
  const network = fakeNetwork((request) => {
    const usual = { GET: [VISA, AMEX], POST: REGISTRATION }[request.method];
    return answer(request) ?? jsonResponse(usual ?? {});
  });
  const view = await renderInStack({
    [MenuStackRoute.PROFILE_PAYMENT]: Cards,
    [MenuStackRoute.NETS_TERMINAL]: NetsTerminal,
  });
  return { ...view, count: (method: string) => network.requests.filter((request) => request.method === method).length };
}

const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
const findVisa = () => screen.findByLabelText('VISA, som slutter på 1234. Utløper 03/2100');

afterEach(() => {
  jest.useRealTimers();
  moment.tz.setDefault();
});

test('a card is valid until the last minute of its expiry month', () => {
  moment.tz.setDefault('Europe/Oslo');
  jest.useFakeTimers({ now: new Date('2026-12-31T23:59:00+01:00') });
  const isExpired = () => toStoredPaymentCard({ ...VISA, expiryMonth: '12', expiryYear: '2026' }).expired;
  expect(isExpired()).toBe(false);
  jest.advanceTimersByTime(120_000);
  expect(isExpired()).toBe(true);
});

test('a card without a number can be deleted and doesn’t hide the others', async () => {
  await open(({ method }) => (method === 'GET' ? jsonResponse([{ ...AMEX, maskCardNumber: null }, VISA]) : undefined));
  await findVisa();
  screen.getByRole('button', { name: 'Slett betalingsalternativ AMEX' });
});

test('loads cards again on request after a failure', async () => {
  let isDown = true;
  await open(({ method }) => (isDown && method === 'GET' ? jsonResponse({}, 500) : undefined));
  await screen.findByText('En feil oppsto ved henting av dine betalingskort');
  isDown = false;
  await press('OK');
  await press('Prøv igjen');
  await findVisa();
});

test('loads cards again when the network is back, and shows the error only once', async () => {
  let isDown = true;
  await open(({ method }) => (isDown && method === 'GET' ? networkFailure() : undefined));
  await screen.findByText('En feil oppsto ved henting av dine betalingskort');
  const hasAlert = () => screen.queryByRole('button', { name: 'OK' }) !== null;
  await press('OK');
  await waitFor(() => expect(hasAlert()).toBe(false));
  await act(async () => retryFailedReads());
  await screen.findByRole('button', { name: 'Prøv igjen' });
  expect(hasAlert()).toBe(false);
  isDown = false;
  await act(async () => retryFailedReads());
  await findVisa();
});

test('keeps the card and shows an error if deleting fails', async () => {
  await open(({ method }) => (method === 'DELETE' ? jsonResponse({}, 500) : undefined));
  await press(/^Slett betalingsalternativ VISA/);
  await press('Slett kort');
  await screen.findByText('Vi fikk ikke slettet kortet. Prøv igjen.');
  await findVisa();
});

/** What the terminal's page posts to the app. */
const post = (message: string) => {
  const [page] = screen.root?.queryAll(({ props }) => props.injectedJavaScript !== undefined) ?? [];
  return act(async () => page?.props.onMessage({ nativeEvent: { data: message } }));
};

test.each([
  ['OK', 1, 2, undefined],
  ['Cancel', 0, 1, undefined],
  ['redirect:javascript:alert(1)', 0, 1, /vi klarte ikke å legge til kortet/],
])('returns from the card terminal after "%s"', async (message, authorized, loaded, text) => {
  const { count, getRouteName } = await open();
  await press('Legg til nytt kort');
  await waitFor(() => expect(getRouteName()).toBe(MenuStackRoute.NETS_TERMINAL));
  await post(message);
  await waitFor(() => expect(getRouteName()).toBe(MenuStackRoute.PROFILE_PAYMENT));
  expect([count('PUT'), count('GET')]).toEqual([authorized, loaded]);
  if (text) await screen.findByText(text);
});

test('treats the open card terminal as typed text, so that links ask first', async () => {
  const { navigation, getRouteName } = await open();
  await press('Legg til nytt kort');
  await waitFor(() => expect(getRouteName()).toBe(MenuStackRoute.NETS_TERMINAL));
  const terminal = navigation.getCurrentRoute()?.key ?? '';
  expect(isTypedTextIn(terminal)).toBe(true);
  await post('Cancel');
  await waitFor(() => expect(isTypedTextIn(terminal)).toBe(false));
});

test.each([
  ['DELETE', [VISA, AMEX], [AMEX]],
  ['PUT', [AMEX], [VISA, AMEX]],
])('checks the list instead of showing an error if the answer to %s is lost', async (changing, before, after) => {
  let isChanged = false;
  const { getRouteName, count } = await open(({ method }) => {
    if (method === 'GET') return jsonResponse(isChanged ? after : before);
    if (method !== changing) return undefined;
    isChanged = true;
    return networkFailure();
  });
  if (changing === 'DELETE') {
    await press(/^Slett betalingsalternativ VISA/);
    await press('Slett kort');
  } else {
    await screen.findByRole('button', { name: /^Slett betalingsalternativ AMEX/ });
    await press('Legg til nytt kort');
    await waitFor(() => expect(getRouteName()).toBe(MenuStackRoute.NETS_TERMINAL));
    await post('OK');
  }
  await waitFor(() => expect(count('GET')).toBe(3));
  await screen.findByRole('button', { name: /^Slett betalingsalternativ AMEX/ });
  expect(screen.queryAllByRole('button', { name: /^Slett betalingsalternativ VISA/ })).toHaveLength(after.length - 1);
  expect(screen.queryByRole('button', { name: 'OK' })).toBeNull();
});

test('the terminal returns to the cards if there is none to register', async () => {
  const { navigation, getRouteName } = await open();
  await findVisa();
  await act(() => navigation.navigate(MenuStackRoute.NETS_TERMINAL));
  await waitFor(() => expect(getRouteName()).toBe(MenuStackRoute.PROFILE_PAYMENT));
});
