import { fireEvent } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { toOrderAnswer } from '../../../../testing/bookingOrders';
import { fakeNetwork } from '../../../../testing/fakeNetwork';
import { renderWithApp } from '../../../../testing/renderWithApp';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import type { Passenger } from '../../../../travel/passengers/Passenger';
import { partyAtom } from '../state/offersState';
import { type OrderState, orderStateAtom } from '../state/orderState';
import { OrderSummaryModal } from './OrderSummaryModal';

const amount = (value: number) => ({ value, currency: 'NOK', vatAmount: 0, taxPercentage: 12 });
const item = (legId: string, name: string, value: number, more = {}) => ({
  id: name,
  name,
  price: amount(value),
  priceWithoutDiscount: amount(value),
  metadata: { legIds: [legId], type: 'TICKET', saleSource: 'ENTUR_OFFER' },
  discountLines: [],
  ...more,
});

/** Out with one ticket for two at a lower price than usual, back with another. */
function roundTrip() {
  const order = toOrderAnswer('N1', { legs: [{ id: 'out' }], total: 49700 });
  const back = toOrderAnswer('N1', { legs: [{ id: 'back' }] });
  const cheaper = { priceWithoutDiscount: amount(19900), description: 'Voksen' };
  const items = [
    item('out', 'Lavpris', 14900, cheaper),
    item('out', 'Lavpris', 14900, cheaper),
    item('back', 'Fleksibel', 19900),
  ];
  return { ...order, journeys: [...order.journeys, ...back.journeys], order: { ...order.order, items } };
}

const openSummary = (state: OrderState) => {
  fakeNetwork();
  const store = createStore();
  store.set(orderStateAtom, state);
  store.set(partyAtom, { passengers: [{}, {}] as Passenger[], addons: [] });
  return renderWithApp(
    <Provider store={store}>
      <OrderSummaryModal
        isVisible
        showPriceDetails
        isRoundTrip
        price="497 kr"
        buttonText="Fortsett"
        onClose={() => {}}
        onGoForward={() => {}}
      />
    </Provider>,
  );
};

test('each direction has its own tickets and sum', async () => {
  const order = roundTrip() as unknown as BookingDetails;
  const { getByText, queryByText, getByRole } = await openSummary({ type: 'present', order });
  getByText('2 reisende'); // whom the order doesn't list
  getByText('2x Lavpris, voksen');
  getByText('398 kr', { includeHiddenElements: true });
  getByText('Sum utreise');
  expect(queryByText(/Fleksibel/)).toBeNull();
  await fireEvent.press(getByRole('togglebutton', { name: 'Retur' }));
  getByText('1x Fleksibel');
  getByText('Sum retur');
  expect(queryByText(/Lavpris/)).toBeNull();
});

test('the summary stays open while a change is being saved', async () => {
  const { getByText } = await openSummary({ type: 'updating', order: roundTrip() as unknown as BookingDetails });
  getByText('Sum utreise');
});

test('shows names and descriptions in full if they contain “--”', async () => {
  const withDiscount = (itemDescription: string, description: string) =>
    item('out', 'Lavpris', 9900, {
      description: itemDescription,
      priceWithoutDiscount: amount(14900),
      discountLines: [{ description, price: 5000, discountType: 'PROMOTION_CODE' }],
    });
  const order = toOrderAnswer('N1', { legs: [{ id: 'out' }] });
  const items = [withDiscount('Voksen--ung', 'Sommer'), withDiscount('Voksen', 'ung--Sommer')];
  const { getByText } = await openSummary({
    type: 'present',
    order: { ...order, order: { ...order.order, items } } as unknown as BookingDetails,
  });
  for (const line of ['1x Lavpris, voksen--ung', '1x Sommer, voksen--ung', '1x ung--Sommer, voksen']) getByText(line);
});

test('a discount shows which kind of traveller it is for', async () => {
  const discountLines = [{ description: 'Vinterkode', discountType: 'PROMOTION_CODE', price: 2000 }];
  const order = toOrderAnswer('N1', { legs: [{ id: 'out' }], total: 12900 });
  const items = [item('out', 'Lavpris', 12900, { description: 'Voksen', discountLines })];
  const discounted = { ...order, order: { ...order.order, items } } as unknown as BookingDetails;
  const { getByText } = await openSummary({ type: 'present', order: discounted });
  getByText('1x Vinterkode, voksen');
  getByText('- 20 kr');
});

test('shows nothing without an order', async () => {
  const { queryByText } = await openSummary({ type: 'creating' });
  expect(queryByText('Mine reisevalg')).toBeNull();
});
