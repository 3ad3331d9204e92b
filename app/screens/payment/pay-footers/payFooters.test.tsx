/*
 * Renders the footers with their real hooks and drawers against a fake network, and checks both
 * what the traveller reads and which requests are sent. The fake handlers choose an answer by the
 * end of the url, and several read a variable when the request arrives, so a test can change the
 * backend's mind midway. `Purchase` puts the method list and the pay footer side by side, since
 * they meet only through shared state. The tests with `Purchase` all use the order id `footer`.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Alert } from '../../../components/dialogs/Alert';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { toOrderAnswer } from '../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse, type SentRequest } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { renderWithApp } from '../../../testing/renderWithApp';
import { keepOrder, markOrderDone } from '../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import type { AnyPaymentMethod } from '../api/paymentRecords';
import { usePaymentMethodsRefetch } from '../methods/paymentMethodsState';
import { PayFooter } from './PayFooter';
import { PaymentFooterEntur } from './PaymentFooterEntur';
import { SelectPaymentMethod } from './SelectPaymentMethod';
import { ZeroPaymentFooter } from './ZeroPaymentFooter';

const card = (id: number, name: string, lastFour: string, primary = false) => ({
  ...{ id, name, lastFour, primary },
  ...{ paymentType: 'CARD', expiryMonth: '01', expiryYear: '30' },
});
const NEW_CARD = { name: 'Bankkort', paymentType: 'CARD', paymentTypes: ['CARD'] };
const VIPPS = { name: 'vipps', paymentType: 'VIPPS', paymentTypes: ['VIPPS'] };
const amount = { value: 12950, currency: 'NOK' } as const;

test.each([
  [amount, VIPPS, 'Betal 129,50\u00a0kr'],
  [amount, undefined, 'Betal 129,50\u00a0kr'],
  [undefined, VIPPS, 'Betal med Vipps'],
  [undefined, NEW_CARD, 'Nytt betalingskort'],
  [undefined, undefined, 'Betal med kort'],
])('with amount %j and method %j the button reads %s', async (sum, method, label) => {
  const { getByRole } = await renderWithApp(
    <PayFooter
      onInitiatePayment={() => {}}
      isLoading={false}
      isTavoBus={false}
      amount={sum}
      selectedPaymentMethod={method as AnyPaymentMethod | undefined}
    />,
  );
  // The button is disabled in just the two rows without a method. An enabled button may leave
  // `disabled` undefined, hence the fallback to false.
  expect(getByRole('button', { name: label }).props.accessibilityState.disabled ?? false).toBe(method === undefined);
});

/**
 * Set on each render of `Purchase`, since a hook's result can't be fetched from outside a
 * component. The first purchase test calls it to reload the list.
 */
let refetch: () => void;
const onSuccess = jest.fn();

function Purchase() {
  refetch = usePaymentMethodsRefetch();
  return (
    <NavigationContainer>
      <SelectPaymentMethod />
      <PaymentFooterEntur bookingId="footer" orderUserInfo={{}} amount={amount} onSuccess={onSuccess} />
    </NavigationContainer>
  );
}

test('keeps the chosen card when the list reloads in another order, and pays once', async () => {
  // Declared with `let` and read by the handler on each request, so assigning a new list below
  // changes what the next load returns.
  let storedPaymentMethods = [card(1, 'VISA', '1234', true), card(2, 'AMEX', '5678')];
  const network = fakeNetwork(({ url }: SentRequest) => {
    if (url.endsWith('/payment-methods-entur'))
      return jsonResponse({ storedPaymentMethods, paymentMethods: [NEW_CARD] });
    if (url.endsWith('/initiate-payment')) return jsonResponse({ action: 'PROCEED_TO_CAPTURE' });
    return jsonResponse({ id: 'footer', status: 'PAID' });
  });
  appStore.set(userIdAtom, 'kari');
  const { findByLabelText, getByLabelText, getByText, findByText } = await renderWithApp(<Purchase />);
  await fireEvent.press(await findByLabelText('Endre betalingsmåte'));
  await fireEvent.press(getByLabelText(/^Amex/));
  // Visa (1) is replaced by a new primary card, Mastercard (3), and Amex keeps id 2. A choice kept
  // by position, or one that falls back to the primary card, would now pay with the wrong card.
  storedPaymentMethods = [card(3, 'MASTERCARD', '9999', true), card(2, 'AMEX', '5678')];
  await act(async () => refetch());
  await findByLabelText(/^Mastercard/);
  await fireEvent.press(getByText('Betal 129,50\u00a0kr'));
  await findByText('Takk for at du reiser med oss');
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  const sent = network.requests.filter(({ url }) => url.endsWith('/initiate-payment'));
  // `toMatchObject` also compares the length of an array, so this proves that one payment was sent
  // as well as that it used card 2.
  expect(sent.map(({ body }) => body)).toMatchObject([{ storedPaymentMethodId: 2, shouldStoreCard: false }]);
});

test('locks the choice of card while an earlier purchase is checked', async () => {
  // Held open by the test, so the purchase stays in the middle of checking the earlier order until
  // `asked.resolve` is called.
  const asked = Promise.withResolvers<Response>();
  const network = fakeNetwork(({ url }: SentRequest) => {
    if (url.endsWith('/payment-methods-entur')) {
      const storedPaymentMethods = [card(1, 'VISA', '1234', true), card(2, 'AMEX', '5678')];
      return jsonResponse({ storedPaymentMethods, paymentMethods: [NEW_CARD] });
    }
    if (url.endsWith('/initiate-payment')) return jsonResponse({ action: 'PROCEED_TO_CAPTURE' });
    return url.includes('earlier') ? asked.promise : jsonResponse({ id: 'footer', status: 'PAID' });
  });
  appStore.set(userIdAtom, 'tone');
  await renderWithApp(<Purchase />);
  // Leaves another order waiting for its outcome, which the purchase of `footer` has to look into
  // before it pays.
  await act(async () => keepOrder({ orderId: 'earlier', kind: 'JOURNEY', travelTimes: [] }));
  await fireEvent.press(await screen.findByLabelText('Endre betalingsmåte'));
  await fireEvent.press(screen.getByText('Betal 129,50\u00a0kr'));
  // The press on Amex comes while the check is pending, so it must have no effect: Visa stays
  // checked here, and its id 1 is what the payment request carries below.
  await fireEvent.press(screen.getByRole('radio', { name: /^Amex/ }));
  expect(screen.getByRole('radio', { name: /^Visa/ })).toBeChecked();
  // An expired earlier order can no longer be paid, so the new purchase goes on and sends its
  // request.
  asked.resolve(jsonResponse({ status: 'EXPIRED' }));
  await waitFor(() => expect(network.requests.some(({ url }) => url.endsWith('/initiate-payment'))).toBe(true));
  expect(network.requests.find(({ url }) => url.endsWith('/initiate-payment'))?.body).toMatchObject({
    storedPaymentMethodId: 1,
  });
  markOrderDone('footer');
});

test('allows another payment if a reported success never arrives', async () => {
  // With `advanceTimers` the fake clock also moves along with real time, so the `find` queries
  // still get to poll while the test can jump ahead by seconds.
  jest.useFakeTimers({ advanceTimers: true });
  const network = fakeNetwork(({ url }: SentRequest) => {
    if (url.endsWith('/payment-methods-entur'))
      return jsonResponse({ storedPaymentMethods: [card(1, 'VISA', '1234', true)], paymentMethods: [] });
    if (url.endsWith('/initiate-payment')) return jsonResponse({ action: 'PROCEED_TO_CAPTURE' });
    return jsonResponse({ id: 'footer', status: 'NEW' });
  });
  appStore.set(userIdAtom, 'nils');
  const { findByLabelText, getByText, findByText, getByRole, queryByText } = await renderWithApp(<Purchase />);
  await findByLabelText(/^Visa/);
  const pay = () => fireEvent.press(getByText('Betal 129,50\u00a0kr'));
  await pay();
  await findByText('Takk for at du reiser med oss');
  await fireEvent.press(getByRole('button', { name: 'Lukk skuff' }));
  // Payment was reported as accepted but the order stays `NEW`, so this second press only checks
  // the order again. After ten seconds the thanks are gone, and the third press starts a real new
  // payment, which makes two requests from three presses.
  await pay();
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(queryByText('Takk for at du reiser med oss')).toBeNull();
  await pay();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(network.requests.filter(({ url }) => url.endsWith('/initiate-payment'))).toHaveLength(2);
  jest.useRealTimers();
  // The backend never reports this order as paid here, so the test has to mark it done before
  // others reuse its id.
  markOrderDone('footer');
});

test('shows the card page outside any scroll view, where it would have no height', async () => {
  fakeNetwork(({ url }: SentRequest) => {
    if (url.endsWith('/payment-methods-entur'))
      return jsonResponse({ storedPaymentMethods: [card(1, 'VISA', '1234', true)], paymentMethods: [] });
    if (url.endsWith('/initiate-payment')) return jsonResponse({ action: 'REDIRECT', url: 'https://bank.example/pay' });
    return jsonResponse({ id: 'footer', status: 'NEW' });
  });
  appStore.set(userIdAtom, 'anna');
  const { findByLabelText, getByText, container } = await renderWithApp(<Purchase />);
  await findByLabelText(/^Visa/);
  await fireEvent.press(getByText('Betal 129,50\u00a0kr'));
  // Finds the web view by the address it loads, whatever component draws it.
  const findPage = () => container.queryAll(({ props }) => props.source?.uri === 'https://bank.example/pay')[0];
  await waitFor(() => expect(findPage()).toBeDefined());
  // Climbs from the page to the root. The wait above must come first, because with no page found
  // the loop would run zero times and prove nothing.
  for (let view = findPage()?.parent; view; view = view.parent) expect(view.type).not.toBe('RCTScrollView');
  markOrderDone('footer');
});

test('shows the backend’s reason if payment methods fail to load, and can try again', async () => {
  const network = fakeNetwork(() => jsonResponse({ message: 'Betaling er stengt til klokka 12.' }, 503));
  appStore.set(userIdAtom, 'ola');
  const { findByText, findByLabelText } = await renderWithApp(<Purchase />);
  await findByText('Betaling er stengt til klokka 12.');
  // Swapped while the screen stays mounted, so the retry button has to send a new request to get
  // past the error.
  network.answer = () => jsonResponse({ storedPaymentMethods: [card(1, 'VISA', '1234', true)], paymentMethods: [] });
  await fireEvent.press(await findByText('Prøv igjen'));
  await findByLabelText(/^Visa/);
});

const freeOrder = toOrderAnswer('free', { legs: [{ id: 'leg' }], total: 0 }) as unknown as BookingDetails;
/**
 * `Alert` is rendered beside the footer because the footer only asks for an alert and doesn't draw
 * one itself.
 */
const Summary = () => (
  <>
    <ZeroPaymentFooter bookingDetails={freeOrder} orderIsLoading={false} />
    <Alert />
  </>
);
const Home = () => <Text>Hjem</Text>;

test('shows why a free order was refused, and returns home once it is confirmed', async () => {
  // The first press meets the 409 and its reason must be shown. The variable is then replaced by
  // an empty success, so the second press goes through and leaves `Summary` for `Home`.
  let confirmation = jsonResponse({ message: 'Avgangen er utsolgt' }, 409);
  fakeNetwork(({ url }: SentRequest) => {
    if (url.endsWith('/confirm-zero-payment')) return confirmation;
    return jsonResponse(
      url.endsWith('/related-ids') ? { id: 'free', itineraryIds: [] } : { id: 'free', status: 'NEW' },
    );
  });
  await renderInStack({ Summary, [MainAppRoute.BOTTOM_TAB_NAVIGATOR]: Home });
  await fireEvent.press(screen.getByText('Bestill'));
  await screen.findByText('Avgangen er utsolgt');
  await fireEvent.press(screen.getByText('OK'));
  confirmation = jsonResponse({});
  await fireEvent.press(screen.getByText('Bestill'));
  await screen.findByText('Hjem');
});
