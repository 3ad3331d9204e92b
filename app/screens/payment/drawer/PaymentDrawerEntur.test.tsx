import AsyncStorage from '@react-native-async-storage/async-storage';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { useState } from 'react';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { DEFAULT_TOGGLES, featureFlags } from '../../../core/toggles/featureToggles';
import { fakeNetwork, jsonResponse, networkFailure, type SentRequest } from '../../../testing/fakeNetwork';
import { PHONES, poseAs, readAloud } from '../../../testing/readAloud';
import { renderWithApp } from '../../../testing/renderWithApp';
import { keepOrder, markOrderDone, markOrderFoundPaid, OrderKind } from '../../../travel/orders/keptOrders';
import { saveGiftCardCode } from '../gift-cards/giftCardCodes';
import { usePaymentMethodsRefetch } from '../methods/paymentMethodsState';
import { PaymentDrawerEntur } from './PaymentDrawerEntur';

const card = (id: number, name: string, lastFour: string, primary = false) => ({
  ...{ id, name, lastFour, primary },
  ...{ paymentType: 'CARD', expiryMonth: '01', expiryYear: '30' },
});
const VISA = card(1, 'VISA', '1234', true);
const AMEX = card(2, 'AMEX', '5678');
const NEW_CARD = { name: 'Bankkort', paymentType: 'CARD', paymentTypes: ['CARD'] };
const GIFT_CARDS = { name: 'Gavekort', paymentType: 'GIFTCARD', paymentTypes: ['GIFTCARD'] };
const TRIP = { orderId: 'A', earliestValidFrom: '', latestValidTo: '' };

let lastOrder = 0;
let refetch: () => void;
let show: (isVisible: boolean) => void;

function Drawer({ orderId, onSuccess }: { orderId: string; onSuccess: () => void }) {
  const [isVisible, setIsVisible] = useState(true);
  refetch = usePaymentMethodsRefetch();
  show = setIsVisible;
  return (
    <PaymentDrawerEntur
      isVisible={isVisible}
      onClose={() => {}}
      onSuccess={onSuccess}
      bookingId={orderId}
      orderUserInfo={{ email: 'kari@example.com' }}
      isTavoBus={false}
      totalAmountString="249 kr"
      amount={24900}
      isGiftCardEnabled
    />
  );
}

/** A code begins with its balance in øre. One that ends in "old" has expired. */
const answerGiftCard = (valueCode: string, balance = Number.parseInt(valueCode, 10)) =>
  jsonResponse({
    valueCode,
    remainingAmountInOere: balance,
    status: valueCode.endsWith('old') ? 'EXPIRED' : 'ACTIVATED',
    validUntil: '2028-03-31',
  });

/** Opens the drawer. Unless told otherwise, the backend refuses every payment. */
async function open({
  storedCards = [VISA, AMEX],
  hasSimilarTrip = false,
  initiate = jsonResponse({}, 400),
  status = 'NEW',
  /** By gift card code, for cards that were used elsewhere. Null means no answer. */
  balances = {} as Record<string, number | null>,
} = {}) {
  lastOrder += 1;
  const orderId = `drawer-order-${lastOrder}`;
  const methods = { storedPaymentMethods: storedCards, paymentMethods: [NEW_CARD, GIFT_CARDS] };
  const network = fakeNetwork(({ url }: SentRequest) => {
    if (url.endsWith('/payment-methods-entur')) return jsonResponse(methods);
    if (url.includes('/gift-card/')) {
      const code = url.split('/').at(-1) ?? '';
      const balance = balances[code];
      if (code === 'gone') return jsonResponse({}, 404);
      return balance === null ? networkFailure() : answerGiftCard(code, balance);
    }
    if (url.endsWith('/similar-trips')) return jsonResponse([TRIP]);
    if (url.endsWith('/initiate-payment')) return initiate.clone();
    return jsonResponse({ id: orderId, status });
  });
  const onSuccess = jest.fn();
  const store = createStore();
  store.set(userIdAtom, '7');
  store.set(featureFlags, { ...DEFAULT_TOGGLES, 'show-similar-trip-warning-in-salgsapp': hasSimilarTrip });
  await renderWithApp(
    <Provider store={store}>
      <NavigationContainer>
        <Drawer orderId={orderId} onSuccess={onSuccess} />
      </NavigationContainer>
    </Provider>,
  );
  const sent = (end: string) => network.requests.filter(({ url }) => url.endsWith(end));
  return {
    orderId,
    onSuccess,
    methods,
    balances,
    sent,
    payments: () => sent('/initiate-payment').map(({ body }) => body),
  };
}

const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
const choose = (name: RegExp) => fireEvent.press(screen.getByRole('radio', { name }));

beforeEach(() => AsyncStorage.clear());
afterEach(() => jest.restoreAllMocks());

test('keeps the chosen card when payment methods reload in another order', async () => {
  const { methods, payments } = await open();
  await press('Endre betalingsmåte');
  await choose(/^Amex/);
  methods.storedPaymentMethods = [{ ...VISA }, { ...AMEX, primary: false }];
  await act(async () => refetch());
  await press('Betal med Amex');
  await waitFor(() => expect(payments()).toHaveLength(1));
  expect(payments()[0]).toEqual({
    storedPaymentMethodId: 2,
    shouldStoreCard: false,
    valueCodes: [],
    orderUserInfo: { email: 'kari@example.com' },
  });
});

test('keeps the preselected card when payment methods reload in another order', async () => {
  const { methods } = await open();
  await screen.findByRole('button', { name: 'Betal med Visa' });
  methods.storedPaymentMethods = [{ ...AMEX, primary: true }, VISA];
  await act(async () => refetch());
  await screen.findByRole('button', { name: 'Betal med Visa' });
});

test('stores a new card only if the box is ticked', async () => {
  const { payments } = await open({ storedCards: [] });
  await press('Betal med kort');
  await screen.findByText(/Betalingen gikk ikke gjennom/);
  await fireEvent.press(screen.getByRole('checkbox', { name: 'Lagre kortet til neste gang' }));
  await press('Betal med kort');
  await waitFor(() => expect(payments()).toHaveLength(2));
  expect(payments()).toMatchObject([
    { paymentType: 'CARD', shouldStoreCard: false },
    { paymentType: 'CARD', shouldStoreCard: true },
  ]);
});

test('reloads payment methods after a payment, as a card may have been stored', async () => {
  const { onSuccess, sent } = await open({ initiate: jsonResponse({ action: 'PROCEED_TO_CAPTURE' }), status: 'PAID' });
  await press('Betal med Visa');
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(sent('/payment-methods-entur')).toHaveLength(2));
});

test('warns of a similar trip only before the first attempt to pay', async () => {
  const { sent, payments } = await open({ hasSimilarTrip: true });
  await press('Betal med Visa');
  await screen.findByText('OBS!');
  expect(payments()).toHaveLength(0);
  await press('Fortsett kjøpet');
  await screen.findByText(/Betalingen gikk ikke gjennom/);
  await press('Betal med Visa');
  await waitFor(() => expect(payments()).toHaveLength(2));
  expect(sent('/similar-trips')).toHaveLength(2);
});

const enter = async (code: string) => {
  await press('Legg til gavekort');
  await fireEvent.changeText(screen.getByLabelText('Gavekortkode'), code);
  await press('Bekreft');
};

test('shows the new sum before paying if a gift card’s balance has dropped', async () => {
  const { balances, payments } = await open();
  await enter('10010new');
  await fireEvent.press(await screen.findByRole('checkbox', { name: /100,10/ }));
  balances['10010new'] = null;
  await press('Betal med Visa');
  await screen.findByText(/^Vi fikk ikke sjekket saldoen/);
  balances['10010new'] = 1000;
  await press('Betal med Visa');
  await screen.findByText(/Nå gjenstår det 239 kr å betale/);
  screen.getByText('249 kr − 10 kr = 239 kr');
  expect(payments()).toEqual([]);
  await press('Betal med Visa');
  await waitFor(() => expect(payments()).toMatchObject([{ valueCodes: ['10010new'] }]));
});

test('looks up a saved gift card again when the drawer reopens after a failure', async () => {
  await saveGiftCardCode('10010new');
  const { balances } = await open({ balances: { '10010new': null } });
  await act(async () => show(false));
  delete balances['10010new'];
  await act(async () => show(true));
  await screen.findByRole('checkbox', { name: /100,10/ });
});

test('shows the other saved gift cards if the backend no longer knows one', async () => {
  for (const code of ['gone', '10010new']) await saveGiftCardCode(code);
  await open();
  await screen.findByRole('checkbox', { name: /100,10/ });
});

test('gift cards pay part or all of the price, expired ones nothing', async () => {
  const { payments } = await open();
  await enter('5000 old');
  await screen.findByText('Gavekortet er utløpt.');
  await press('Lukk');
  await enter('100 10 new');
  const choose = async (name: RegExp) => fireEvent.press(await screen.findByRole('checkbox', { name }));
  await choose(/100,10/);
  screen.getByText('249 kr − 100,10 kr = 148,90 kr');
  await press('Betal med Visa');
  await waitFor(() => expect(payments()).toHaveLength(1));
  await enter('50000new');
  await choose(/500/);
  expect(screen.queryByText('1234')).toBeNull();
  await press('Betal med gavekort');
  await waitFor(() => expect(payments()).toHaveLength(2));
  expect(payments()).toMatchObject([
    { storedPaymentMethodId: 1, valueCodes: ['10010new'] },
    { paymentType: 'GIFTCARD', valueCodes: ['50000new'] },
  ]);
});

test('finishes without another payment if the order turns out to be paid', async () => {
  const { orderId, onSuccess, payments } = await open({ status: 'PAID' });
  await act(async () => {
    keepOrder({ orderId, kind: OrderKind.JOURNEY, travelTimes: [] });
    markOrderFoundPaid(orderId);
  });
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  expect(payments()).toEqual([]);
});

test.each([
  ['INITIATED', /kan du ende med to billetter/],
  ['PAID', 'Du har allerede en billett for denne strekningen.'],
])('warns before buying the same again if an earlier order was left and is %s', async (status, question) => {
  appStore.set(userIdAtom, '7');
  keepOrder({ orderId: `left-${status}`, kind: OrderKind.JOURNEY, travelTimes: [] });
  const { payments } = await open({ status });
  await press('Betal med Visa');
  await screen.findByText(question);
  expect(payments()).toEqual([]);
  markOrderDone(`left-${status}`);
  appStore.set(userIdAtom, null);
});

test.each(PHONES)('a screen reader reads out the payment methods: %s', async (phone) => {
  poseAs(phone);
  await open();
  await press('Endre betalingsmåte');
  expect(readAloud()).toEqual({
    lines: [
      'button: Lukk skuff',
      'header: Betaling',
      '249 kr',
      'radio: Visa, kort som slutter på 1 2 3 4, 1 av 3',
      'radio: Amex, kort som slutter på 5 6 7 8, 2 av 3',
      'radio: Nytt betalingskort, 3 av 3',
      'button: Legg til gavekort',
      'button: Ved å betale godtar du kjøpsvilkårene',
      'button: Betal med Visa',
    ],
    faults: [],
  });
});
