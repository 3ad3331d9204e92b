import { act, screen } from '@testing-library/react-native';
import { Provider } from 'jotai';
import { Text } from 'react-native';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { useStartedPayment } from '../order/startedPayments';
import { TaxiVippsPaymentLoadingScreen } from './TaxiVippsPaymentLoadingScreen';

const Payment = () => (
  <Provider store={appStore}>
    <TaxiVippsPaymentLoadingScreen />
  </Provider>
);
const KeptPayment = () => <Text>{`Ubetalt: ${useStartedPayment()?.offer.id}`}</Text>;
const TaxiVippsPaymentCancelledScreen = () => (
  <Provider store={appStore}>
    <KeptPayment />
  </Provider>
);
const BottomTabNavigator = () => <Text>Hjem</Text>;

test('sends one request for the payment’s status on opening', async () => {
  const network = fakeNetwork(() => new Promise(() => {}));
  await renderInStack({ Payment, BottomTabNavigator }, { offer: { id: 'o1' } });
  expect(network.requests.filter(({ url }) => url.includes('/taxi/payments'))).toHaveLength(1);
});

test('returns home if the traveller is signed out while waiting', async () => {
  fakeNetwork(networkFailure);
  appStore.set(userIdAtom, '1');
  await renderInStack({ Payment, BottomTabNavigator }, { offer: { id: 'o1' } });
  expect(screen.queryByText('Hjem')).toBeNull();
  await act(async () => appStore.set(userIdAtom, null));
  await screen.findByText('Hjem');
});

test('remembers a payment that begins only after it was reported as failed', async () => {
  const answers = [jsonResponse({}, 404), jsonResponse({ status: 'PENDING' })];
  fakeNetwork(({ url }) => (url.endsWith('/taxi/payments/o1') && answers.shift()) || new Promise(() => {}));
  appStore.set(userIdAtom, '1');
  await renderInStack({ Payment, BottomTabNavigator, TaxiVippsPaymentCancelledScreen }, { offer: { id: 'o1' } });
  await screen.findByText('Ubetalt: undefined');
  await screen.findByText('Ubetalt: o1', undefined, { timeout: 5000 });
  await act(async () => appStore.set(userIdAtom, null));
  await screen.findByText('Hjem');
});
