import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Alert } from '../../../../components/dialogs/Alert';
import { MainAppRoute } from '../../../../core/navigation/routes/MainAppRoute';
import { setLanguage } from '../../../../core/texts/currentLanguage';
import { toOrderAnswer } from '../../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse, networkFailure, type SentRequest } from '../../../../testing/fakeNetwork';
import { PHONES, poseAs, readAloud } from '../../../../testing/readAloud';
import { renderInStack } from '../../../../testing/renderInStack';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import { keepOrder, markOrderDone, OrderKind } from '../../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { defaultAdultPassenger } from '../../../../travel/passengers/passengerRules';
import { ItineraryProvider } from '../../../../travel/search/itinerary-context/ItineraryProvider';
import { groupsAtom, type SelectedGroup } from '../state/groupState';
import { offersAtom, partyAtom } from '../state/offersState';
import { orderStateAtom } from '../state/orderState';
import { fireSeatPurchaseAnalyticsEvent } from './purchaseAnalytics';
import { SummaryScreen } from './SummaryScreen';

jest.mock('./purchaseAnalytics');
// Pressing this text pays. The real payment has tests of its own.
jest.mock('../../../payment/drawer/PaymentDrawerEntur', () => ({
  PaymentDrawerEntur: ({ isVisible, amount, onSuccess }: { isVisible: boolean; amount: number; onSuccess(): void }) => {
    const { Text } = jest.requireActual('react-native');
    return isVisible ? <Text onPress={onSuccess}>{`Betal ${amount}`}</Text> : null;
  },
}));

let mockSdk: object | undefined;
jest.mock('../../../../platform/adyenSdk', () => ({
  get adyenSdk() {
    return mockSdk;
  },
}));

const selectedAddons = [
  { id: '1', name: 'Ekstra bagasje', quantity: 2 },
  { id: '20', name: 'Vann', quantity: 0 },
];
const toOrder = (total: number) => toOrderAnswer('N1', { legs: [{ id: 'leg', selectedAddons }], total });

const Summary = () => (
  <ItineraryProvider>
    <SummaryScreen />
    <Alert />
  </ItineraryProvider>
);
const Home = () => <Text>Hjem</Text>;
const screens = { SummaryScreen: Summary, [MainAppRoute.BOTTOM_TAB_NAVIGATOR]: Home };

async function openSummary(total: number, answer: (request: SentRequest) => Response | Promise<Response>) {
  const network = fakeNetwork((request) =>
    request.url.endsWith('/related-ids') ? jsonResponse({ id: 'N1', itineraryIds: [] }) : answer(request),
  );
  const view = await renderInStack(screens, undefined, (store) => {
    store.set(orderStateAtom, { type: 'present', order: toOrder(total) as unknown as BookingDetails });
    store.set(partyAtom, { passengers: [defaultAdultPassenger], addons: [] });
  });
  const press = (name: string) => fireEvent.press(view.getByRole('button', { name }));
  const getSent = (path: string) => network.requests.filter(({ url }) => url.endsWith(path));
  return { ...view, network, press, getSent };
}

afterEach(() => jest.restoreAllMocks());

test('shows a changed price before the payment opens', async () => {
  const { press, getByText, queryByText } = await openSummary(24900, () => jsonResponse(toOrder(27900)));
  await press('Til betaling');
  getByText('Prisen er endret til 279 kr.');
  expect(queryByText(/^Betal/)).toBeNull();
  await press('Til betaling');
  getByText('Betal 27900');
  expect(queryByText(/^Prisen er endret/)).toBeNull();
});

test('keeps the total visible while the order is being reserved', async () => {
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  const { press, getByText, findByText } = await openSummary(24900, async () => {
    await isAnswered;
    return jsonResponse(toOrder(24900));
  });
  await press('Til betaling');
  getByText('249\u00a0kr');
  answer();
  await findByText('Betal 24900');
});

test('shows the backend’s message if the journey has just sold out, and allows another try', async () => {
  const { press, getByText, getSent } = await openSummary(24900, ({ url }) =>
    url.endsWith('/status') ? jsonResponse({ status: 'NEW' }) : jsonResponse({ message: 'Avgangen er utsolgt' }, 409),
  );
  await press('Til betaling');
  getByText('Avgangen er utsolgt');
  await press('OK');
  await press('Til betaling');
  expect(getSent('/book-itinerary')).toHaveLength(2);
});

test.each([
  ['PAID', false, 0],
  ['EXPIRED', false, 0],
  ['NEW', false, 1],
  ['PAID', true, 1],
])('reopens a payment that was left: the order is %s, found out late: %s', async (status, isLate, count) => {
  let asked = 0;
  const { press, findByText, getSent } = await openSummary(24900, ({ url }) => {
    if (url.endsWith('/book-itinerary')) return jsonResponse(toOrder(24900), status === 'NEW' ? 200 : 409);
    if (url.endsWith('/orders/N1')) asked += 1;
    return jsonResponse({ id: 'N1', status: isLate && asked === 1 ? 'INITIATED' : status });
  });
  keepOrder({ orderId: 'N1', kind: OrderKind.JOURNEY, travelTimes: [] });
  await press('Til betaling');
  await findByText('Betal 24900');
  expect(getSent('/book-itinerary')).toHaveLength(count);
  markOrderDone('N1');
});

test('leads home after a payment even if the statistics fail', async () => {
  jest.mocked(fireSeatPurchaseAnalyticsEvent).mockImplementation(() => {
    throw new Error('No analytics');
  });
  const { press, getByText, findByText } = await openSummary(24900, () => jsonResponse(toOrder(24900)));
  await press('Til betaling');
  await fireEvent.press(getByText('Betal 24900'));
  await findByText('Hjem');
});

test('confirms a free order without a payment, even if the answer gets lost', async () => {
  const { press, findByText, network, getSent } = await openSummary(0, ({ url }) => {
    if (url.endsWith('/confirm-zero-payment')) return networkFailure();
    return jsonResponse({ id: 'N1', status: 'COMPLETED' });
  });
  await press('Bestill');
  await findByText('Hjem');
  expect(getSent('/api/orders/N1/confirm-zero-payment')).toMatchObject([{ body: { pickupType: 'MOBILE' } }]);
  await waitFor(() => expect(network.requests.some(({ url }) => url.endsWith('/book-itinerary'))).toBe(false));
});

test.each(PHONES)('a screen reader can check and pay the order: %s', async (phone) => {
  poseAs(phone);
  setLanguage('no');
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-12-22T10:30:00+01:00')); // before it leaves
  await openSummary(24900, () => jsonResponse(toOrder(24900)));
  clock.mockRestore();
  expect(readAloud()).toEqual({
    lines: [
      'button: Tilbake',
      'header: Oppsummering',
      'button: Lukk',
      'R10',
      'Drammen\u200B–\u200BHamar',
      'Tirsdag, 22. des., 11:00–12:00',
      '1\u00a0voksen',
      'Lavpris',
      '2 x Ekstra bagasje',
      'button: Vis detaljer',
      'Totalt 249\u00a0kr',
      'button: Til betaling',
    ],
    faults: [],
  });
});

test('says that this build can’t take Swedish kronor, and disables the payment', async () => {
  const order = toOrder(24900);
  order.order.totalPrice.currency = 'SEK';
  fakeNetwork();
  const open = () =>
    renderInStack(screens, undefined, (store) =>
      store.set(orderStateAtom, { type: 'present', order: order as unknown as BookingDetails }),
    );
  const { getByText, getByRole, unmount } = await open();
  getByText('Denne versjonen av appen kan ikke ta betalt i svenske kroner.');
  expect(getByRole('button', { name: 'Til betaling' })).toBeDisabled();
  await unmount();
  mockSdk = {};
  expect((await open()).getByRole('button', { name: 'Til betaling' })).toBeEnabled();
});

test('the ticket type can’t be changed while the payment is being opened', async () => {
  const place = { accommodationType: 'KOMFORT', name: 'Komfort', price: { value: 5000, currency: 'NOK' } };
  const toGroup = (type: string, name: string, value: number) => ({
    ...{ type, name, soldOut: false, sellingPoint: [], priceConfigurationIds: [type] },
    fromPrice: { value, currency: 'NOK' },
    legsInGroup: [{ legId: 'leg', availableAccommodations: [place] }],
  });
  const groups = [toGroup('NON_FLEX', 'Lavpris', 14900), toGroup('SEMI_FLEX', 'Fleksibel', 19900)];
  const legs = [{ id: 'leg', accommodation: place, serviceLineId: 'QRG:Line:41' }];
  const order = toOrderAnswer('N1', { legs, total: 19900 });
  const network = fakeNetwork(() => new Promise(() => {}));
  await renderInStack(screens, undefined, (store) => {
    store.set(orderStateAtom, { type: 'present', order: order as unknown as BookingDetails });
    store.set(offersAtom, { offers: [{ segmentOffers: [{ id: 's', groups }] }] as unknown as ItineraryOffer[] });
    store.set(groupsAtom, [{ segmentId: 's', type: 'selected', group: groups[0] } as unknown as SelectedGroup]);
  });
  const upgrade = screen.getByRole('button', { name: /Fleksibel/ });
  await fireEvent.press(screen.getByRole('button', { name: 'Til betaling' }));
  await fireEvent.press(upgrade);
  expect(screen.queryByRole('button', { name: /Fleksibel/, busy: true })).toBeNull();
  expect(network.requests.filter(({ url }) => url.endsWith('/book-price-configurations'))).toEqual([]);
});
