import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import moment from 'moment-timezone';
import { createElement, type ReactNode } from 'react';
import { userIdAtom } from '../../core/session/userIdAtom';
import { AppRegion } from '../../core/texts/AppRegion';
import { appRegionAtom } from '../../core/texts/appRegionState';
import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import { settle } from '../../testing/settle';
import type { Product } from '../orders/orderedProduct';
import type { BookingDetails } from '../orders/orderRecords';
import {
  type ExpressPurchaseZoneTicket,
  getExpressPurchaseZoneTicketFromBookingDetails,
  getZoneNames,
  useAddExpressPurchaseZoneTicket,
  useMostRecentZoneTickets,
} from './expressPurchaseZoneTickets';
import { orderZoneTicketAgain } from './orderZoneTicketAgain';
import {
  getMostRecentlyExpiredSeasonTickets,
  getPurchasedSeasonTicketFromBookingDetails,
  type PurchasedSeasonTicket,
  updateExpressPurchaseSeasonTickets,
  useAddExpressPurchaseSeasonTicket,
  useMostRecentSeasonTickets,
} from './purchasedSeasonTickets';
import { type RebuySingleTicket, useAddRebuySingleTicket, useRebuySingleTickets } from './rebuySingleTickets';

beforeEach(() => AsyncStorage.clear());

/** Renders the hook with a new store, as after a restart of the app. */
async function start<Result>(hook: () => Result, region: AppRegion = AppRegion.Norway) {
  const store = createStore();
  store.set(appRegionAtom, region);
  const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store }, children);
  const { result } = await renderHook(hook, { wrapper });
  await settle();
  return result;
}
const readStored = async (key: string) => JSON.parse((await AsyncStorage.getItem(key)) ?? '[]');

const place = (searchTerm: string) => ({
  latitude: 1,
  longitude: 1,
  userQuery: { searchTerm },
  externalReferences: [],
});
const journey = (from: string, to: string, more: Partial<RebuySingleTicket> = {}) => ({
  ...{ from: place(from), to: place(to), passengers: [], mode: 'TRAIN' as const, timeOfPurchase: 'now' },
  ...{ region: AppRegion.Norway, wasLadderfarePurchase: false, ...more },
});
const useJourneys = () => ({ shown: useRebuySingleTickets(), ...useAddRebuySingleTicket() });

test('offers a journey again in Norway after three purchases, and remembers four', async () => {
  const result = await start(useJourneys);
  const buy = (...ends: [string, string]) => act(() => result.current.addRebuySingleTicket(journey(...ends)));
  for (const end of ['A', 'B', 'C', 'D']) await buy('Oslo S', end);
  await buy('Oslo S', 'A');
  await buy('A', 'Oslo S');
  expect(result.current.shown).toEqual([]);
  await buy('Oslo S', 'A');
  expect(result.current.shown).toMatchObject([{ numberOfBuys: 3 }]);
  const stored = await readStored('rebuy-single-ticket');
  expect(stored).toHaveLength(4);
  expect(stored[0]).toMatchObject({ to: place('A'), from: place('Oslo S') });
});

test.each([
  [AppRegion.Norway, ['seldom with discount', 'often']],
  [AppRegion.Sweden, ['Swedish with discount']],
])('journeys to buy again in %s', async (region, expected) => {
  const stored = [
    { ...journey('seldom', ''), numberOfBuys: 2 },
    { ...journey('seldom with discount', '', { wasLadderfarePurchase: true }), numberOfBuys: 1 },
    { ...journey('often', ''), numberOfBuys: 3, mode: 'CABLEWAY' },
    { ...journey('Swedish', '', { region: AppRegion.Sweden }), numberOfBuys: 9 },
    {
      ...journey('Swedish with discount', '', { region: AppRegion.Sweden, wasLadderfarePurchase: true }),
      numberOfBuys: 1,
    },
    { from: 'of an earlier version' },
  ].map((one, index) => ({ ...one, id: String(index) }));
  await AsyncStorage.setItem('rebuy-single-ticket', JSON.stringify(stored));
  const result = await start(useRebuySingleTickets, region);
  expect(result.current.map(({ from }) => from.userQuery.searchTerm)).toEqual(expected);
});

test('keeps the journeys of two travellers on one phone apart', async () => {
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store }, children);
  const { result } = await renderHook(useJourneys, { wrapper });
  const buyAs = async (userId: string) => {
    await act(async () => store.set(userIdAtom, userId));
    await act(() => result.current.addRebuySingleTicket(journey('A', 'B', { wasLadderfarePurchase: true })));
    return result.current.shown.map(({ numberOfBuys }) => numberOfBuys);
  };
  expect([await buyAs('kari'), await buyAs('sven'), await buyAs('kari')]).toEqual([[1], [1], [2]]);
  // Purchases by one traveller never push out those of another.
  await act(async () => store.set(userIdAtom, 'sven'));
  for (const end of ['C', 'D', 'E', 'F']) await act(() => result.current.addRebuySingleTicket(journey('A', end)));
  expect(await buyAs('kari')).toEqual([3]);
  await act(async () => store.set(userIdAtom, null));
  expect(result.current.shown).toEqual([]);
});

const order = (product: Partial<Product>, more: Partial<BookingDetails> = {}) =>
  ({ origin: 'ENTUR', turnitShoppingBasketId: null, periodTickets: [product], ...more }) as BookingDetails;

const zoneTicket = (
  from: string,
  to: string,
  passengers: string[],
  { validFrom = moment().toISOString(), selectedViaZoneIds = [] }: Partial<Product> = {},
) =>
  order({
    selectedViaZoneIds,
    ...{
      operator: 'VOVAV',
      validFrom,
      zoneData: { from, to, description: [from, ...(selectedViaZoneIds ?? []), to].join(', ') },
      durationDetails: { duration: 'HOUR' },
    },
    localOperatorPlaceData: { from: { zoneNsrCode: from, categories: [] }, to: { zoneNsrCode: to, categories: [] } },
    priceOptions: [{ details: passengers.map((passengerType) => ({ passengerType })) }],
  });
const useZoneTickets = () => ({ shown: useMostRecentZoneTickets(), ...useAddExpressPurchaseZoneTicket() });

test('a new zone ticket replaces the one for the same travellers, also in the other direction', async () => {
  const result = await start(useZoneTickets);
  const buy = (bought: BookingDetails) => act(() => result.current.addExpressPurchaseZoneTicket(bought));
  await buy(zoneTicket('1', '2', ['ADULT', 'CHILD']));
  await buy(zoneTicket('2', '1', ['CHILD', 'ADULT']));
  expect(result.current.shown).toMatchObject([{ from: { description: '2' }, passengers: ['CHILD', 'ADULT'] }]);
  await buy(zoneTicket('1', '2', ['ADULT']));
  await buy(zoneTicket('1', '2', ['ADULT', 'ADULT']));
  expect(result.current.shown).toHaveLength(3);
  await buy(zoneTicket('3', '3', ['ADULT'], { validFrom: moment().subtract(30, 'days').toISOString() }));
  for (const nothing of [order({ durationDetails: { duration: 'MONTH' } }), order({}), {} as BookingDetails])
    await buy(nothing);
  expect(result.current.shown).toHaveLength(3);
  expect(await readStored('express-purchase-zone-tickets')).toHaveLength(4);
});

test('keeps zones added on the way when a ticket is bought again', async () => {
  const { requests } = fakeNetwork(({ method }) =>
    jsonResponse(
      method === 'GET'
        ? { ...zoneTicket('1', '12', ['ADULT']), order: { totalPrice: { value: 1 } } }
        : { id: 'p1', products: [{ id: 'p1' }] },
    ),
  );
  const result = await start(useZoneTickets);
  const buy = (bought: BookingDetails) => act(() => result.current.addExpressPurchaseZoneTicket(bought));
  await buy(zoneTicket('1', '12', ['ADULT'], { selectedViaZoneIds: ['2V'] }));
  await buy(zoneTicket('12', '1', ['ADULT']));
  expect(result.current.shown.map(getZoneNames)).toEqual([['12', '1'], ['1, 2V, 12']]);

  const [plain, viaZone] = result.current.shown as [ExpressPurchaseZoneTicket, ExpressPurchaseZoneTicket];
  const again = await orderZoneTicketAgain(viaZone);
  await orderZoneTicketAgain(plain);
  const searches = requests.filter(({ url }) => url.includes('/search/')).map(({ body }) => body);
  expect(searches).toMatchObject([{ selectedViaZoneIds: ['2V'] }, { fromPlace: { zoneNsrCode: '12' } }]);
  expect(searches[1]).not.toHaveProperty('selectedViaZoneIds');
  await buy(again);
  expect(result.current.shown).toMatchObject([{ selectedViaZoneIds: ['2V'] }, { selectedViaZoneIds: [] }]);
});

test('doesn’t offer an order again if it doesn’t tell its zones on the way', () => {
  const read = (from: string, to: string) => {
    const [product] = zoneTicket(from, to, ['ADULT']).periodTickets;
    return getExpressPurchaseZoneTicketFromBookingDetails(order({ ...product, selectedViaZoneIds: undefined }));
  };
  expect(read('1', '12')).toBeNull();
  expect(read('1', '1')).toMatchObject({ from: { description: '1' } });
});

const useTickets = () => ({
  ...{ zones: useMostRecentZoneTickets(), seasons: useMostRecentSeasonTickets() },
  ...{ ...useAddExpressPurchaseZoneTicket(), ...useAddExpressPurchaseSeasonTicket() },
});

test('shows the next traveller no zone or season tickets of the last one', async () => {
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store }, children);
  const { result } = await renderHook(useTickets, { wrapper });
  const count = async (userId: string | null) => {
    await act(async () => store.set(userIdAtom, userId));
    return [result.current.zones.length, result.current.seasons.length];
  };
  const ended = { validFrom: moment().subtract(9, 'days').toISOString(), description: '7 dager' };
  await count('kari');
  await act(async () => {
    result.current.addExpressPurchaseZoneTicket(zoneTicket('1', '2', ['ADULT']));
    const product = { ...ended, zoneData: { description: 'Sone 1' }, durationDetails: { duration: 'WEEK' } };
    result.current.addExpressPurchaseSeasonTicket(order(product), 'E');
  });
  expect([await count('kari'), await count('sven'), await count(null), await count('kari')]).toEqual([
    [1, 1],
    [0, 0],
    [0, 0],
    [1, 1],
  ]);
});

const seasonTicket = (duration: string, more?: Partial<BookingDetails>) =>
  order(
    {
      ...{ validFrom: '2026-01-31T12:00:00+01:00', description: '30 dager', durationDetails: { duration } },
      zoneData: { description: 'Sone 1' },
    },
    more,
  );

test.each([
  ['MONTH', {}, 'E', { orderId: 'E', validTo: '2026-02-28T11:00:00.000Z', saleSystem: 'ENTUR', title: 'Sone 1' }],
  ['WEEK', {}, 'E', { validTo: '2026-02-07T11:00:00.000Z' }],
  ['MONTH', { origin: 'TURNIT', turnitShoppingBasketId: 'T' }, 'E', { orderId: 'T', saleSystem: 'TURNIT' }],
  ['MONTH', { origin: 'TURNIT' }, 'E', undefined],
  ['MONTH', {}, undefined, undefined],
  ['HOUR', {}, 'E', undefined],
  ['ETERNITY', {}, 'E', undefined],
] as const)(
  'remembers a season ticket with its end, or not at all: %s %j %s',
  async (duration, more, orderId, expected) => {
    jest.useFakeTimers({
      now: new Date('2026-02-01T12:00:00Z'),
      doNotFake: ['setTimeout', 'setImmediate', 'nextTick'],
    });
    const result = await start(useAddExpressPurchaseSeasonTicket);
    await act(() => result.current.addExpressPurchaseSeasonTicket(seasonTicket(duration, more), orderId));
    await settle();
    const [stored] = await readStored('purchased-season-tickets');
    if (expected) expect(stored).toMatchObject(expected);
    else expect(stored).toBeUndefined();
    jest.useRealTimers();
  },
);

test('shows the three season tickets that ended last, for sixty days', () => {
  const ended = (days: number) =>
    ({ orderId: String(days), validTo: moment().subtract(days, 'days').toISOString() }) as PurchasedSeasonTicket;
  const shown = getMostRecentlyExpiredSeasonTickets([60, 59, -1, 3, 20, 2].map(ended));
  expect(shown.map(({ orderId }) => orderId)).toEqual(['2', '3', '20']);
});

test('a new season ticket between two stations replaces one stored by an earlier version', () => {
  const validTo = moment().subtract(1, 'day').toISOString();
  const known = { orderId: '1', validTo, title: 'Oslo S – Moss', description: '30 dager' } as PurchasedSeasonTicket;
  const zoneData = { from: 'Oslo S', to: 'Moss' };
  const order = { periodTickets: [{ ...seasonTicket('MONTH').periodTickets?.[0], zoneData }] } as BookingDetails;
  const next = getPurchasedSeasonTicketFromBookingDetails('2', order) as PurchasedSeasonTicket;
  expect(updateExpressPurchaseSeasonTickets([known], next)).toEqual([next]);
});
