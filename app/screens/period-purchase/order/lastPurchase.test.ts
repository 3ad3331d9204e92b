import { appStore } from '../../../core/state/appStore';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { keepOrder, keptOrdersAtom, OrderKind, settleOrder } from '../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { rememberPurchase } from './lastPurchase';

const begin = (orderId: string) =>
  rememberPurchase({
    ...{ kind: OrderKind.SEASON_TICKET, stops: 'Sone 1', price: 1 },
    createOrder: () => Promise.reject(new Error('unused')),
    order: { id: orderId } as BookingDetails,
  });

test('an order is given up for another one, but not when it is itself paid again', () => {
  fakeNetwork();
  const isGivenUp = () => appStore.get(keptOrdersAtom)[0]?.isGivenUp;
  begin('A');
  keepOrder({ orderId: 'A', kind: OrderKind.SEASON_TICKET, travelTimes: [] });
  begin('A');
  expect(isGivenUp()).toBe(false);
  begin('B');
  expect(isGivenUp()).toBe(true);
  settleOrder('A');
});
