import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { Currency } from '../../../core/formatting/Currency';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { systemWindows } from '../../../platform/systemWindows';
import { fakeNetwork, jsonResponse, networkFailure, type SentRequest } from '../../../testing/fakeNetwork';
import { renderWithApp } from '../../../testing/renderWithApp';
import { Country } from '../pay-action/Country';
import type * as Tested from './PaymentContainerV2';
import type * as TestedModal from './PaymentModalV2';

// Uses the payment SDK's real package with fake native modules.
const dropIn = {
  open: jest.fn(),
  handle: jest.fn(),
  hide: jest.fn(),
  addListener: jest.fn(),
  removeListeners: jest.fn(),
  unsubscribe: jest.fn(),
  getConstants: () => ({ supportedEvents: ['didSubmitCallback', 'didProvideCallback', 'didFailCallback'] }),
};

const others = ['AdyenApplePay', 'AdyenGooglePay', 'AdyenInstant', 'AdyenCSE', 'AdyenAction', 'AdyenComponentBus'];
for (const name of [...others, 'SessionHelper']) NativeModules[name] = { ...dropIn, hide: jest.fn() };
NativeModules.AdyenDropIn = dropIn;
// Required here, because the app looks for the native modules when this file loads.
const { PaymentContainerV2 }: typeof Tested = require('./PaymentContainerV2');
const { PaymentModalV2 }: typeof TestedModal = require('./PaymentModalV2');

const METHODS = {
  paymentMethods: [{ type: 'scheme', name: 'Kort' }],
  storedPaymentMethods: [],
  publicKey: 'p',
  clientKey: 'test_LOCALBACKEND',
};
const REDIRECT = { type: 'redirect', paymentMethodType: 'scheme', url: 'https://bank.example' };

let lastOrder = 0;

/** The checkout before a backend that answers the payment's steps in turn. */
async function open(steps: object[], statuses: string[]) {
  lastOrder += 1;
  const orderId = `card-order-${lastOrder}`;
  const network = fakeNetwork(({ url }: SentRequest) => {
    if (url.endsWith('/payment-methods')) return jsonResponse(METHODS);
    if (url.endsWith('/payment') || url.endsWith('/details')) return jsonResponse(steps.shift());
    return jsonResponse({ id: orderId, status: statuses.length > 1 ? statuses.shift() : statuses[0] });
  });
  const onSuccess = jest.fn(() => systemWindows.areThere());
  await renderWithApp(
    <NavigationContainer>
      <PaymentContainerV2
        orderId={orderId}
        amount={{ value: 14900, currency: Currency.SEK }}
        country={Country.SWEDEN}
        onSuccess={onSuccess}
      />
    </NavigationContainer>,
  );
  await waitFor(() => expect(screen.getByRole('button', { name: 'Betal 149 SEK' })).toBeEnabled());
  await fireEvent.press(screen.getByRole('button', { name: 'Betal 149 SEK' }));
  await waitFor(() => expect(dropIn.open).toHaveBeenCalledTimes(1));
  const sent = (end: string) => network.requests.filter(({ url }) => url.endsWith(end)).map(({ body }) => body);
  return { onSuccess, sent };
}

const emit = (event: string, data: object) => act(async () => void DeviceEventEmitter.emit(event, data));
const submit = () => emit('didSubmitCallback', { paymentData: { paymentMethod: { type: 'scheme' } } });

beforeEach(() => jest.clearAllMocks());

test('passes payment methods and actions to the SDK, and its results to the backend', async () => {
  const { onSuccess, sent } = await open(
    [{ resultCode: 'RedirectShopper', action: REDIRECT }, { resultCode: 'Authorised' }],
    ['PAID'],
  );
  expect(dropIn.open).toHaveBeenCalledWith(
    METHODS,
    expect.objectContaining({ environment: 'test', countryCode: 'SE', returnUrl: 'com.tavo://adyen' }),
  );
  await submit();
  await waitFor(() => expect(dropIn.handle).toHaveBeenCalledWith(expect.objectContaining(REDIRECT)));
  await emit('didProvideCallback', { details: { redirectResult: 'r' } });
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  expect(sent('/payment')).toMatchObject([{ adyenPaymentRequest: { paymentMethod: { type: 'scheme' } } }]);
  expect(sent('/details')).toEqual([{ adyenPaymentDetailsRequest: { details: { redirectResult: 'r' } } }]);
  expect(dropIn.hide).toHaveBeenCalledWith(true, { message: '' });
  expect(onSuccess).toHaveReturnedWith(false); // the sheet has gone
});

test.each([
  ['5', /sperret/],
  ['6', /utløpt/],
  ['12', /ikke nok penger/],
  ['24', /Sikkerhetskoden/],
  ['2', /ble avvist/],
])('explains a refusal with code %s and allows another payment', async (refusalReasonCode, text) => {
  await open([{ resultCode: 'Refused', refusalReasonCode }], ['NEW']);
  await submit();
  await screen.findByText(text);
  expect(dropIn.hide).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { name: 'Betal 149 SEK' })).toBeEnabled();
});

test('the order can still be paid after the sheet is closed without a choice', async () => {
  const { sent } = await open([], ['NEW']);
  await emit('didFailCallback', { message: '', errorCode: 'canceledByShopper' });
  expect(screen.getByRole('button', { name: 'Betal 149 SEK' })).toBeEnabled();
  expect(sent('/payment')).toEqual([]);
});

test('closes the card sheet together with its drawer', async () => {
  fakeNetwork(() => jsonResponse(METHODS));
  const drawer = (isVisible: boolean) => (
    <NavigationContainer>
      <PaymentModalV2
        isVisible={isVisible}
        onClose={() => {}}
        orderId="closed-by-a-link"
        amount={{ value: 14900, currency: Currency.SEK }}
        country={Country.SWEDEN}
        onSuccess={() => {}}
      />
    </NavigationContainer>
  );
  const { rerender } = await renderWithApp(drawer(true));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Betal 149 SEK' })).toBeEnabled());
  await fireEvent.press(screen.getByRole('button', { name: 'Betal 149 SEK' }));
  await waitFor(() => expect(dropIn.open).toHaveBeenCalledTimes(1));
  expect(dropIn.hide).not.toHaveBeenCalled();
  await rerender(drawer(false));
  expect(dropIn.hide).toHaveBeenCalledTimes(1);
});

test('loads payment methods again when the network is back', async () => {
  const network = fakeNetwork(networkFailure);
  await renderWithApp(
    <NavigationContainer>
      <PaymentContainerV2
        orderId="tunnel"
        amount={{ value: 14900, currency: Currency.SEK }}
        country={Country.SWEDEN}
        onSuccess={() => {}}
      />
    </NavigationContainer>,
  );
  await screen.findByRole('button', { name: 'Prøv igjen' });
  network.answer = () => jsonResponse(METHODS);
  await act(async () => retryFailedReads());
  await waitFor(() => expect(screen.getByRole('button', { name: 'Betal 149 SEK' })).toBeEnabled());
});

test('waits for a pending payment until the order shows a refusal', async () => {
  const { onSuccess } = await open([{ resultCode: 'Pending' }], ['INITIATED', 'NEW']);
  await submit();
  await screen.findByText(/Vi fullfører betalingen/);
  await screen.findByText(/ble avvist/, {}, { timeout: 5000 });
  expect(onSuccess).not.toHaveBeenCalled();
});
