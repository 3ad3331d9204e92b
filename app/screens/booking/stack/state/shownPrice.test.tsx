import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactNode } from 'react';
import { toOrderAnswer } from '../../../../testing/bookingOrders';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { getMinimumPriceForOffers, NO_PRICE } from '../../summary/bookingPrices';
import { accommodationStatesAtom } from './accommodationState';
import { type GroupState, groupsAtom } from './groupState';
import { offersAtom } from './offersState';
import type { OrderItemsForLegs } from './orderItems';
import { orderStateAtom } from './orderState';
import { usePriceFromSelectedGroupsOrOrder, usePriceOfJourney } from './shownPrice';

const price = (value: number) => ({ value, currency: 'NOK' });
const group = (value: number) => ({ name: String(value), fromPrice: price(value) });
const segment = (id: string, ...prices: number[]) => ({ id, groups: prices.map(group) });
const soldOut = { ...group(100), soldOut: true };
const offers = [
  {
    minimumPrice: price(9900),
    segmentOffers: [segment('a', 24900), { id: 'b', groups: [soldOut, group(14900), group(9900)] }],
  },
  { minimumPrice: price(5000), segmentOffers: [segment('c')] },
] as unknown as ItineraryOffer[];
const chosen = (segmentId: string, value: number) =>
  ({ segmentId, type: 'selected', group: group(value) }) as unknown as GroupState;
const open = (segmentId: string): GroupState => ({ segmentId, type: 'not-selected', showWarning: false });

test('shows the price of the chosen ticket types, and of the order once places are chosen', async () => {
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  store.set(offersAtom, { offers });
  store.set(groupsAtom, ['a', 'b', 'c'].map(open));
  const { result } = await renderHook(usePriceFromSelectedGroupsOrOrder, { wrapper });
  expect(result.current).toBe('149\u00a0kr');
  await act(async () => store.set(groupsAtom, [chosen('a', 24900), open('b'), open('c')]));
  expect(result.current).toBe('348\u00a0kr');
  await act(async () => store.set(groupsAtom, [chosen('a', 24900), chosen('b', 14900), chosen('c', 100)]));
  expect(result.current).toBe('399\u00a0kr');

  const order = toOrderAnswer('N1', { total: 50000 }) as unknown as BookingDetails;
  await act(async () => {
    store.set(accommodationStatesAtom, [{ legId: 'a', type: 'not-offered' }]);
    store.set(orderStateAtom, { type: 'present', order });
  });
  expect(result.current).toBe('500\u00a0kr');
  await act(async () => store.set(orderStateAtom, { type: 'updating', order }));
  expect(result.current).toBeUndefined();
});

test('shows each direction’s price by its chosen ticket types until places are chosen', async () => {
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const ordered = [{ legIds: [], orderItems: [{ price: price(100) }] }] as unknown as OrderItemsForLegs[];
  store.set(offersAtom, { offers });
  store.set(groupsAtom, [chosen('a', 24900), open('b'), chosen('c', 5000)]);
  const { result } = await renderHook(() => [0, 1].map((index) => usePriceOfJourney(index, ordered)), { wrapper });
  expect(result.current).toEqual(['348\u00a0kr', '50\u00a0kr']);
  await act(async () => store.set(accommodationStatesAtom, [{ legId: 'a', type: 'not-offered' }]));
  expect(result.current).toEqual(['1\u00a0kr', '1\u00a0kr']);
});

test('shows no minimum price if one of the offers lacks a price', () => {
  const unpriced = { segmentOffers: [] } as unknown as ItineraryOffer;
  for (const given of [undefined, [], [...offers, unpriced]]) expect(getMinimumPriceForOffers(given)).toBe(NO_PRICE);
});
