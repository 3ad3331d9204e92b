import moment from 'moment-timezone';
import { AppState } from 'react-native';
import { hasUserInternetAtom } from '../../../core/lifecycle/networkState';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { host } from '../../../platform/host';
import { keyValueStore } from '../../../platform/keyValueStore';
import { boughtTrip } from '../../../testing/boughtTrip';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { toFlexTicket } from '../../../testing/flexTickets';
import { comingFlexTicketPaidAtAtom } from '../../flex-tickets/flexTicketPlaceholder';
import { OrderKind } from '../../orders/keptOrders';
import { followActiveTrips } from '../trips-state/activeTrips';
import {
  awaitClaimedTicket,
  awaitedTicketsAtom,
  awaitTicket,
  isLikeAwaitedJourney,
  ownAwaitedTicketsAtom,
} from './awaitedTickets';
import { followAwaitedTickets } from './followAwaitedTickets';

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
const getAwaited = () => appStore.get(ownAwaitedTicketsAtom).map(({ orderId }) => orderId);

const toOrder = (orderId: string, kind: keyof typeof OrderKind = 'SEASON_TICKET') => ({
  orderId,
  kind: OrderKind[kind],
  travelTimes: [],
});

let stops: (() => void)[] = [];

/** Mocks the backend: the test decides when tickets are issued and what ids they have. */
function follow() {
  const issued: string[] = [];
  const network = fakeNetwork(({ url }) => {
    if (url.endsWith('/trips'))
      return jsonResponse({ tickets: [], trips: issued.map((id) => boughtTrip({ orderId: `entur-${id}` })) });
    if (url.endsWith('/flex-ticket-orders'))
      return jsonResponse(issued.map((id) => toFlexTicket({ id, saleSystemOrderId: `rail-${id}` })));
    const id = url.split('/').at(-2);
    if (!url.endsWith('/related-ids')) return jsonResponse([]);
    return jsonResponse({ id, enturId: `entur-${id}`, silverRailId: `rail-${id}`, itineraryIds: [] });
  });
  stops = [followActiveTrips(), followAwaitedTickets()];
  const count = (end: string) => network.requests.filter(({ url }) => url.endsWith(end)).length;
  return { issued, count };
}

beforeEach(() => {
  jest.useFakeTimers({
    doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'],
    now: new Date('2026-12-22T10:00:00Z'),
  });
  appStore.set(awaitedTicketsAtom, []);
  appStore.set(userIdAtom, '7');
});
afterEach(() => {
  appStore.set(userIdAtom, null);
  for (const stop of stops) stop();
  jest.useRealTimers();
});

test('asks for two tickets paid at once until both are there', async () => {
  const { issued, count } = follow();
  const reloadWidgets = jest.spyOn(host.BrenkNativeBridge, 'reloadWidgets');
  awaitTicket(toOrder('A'));
  awaitTicket(toOrder('B'));
  awaitTicket(toOrder('seats', 'SEATS'));
  await pass(10);
  expect(getAwaited()).toEqual(['B', 'A']);
  expect(count('/trips')).toBe(11);
  expect(reloadWidgets).not.toHaveBeenCalled();
  issued.push('A');
  await pass(5);
  expect(getAwaited()).toEqual(['B']);
  expect(reloadWidgets).toHaveBeenCalledTimes(1);
  await pass(600);
  expect(count('/trips')).toBeLessThan(50);
  issued.push('B');
  await pass(60);
  expect(getAwaited()).toEqual([]);
  const loads = count('/trips');
  await pass(600);
  expect(count('/trips')).toBe(loads);
  expect(count('/flex-ticket-orders')).toBe(0);
});

test('keeps asking for the return ticket after the outbound one has come', async () => {
  const { issued, count } = follow();
  const day = (date: string) => ({ departure: `${date}T11:00:00`, arrival: `${date}T18:00:00` });
  awaitTicket({ ...toOrder('A', 'JOURNEY'), travelTimes: [day('2026-12-22'), day('2026-12-23')] });
  issued.push('A');
  await pass(20);
  expect(getAwaited()).toEqual(['A']);
  issued.push('A');
  await pass(30);
  expect(getAwaited()).toEqual([]);
  const loads = count('/trips');
  await pass(600);
  expect(count('/trips')).toBe(loads);
});

test('looks for a paid flex ticket in its own list and notes that it is coming', async () => {
  const { issued, count } = follow();
  awaitTicket(toOrder('A', 'FLEX_TICKET'));
  await pass(60);
  expect(getAwaited()).toEqual(['A']);
  expect(appStore.get(comingFlexTicketPaidAtAtom)).toBe('2026-12-22T10:00:00.000Z');
  expect(count('/trips')).toBe(1);
  issued.push('A');
  await pass(60);
  expect(getAwaited()).toEqual([]);
  expect(appStore.get(comingFlexTicketPaidAtAtom)).toBeUndefined();
});

test('loads the lists at once when the network or the traveller returns', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { issued } = follow();
  awaitTicket(toOrder('A'));
  awaitClaimedTicket('entur-B');
  await pass(600);
  issued.push('A');
  appStore.set(hasUserInternetAtom, false);
  appStore.set(hasUserInternetAtom, true);
  await pass(0.1);
  expect(getAwaited()).toEqual(['entur-B']);
  await pass(300);
  issued.push('B');
  listen.mock.calls.at(-1)?.[1]('active');
  await pass(0.1);
  expect(getAwaited()).toEqual([]);
});

test('remembers tickets paid in the last half hour after a restart, for their traveller only', async () => {
  awaitTicket(toOrder('A'));
  await pass(0);
  const [stored] = JSON.parse((await keyValueStore.getItem('awaited-tickets')) ?? '');
  expect(stored).toMatchObject({ orderId: 'A', userId: '7' });
  const pay = (orderId: string, userId: string, minutes: number) => ({
    ...stored,
    orderId,
    userId,
    timestamp: moment().subtract(minutes, 'minutes').toISOString(),
  });
  appStore.set(awaitedTicketsAtom, [pay('new', '7', 29), pay('other', '8', 1), pay('late', '7', 31)]);
  follow();
  expect(getAwaited()).toEqual(['new']);
  await pass(120);
  expect(getAwaited()).toEqual([]);
  appStore.set(userIdAtom, '8');
  expect(getAwaited()).toEqual(['other']);
});

const at = (departure: string, arrival: string) => [
  { departure: `2026-12-22T${departure}:00`, arrival: `2026-12-22T${arrival}:00` },
];

test.each([
  ['the same train', { travelTimes: at('11:00', '18:00') }, true],
  ['a later one', { travelTimes: at('18:00', '19:00') }, false],
  ['a season ticket', { kind: OrderKind.SEASON_TICKET }, false],
])('whether buying %s right after paying for a train asks first (%s)', (_name, change, isAsked) => {
  awaitTicket({ ...toOrder('A', 'JOURNEY'), travelTimes: at('11:00', '18:00') });
  awaitTicket(toOrder('S'));
  expect(isLikeAwaitedJourney({ ...toOrder('B', 'JOURNEY'), ...change })).toBe(isAsked);
});
