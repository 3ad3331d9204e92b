import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { isOrderKept, OrderKind } from '../../../travel/orders/keptOrders';
import { confirmFreeOrder } from './confirmFreeOrder';

afterEach(() => jest.useRealTimers());

test('a confirmation that gets no answer in a tunnel is looked up in the order', async () => {
  jest.useFakeTimers();
  fakeNetwork(({ method }) => (method === 'POST' ? new Promise(() => {}) : jsonResponse({ status: 'COMPLETED' })));
  const onEnd = jest.fn();
  confirmFreeOrder({ orderId: 'F1', kind: OrderKind.SEASON_TICKET, travelTimes: [] }, {}).then(onEnd);
  expect(isOrderKept('F1')).toBe(true);
  await jest.advanceTimersByTimeAsync(31_000);
  expect(onEnd).toHaveBeenCalled();
  expect(isOrderKept('F1')).toBe(false);
});
