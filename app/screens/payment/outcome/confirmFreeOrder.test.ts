import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { isOrderKept, OrderKind } from '../../../travel/orders/keptOrders';
import { confirmFreeOrder } from './confirmFreeOrder';

afterEach(() => jest.useRealTimers());

test('checks the order if the confirmation gets no answer', async () => {
  jest.useFakeTimers();
  fakeNetwork(({ method }) => (method === 'POST' ? new Promise(() => {}) : jsonResponse({ status: 'COMPLETED' })));
  const onEnd = jest.fn();
  confirmFreeOrder({ orderId: 'F1', kind: OrderKind.SEASON_TICKET, travelTimes: [] }, {}).then(onEnd);
  expect(isOrderKept('F1')).toBe(true);
  await jest.advanceTimersByTimeAsync(31_000);
  expect(onEnd).toHaveBeenCalled();
  expect(isOrderKept('F1')).toBe(false);
});
