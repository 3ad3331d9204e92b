import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'jotai';
import moment from 'moment-timezone';
import { Alert, Linking } from 'react-native';
import { hasUserInternetAtom } from '../../../core/lifecycle/networkState';
import { clearLoginState, setUserProfileState } from '../../../core/session/loginState';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { TravellersKeys } from '../../../core/storage/travellersKeys';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { buildSettings } from '../../../platform/buildSettings';
import { fakeNetwork, jsonResponse, networkFailure, type SentRequest } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { settle } from '../../../testing/settle';
import { forgetPayment } from '../order/startedPayments';
import { TaxiContextProvider } from '../order/TaxiContextProvider';
import { useMarkTaxiScreensOpen } from '../payment/usePollAbandonedPayment';
import { TaxiConfirmationScreen } from './TaxiConfirmationScreen';

const address = { street: 'Storgata', houseNumber: '5', district: 'Oslo', postalCode: '', latitude: 59, longitude: 10 };
const route = { from: address, to: { ...address, street: 'Kirkeveien' } };
const offer = {
  id: 'o1',
  companyDetails: { name: 'Byens Taxi', phoneNumber: '22000001' },
  amount: 450,
  timeOfExpiration: moment().add(5, 'minutes').format(),
};
const kari = {
  userId: '1',
  firstName: 'Kari',
  lastName: 'Nordmann',
  email: 'kari@example.com',
  birthdate: '1990-05-17',
  cellphone: '+4790000001',
  address: {},
  hasEmployeeTicketRights: false,
};

function Order() {
  useMarkTaxiScreensOpen();
  return <TaxiConfirmationScreen />;
}
const Confirmation = () => (
  <Provider store={appStore}>
    <TaxiContextProvider>
      <Order />
    </TaxiContextProvider>
  </Provider>
);
const press = async (name: string) => {
  await fireEvent.press(screen.getByText(name));
  await act(settle);
};

beforeEach(async () => {
  setLanguage('no');
  await AsyncStorage.clear();
  appStore.set(userIdAtom, kari.userId);
  await setUserProfileState(kari);
});
afterEach(async () => {
  appStore.set(userIdAtom, null);
  await clearLoginState();
});

test.each([
  ['without the Vipps app', false, 5, [['Vipps', expect.any(String), expect.any(Array)]]],
  ['at a price that has expired', true, -1, []],
])('starts no payment %s', async (_name, hasVipps, minutesLeft, alerts) => {
  jest.replaceProperty(buildSettings, 'ENV', 'test1');
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(hasVipps);
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const network = fakeNetwork();
  const timeOfExpiration = moment().add(minutesLeft, 'minutes').format();
  await renderInStack({ Confirmation }, { route, offer: { ...offer, timeOfExpiration }, pickUpTime: moment() });
  await press('Betal med Vipps');
  expect(alert.mock.calls).toEqual(alerts);
  expect(network.requests.filter(({ method }) => method === 'POST')).toEqual([]);
  jest.restoreAllMocks();
});

test('asks for a missing mobile number and checks that the number was saved', async () => {
  await setUserProfileState({ ...kari, cellphone: '+46700000002' });
  const answers = [
    networkFailure,
    () => jsonResponse({ ...kari, phoneNumber: { countryCode: '47', nationalNumber: '91234567' } }),
  ];
  const network = fakeNetwork(({ url, method }) => {
    if (!url.includes('/users/')) return jsonResponse({});
    return method === 'GET' ? jsonResponse(kari) : (answers.shift() ?? networkFailure)();
  });
  await renderInStack({ Confirmation }, { route, offer, pickUpTime: moment() });
  await press('Betal med Vipps');
  const field = screen.getByLabelText('Mobilnummer');
  await fireEvent.changeText(field, '81234567');
  screen.getByText('Skriv åtte sifre som begynner med 4 eller 9.');
  await press('Bekreft');
  await fireEvent.changeText(field, '+47 912 34 567');
  expect(field).toHaveProp('value', '91234567');
  await press('Bekreft');
  await screen.findByText('Vi fikk ikke bekreftet at nummeret ble lagret. Prøv igjen.');
  await press('Bekreft');
  const isUpdate = ({ url, method }: SentRequest) => url.includes('/users/') && method === 'POST';
  const sent = network.requests.filter(isUpdate).map(({ body }) => body);
  expect(sent).toHaveLength(2);
  expect(sent[1]).toMatchObject({ cellphone: '91234567', birthdate: '1990-05-17', firstName: 'Kari' });
});

test('sends the driver the saved message, which closing the dialog restores', async () => {
  const { requests } = fakeNetwork();
  await renderInStack({ Confirmation }, { route, offer, pickUpTime: moment() });
  const write = (text: string) => fireEvent.changeText(screen.getByLabelText('Melding til bilen.'), text);
  await press('Skriv en melding til bilen');
  await write('Ring på');
  await press('Bekreft');
  screen.getByText('"Ring på"');
  await press('Endre');
  await write('Noe annet');
  await fireEvent.press(screen.getAllByLabelText('Lukk').at(-1) as never);
  await act(settle);
  await press('Endre');
  expect(screen.getByLabelText('Melding til bilen.')).toHaveProp('value', 'Ring på');
  await press('Bekreft');
  await press('Betal med Vipps');
  const [order] = requests.filter(({ method }) => method === 'POST');
  expect(order?.body).toEqual({ offerId: 'o1', messageToDriver: 'Ring på' });
});

const Offers = () => null;
const TaxiVippsPaymentLoadingScreen = () => null;
const VIPPS = 'https://vipps.example/pay/';

/** Fakes a pending payment in Vipps. The parameter tells whether its start gets a response. */
function playPayment(isAnswered: boolean) {
  const known = { status: 'PENDING' };
  const network = fakeNetwork(({ url, method }) => {
    if (method === 'POST') return isAnswered ? jsonResponse({ redirectUrl: VIPPS }) : networkFailure();
    return jsonResponse(url.includes('/payments/') ? known : {});
  });
  const getStarts = () =>
    network.requests.filter(({ method }) => method === 'POST').map(({ body }) => (body as { offerId: string }).offerId);
  return { known, getStarts };
}

test('doesn’t open a payment that begins after its traveller has signed out', async () => {
  let answer = () => {};
  const started = new Promise<Response>((resolve) => (answer = () => resolve(jsonResponse({ redirectUrl: VIPPS }))));
  fakeNetwork(({ method }) => (method === 'POST' ? started : jsonResponse({})));
  const order = { route, offer, pickUpTime: moment() };
  const view = await renderInStack({ Confirmation, TaxiVippsPaymentLoadingScreen }, order);
  await press('Betal med Vipps');
  await act(async () => appStore.set(userIdAtom, '2'));
  answer();
  await act(settle);
  expect([view.getRouteName(), await AsyncStorage.getItem(TravellersKeys.TaxiAddresses)]).toEqual([
    'Confirmation',
    null,
  ]);
});

test('prevents a message to the car once the payment is starting', async () => {
  fakeNetwork(({ method }) =>
    method === 'POST' ? new Promise<Response>(() => {}) : jsonResponse({ status: 'CANCEL' }),
  );
  await renderInStack({ Confirmation }, { route, offer, pickUpTime: moment() });
  await press('Betal med Vipps');
  await press('Skriv en melding til bilen');
  expect(screen.queryByLabelText('Melding til bilen.')).toBeNull();
});

test('doesn’t open Vipps for an offer that the traveller has left', async () => {
  let answer = () => {};
  const started = new Promise<Response>((resolve) => (answer = () => resolve(jsonResponse({ redirectUrl: VIPPS }))));
  fakeNetwork(({ method }) => (method === 'POST' ? started : jsonResponse({ status: 'CANCEL' })));
  const view = await renderInStack({ Offers, Confirmation, TaxiVippsPaymentLoadingScreen });
  await act(async () => view.navigation.navigate('Confirmation', { route, offer, pickUpTime: moment() }));
  await press('Betal med Vipps');
  await act(async () => view.navigation.goBack());
  answer();
  await act(settle);
  expect(view.getRouteName()).toBe('Offers');
});

test('shows an earlier order before another taxi can be paid', async () => {
  const { known, getStarts } = playPayment(false);
  const { unmount } = await renderInStack({ Confirmation }, { route, offer, pickUpTime: moment() });
  await press('Betal med Vipps');
  await waitFor(() => screen.getByText('Vi vet ikke om betalingen kom i gang'));
  await unmount();

  const companyDetails = { name: 'Fjordtaxi', phoneNumber: '22000002' };
  const other = { route, offer: { ...offer, id: 'o2', companyDetails, amount: 180 }, pickUpTime: moment() };
  const view = await renderInStack({ Confirmation, TaxiVippsPaymentLoadingScreen }, other);
  await press('Betal med Vipps');
  await waitFor(() => screen.getByText('Du har allerede begynt på en bestilling'));
  screen.getByText('Byens Taxi');
  screen.getByText(/450\skr/);
  expect([view.getRouteName(), getStarts()]).toEqual(['Confirmation', ['o1']]);

  known.status = 'SUCCESS';
  await press('Betal med Vipps');
  await waitFor(() => screen.getByText('Du har allerede bestilt en taxi'));
  expect(getStarts()).toEqual(['o1']);
  known.status = 'PENDING';
  await press('Betal med Vipps'); // the traveller deliberately orders a second taxi
  await waitFor(() => expect(getStarts()).toEqual(['o1', 'o2']));
});

test('doesn’t say that nothing was ordered if an earlier try may have arrived', async () => {
  appStore.set(userIdAtom, '4'); // has no earlier order
  const { getStarts } = playPayment(false);
  await renderInStack({ Confirmation }, { route, offer: { ...offer, id: 'o4' }, pickUpTime: moment() });
  for (const isOnline of [true, false]) {
    appStore.set(hasUserInternetAtom, isOnline);
    await press('Betal med Vipps');
    await waitFor(() => screen.getByText('Vi vet ikke om betalingen kom i gang'));
    await press('OK');
  }
  appStore.set(hasUserInternetAtom, true);
  expect(getStarts()).toEqual(['o4', 'o4']);
  forgetPayment('o4');
});

test('knows that a refused payment didn’t start, even if its status can’t be read', async () => {
  appStore.set(userIdAtom, '5'); // has no earlier order
  fakeNetwork(({ method }) => (method === 'POST' ? jsonResponse({}, 401) : networkFailure()));
  const order = { route, offer: { ...offer, id: 'o5' }, pickUpTime: moment() };
  await renderInStack({ Confirmation, TaxiVippsPaymentLoadingScreen }, order);
  await press('Betal med Vipps');
  await waitFor(() => screen.getByText('Betalingen kom ikke i gang'));
});

test('stores a begun payment for its traveller, without the payment link', async () => {
  const { known } = playPayment(true);
  known.status = 'ERROR'; // earlier payments have failed for an unknown reason
  const view = await renderInStack(
    { Confirmation, TaxiVippsPaymentLoadingScreen },
    { route, offer: { ...offer, id: 'o3' }, pickUpTime: moment() },
  );
  await press('Betal med Vipps');
  await waitFor(() => expect(view.getRouteName()).toBe('TaxiVippsPaymentLoadingScreen'));
  const stored = await AsyncStorage.getItem('started-taxi-payments');
  expect(JSON.parse(stored ?? '')).toMatchObject([{ userId: '1', offer: { id: 'o3' } }]);
  expect(stored).not.toContain(VIPPS);
});
