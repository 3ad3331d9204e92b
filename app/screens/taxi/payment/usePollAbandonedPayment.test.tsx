import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen } from '@testing-library/react-native';
import { Provider } from 'jotai';
import moment from 'moment-timezone';
import type { ReactElement } from 'react';
import { Alert } from '../../../components/dialogs/Alert';
import { useCountAsOpenLayer } from '../../../core/navigation/openLayers';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderWithApp } from '../../../testing/renderWithApp';
import { settle } from '../../../testing/settle';
import { keepPayment } from '../order/startedPayments';
import { TaxiContextProvider } from '../order/TaxiContextProvider';
import { useMarkTaxiScreensOpen } from './usePollAbandonedPayment';

const address = { street: 'Storgata', houseNumber: '5', district: 'Oslo', postalCode: '', latitude: 59, longitude: 10 };
const offer = { id: 'o1', companyDetails: { name: 'Byens Taxi', phoneNumber: '' }, amount: 450, timeOfExpiration: '' };

function Screens() {
  useMarkTaxiScreensOpen();
  return null;
}
function Ticket() {
  useCountAsOpenLayer(true, undefined);
  return null;
}
const draw = (screens: ReactElement | null) => (
  <Provider store={appStore}>
    <TaxiContextProvider>{screens}</TaxiContextProvider>
    <Alert />
  </Provider>
);

afterEach(() => jest.useRealTimers());

test('keeps checking a payment after the taxi screens are closed, until a taxi is booked', async () => {
  jest.useFakeTimers();
  const kept = [{ offer, route: { from: address, to: address }, userId: '1', keptSince: moment().format() }];
  await AsyncStorage.setItem('started-taxi-payments', JSON.stringify(kept));
  appStore.set(userIdAtom, '1');
  const answers = ['PENDING', 'PENDING', 'SUCCESS'];
  const network = fakeNetwork(() => jsonResponse({ status: answers.shift() }));
  const { rerender } = await renderWithApp(draw(<Screens />));
  const getQuestions = () => network.requests.filter(({ url }) => url.includes('/taxi/payments/o1')).length;
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(getQuestions()).toBe(0); // the taxi screens poll the payment themselves
  await rerender(draw(null));
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(getQuestions()).toBe(1);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(getQuestions()).toBe(3);
  expect(await AsyncStorage.getItem('started-taxi-payments')).toBe('[]');
});

const NO_TAXI = 'Det kommer ingen taxi til Storgata 5. Du har ikke betalt noe.';

test.each([
  [{ status: 'ERROR', errorCause: 'COULD_NOT_ACCEPT_TRIP' }, 1],
  [{ status: 'CANCEL' }, 0],
])(
  'tells the traveller between two tasks that no taxi is coming, unless they cancelled: %j',
  async (answer, alerts) => {
    setLanguage('no');
    appStore.set(userIdAtom, '1');
    fakeNetwork(() => jsonResponse(answer));
    keepPayment({ offer, route: { from: address, to: address }, pickUpTime: undefined, messageToCar: undefined });
    const { rerender } = await renderWithApp(draw(<Ticket />));
    await act(settle);
    expect(screen.queryByText(NO_TAXI)).toBeNull();
    await rerender(draw(null));
    await act(settle);
    expect(screen.queryAllByText(NO_TAXI)).toHaveLength(alerts);
    await act(async () => appStore.set(userIdAtom, null));
  },
);
