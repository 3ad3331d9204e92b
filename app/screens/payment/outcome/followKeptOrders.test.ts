import { createStore } from 'jotai';
import { AppState } from 'react-native';
import { hasUserInternetAtom } from '../../../core/lifecycle/networkState';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { keyValueStore } from '../../../platform/keyValueStore';
import { fakeNetwork, jsonResponse, networkFailure, type SentRequest } from '../../../testing/fakeNetwork';
import { seasonTicketOrder } from '../../../testing/seasonTicketOrder';
import {
  deleteUnpaidOrder,
  isOrderKept,
  keepOrder,
  keptOrdersAtom,
  markOrderRefused,
  OrderKind,
} from '../../../travel/orders/keptOrders';
import {
  awaitedTicketsAtom,
  lastPurchasedTripPlaceholderState,
} from '../../../travel/trips/after-purchase/awaitedTickets';
import { findEarlierPurchase, followKeptOrders } from './followKeptOrders';
import { setCheckedOnScreen } from './ordersCheckedOnScreen';

const at = (departure: string, arrival: string) => [
  { departure: `2026-12-22T${departure}:00`, arrival: `2026-12-22T${arrival}:00` },
];
const toOrder = (orderId: string, travelTimes = at('11:00', '18:00')) => ({
  orderId,
  kind: OrderKind.JOURNEY,
  travelTimes,
});

const pass = (milliseconds = 0) => jest.advanceTimersByTimeAsync(milliseconds);
const getPlaceholder = () => appStore.get(lastPurchasedTripPlaceholderState);

let stop = () => {};

/** The backend returns these statuses by order ID. A missing one means no network. */
function follow(statuses: Record<string, string>) {
  const network = fakeNetwork(({ url, method }: SentRequest) => {
    const id = url.split('/').find((part) => part in statuses || part.startsWith('N')) ?? '';
    if (method === 'DELETE') {
      const isPaid = statuses[id] === 'PAID';
      if (!isPaid) statuses[id] = 'DELETED';
      return jsonResponse({}, isPaid ? 409 : 200);
    }
    if (url.endsWith('/related-ids')) return jsonResponse({ id, enturId: `entur-${id}`, itineraryIds: [] });
    return statuses[id] ? jsonResponse({ id, status: statuses[id] }) : networkFailure();
  });
  stop = followKeptOrders();
  return { getDeleted: () => network.requests.filter(({ method }) => method === 'DELETE').length, network };
}

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2026-12-22T10:00:00Z') });
  await keyValueStore.removeItem('kept-orders');
  appStore.set(keptOrdersAtom, []);
  appStore.set(userIdAtom, '7');
  appStore.set(awaitedTicketsAtom, []);
});
afterEach(() => {
  stop();
  jest.useRealTimers();
});

test('shows the ticket on the home screen, once, if an order is paid after it was left', async () => {
  const statuses = { N1: 'INITIATED' };
  const { getDeleted } = follow(statuses);
  keepOrder(toOrder('N1'));
  markOrderRefused('N1'); // a link said "cancelled"
  deleteUnpaidOrder('N1');
  await pass(5000);
  expect(getPlaceholder()).toBeNull();
  statuses.N1 = 'PAID';
  await pass(10_000);
  expect(getPlaceholder()).toMatchObject({ dinteroOrderId: 'N1', enturId: 'entur-N1' });
  expect(getDeleted()).toBe(0);
  appStore.set(awaitedTicketsAtom, []);
  await pass(120_000);
  expect(getPlaceholder()).toBeNull();
});

test('a season ticket that is found paid later can be bought again', async () => {
  const { network } = follow({});
  const order = { ...seasonTicketOrder('N1'), status: 'PAID' };
  const relatedIds = { id: 'N1', enturId: 'entur-N1', itineraryIds: [] };
  network.answer = ({ url }) => jsonResponse(url.endsWith('/related-ids') ? relatedIds : order);
  keepOrder({ orderId: 'N1', kind: OrderKind.SEASON_TICKET, travelTimes: [] });
  await pass(5000);
  const stored = JSON.parse((await keyValueStore.getItem('purchased-season-tickets')) ?? '[]');
  expect(stored).toMatchObject([{ orderId: 'entur-N1', title: 'Sone 1', userId: '7' }]);
});

test.each([
  ['was refused', true, 1],
  ['ended unclearly', false, 0],
])('deletes an unpaid order only after a clear refusal: its payment %s', async (_name, no, count) => {
  const statuses = { N1: 'PAYMENT_IN_PROGRESS' };
  const { getDeleted } = follow(statuses);
  keepOrder(toOrder('N1'));
  if (no) markOrderRefused('N1');
  deleteUnpaidOrder('N1');
  await pass(10_000);
  expect(getDeleted()).toBe(0);
  statuses.N1 = 'NEW';
  await pass(30_000);
  expect(getDeleted()).toBe(count);
  expect(isOrderKept('N1')).toBe(!no);
});

test('checks kept orders at once when the network or the traveller returns', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const statuses: Record<string, string> = {};
  follow(statuses);
  keepOrder(toOrder('N1'));
  keepOrder(toOrder('N2'));
  await pass(600_000);
  statuses.N1 = 'PAID';
  appStore.set(hasUserInternetAtom, false);
  appStore.set(hasUserInternetAtom, true);
  await pass();
  expect(getPlaceholder()).toMatchObject({ dinteroOrderId: 'N1' });
  statuses.N2 = 'PAID';
  listen.mock.calls.at(-1)?.[1]('active');
  await pass();
  expect(getPlaceholder()).toMatchObject({ dinteroOrderId: 'N2' });
});

test('checks an order only once its payment has left the screen', async () => {
  const { network } = follow({ N1: 'PAID' });
  setCheckedOnScreen('N1', true);
  keepOrder(toOrder('N1'));
  await pass(60_000);
  expect(network.requests).toEqual([]);
  setCheckedOnScreen('N1', false);
  await pass();
  expect(getPlaceholder()).toMatchObject({ dinteroOrderId: 'N1' });
});

test('checks an order only while its own traveller is signed in', async () => {
  const { network } = follow({ N1: 'PAID' });
  const getAsked = () => network.requests.filter(({ url }) => url.includes('N1')).length;
  setCheckedOnScreen('N1', true);
  keepOrder(toOrder('N1'));
  appStore.set(userIdAtom, '8');
  setCheckedOnScreen('N1', false);
  await pass(60_000);
  expect([getAsked(), await findEarlierPurchase(toOrder('N2'))]).toEqual([0, undefined]);
  appStore.set(userIdAtom, '7');
  expect(await findEarlierPurchase(toOrder('N2'))).toBe('paid');
});

test('doesn’t show a found ticket to the next traveller who signs in', async () => {
  const { network } = follow({ N1: 'PAID' });
  const { answer } = network;
  network.answer = (request) => (request.url.endsWith('/related-ids') ? new Promise(() => {}) : answer(request));
  keepOrder(toOrder('N1'));
  await pass();
  appStore.set(userIdAtom, '8');
  await pass(5000);
  expect(getPlaceholder()).toBeNull();
});

test('restores kept orders after a restart, without outdated or unreadable ones', async () => {
  keepOrder(toOrder('N1'));
  await pass();
  const stored = JSON.parse((await keyValueStore.getItem('kept-orders')) ?? '');
  expect(stored).toMatchObject([{ orderId: 'N1', userId: '7' }]);
  await keyValueStore.setItem(
    'kept-orders',
    JSON.stringify([{ orderId: 'old' }, ...stored, { ...stored[0], orderId: 'N0', keptSince: '2026-12-20' }]),
  );
  const restarted = createStore();
  restarted.sub(keptOrdersAtom, () => {});
  await pass();
  expect(restarted.get(keptOrdersAtom)).toMatchObject([{ orderId: 'N1', isGivenUp: true }]);
});

test.each([
  ['PAID', toOrder('N2'), 'paid'],
  ['INITIATED', toOrder('N2'), 'open'],
  ['EXPIRED', toOrder('N2'), undefined],
  ['PAID', toOrder('N2', at('18:00', '19:00')), undefined],
  ['PAID', { ...toOrder('N2'), kind: OrderKind.SEASON_TICKET }, undefined],
])('with an earlier order that is %s, buying %j warns of: %s', async (status, next, expected) => {
  follow({ N1: status });
  keepOrder(toOrder('N1'));
  deleteUnpaidOrder('N1');
  expect(await findEarlierPurchase(next)).toBe(expected);
});
