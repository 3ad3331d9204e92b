import moment from 'moment-timezone';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { keepOrder, keptOrdersAtom, markOrderDone, OrderKind } from '../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { findUnclearPurchase, rememberPurchase } from './lastPurchase';

const purchase = {
  ...{ kind: OrderKind.SEASON_TICKET, ticket: 'Sone 1', price: 1 },
  createOrder: () => Promise.reject(new Error('unused')),
};
const begin = (orderId: string) => rememberPurchase({ ...purchase, order: { id: orderId } as BookingDetails });

test('gives up an order when another one begins, but not when the same one is paid again', () => {
  fakeNetwork();
  const isGivenUp = () => appStore.get(keptOrdersAtom)[0]?.isGivenUp;
  begin('A');
  keepOrder({ orderId: 'A', kind: OrderKind.SEASON_TICKET, travelTimes: [] });
  begin('A');
  expect(isGivenUp()).toBe(false);
  begin('B');
  expect(isGivenUp()).toBe(true);
  markOrderDone('A');
});

test.each([
  ['the same traveller', 'kari', {}, 'C'],
  ['nobody yet: the sign-in comes next', null, {}, 'C'],
  ['the next traveller on this phone, who is another buyer', 'sven', {}, undefined],
  ['one who has added a child, which is another ticket', 'kari', { price: 2 }, undefined],
  ['one who buys for two children instead, at the same price', 'kari', { ticket: '2 barn i sone 1' }, undefined],
  ['one who buys for somebody else, which is another ticket', 'kari', { isForOthers: true }, undefined],
  ['one whose ticket has just begun', 'kari', { start: moment() }, 'C'],
  ['one who buys for tomorrow, which is another ticket', 'kari', { start: moment().add(1, 'day') }, undefined],
])('finds an unclear payment only for the same buyer and ticket: %s', async (_name, userId, changes, found) => {
  fakeNetwork(() => jsonResponse({ status: 'PAID' }));
  appStore.set(userIdAtom, 'kari');
  begin('C');
  keepOrder({ orderId: 'C', kind: OrderKind.SEASON_TICKET, travelTimes: [] });
  appStore.set(userIdAtom, userId);
  expect((await findUnclearPurchase({ ...purchase, ...changes }))?.order.id).toBe(found);
});
