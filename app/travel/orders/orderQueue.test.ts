import { appStore } from '../../core/state/appStore';
import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import { keepOrder, keptOrdersAtom, markOrderRefused, OrderKind } from './keptOrders';
import { changeOrder, queueOrderRequest } from './orderQueue';

const keep = (orderId: string) => keepOrder({ orderId, kind: OrderKind.JOURNEY, travelTimes: [] });

test.each([
  ['NEW', 'sent'],
  ['PAYMENT_IN_PROGRESS', 'Betalingen er ikke avklart ennå'],
  ['INITIATED', 'Betalingen er ikke avklart ennå'],
  [undefined, 'Betalingen er ikke avklart ennå'],
  ['EXPIRED', 'Bestillingen er utløpt'],
  ['PAID', undefined],
])('with a payment begun and the order %s, a change results in: %s', async (status, expected) => {
  fakeNetwork(() => (status ? jsonResponse({ status }) : jsonResponse({}, 500)));
  const id = `order-${status}`;
  keep(id);
  const change = changeOrder(id, async () => 'sent').catch(({ title }) => title);
  const reading = queueOrderRequest(id, async () => 'read');
  expect(await change).toBe(expected);
  expect(await reading).toBe('read');
  const kept = appStore.get(keptOrdersAtom).find(({ orderId }) => orderId === id);
  expect(kept?.isFoundPaid).toBe(status === 'PAID');
});

test('doesn’t mention a payment if the result of a free order is unclear', async () => {
  fakeNetwork(() => jsonResponse({}, 500));
  keepOrder({ orderId: 'free', kind: OrderKind.JOURNEY, travelTimes: [] }, true);
  const change = changeOrder('free', async () => 'sent').catch(({ title }) => title);
  expect(await change).toBe('Vi vet ikke om bestillingen gikk gjennom');
});

test('changes an order without checking its status if no payment is open', async () => {
  const { requests } = fakeNetwork();
  keep('refused');
  markOrderRefused('refused');
  for (const id of ['fresh', 'refused']) expect(await changeOrder(id, async () => 'sent')).toBe('sent');
  expect(requests).toEqual([]);
});

test('a call without an answer delays only its own order, and only for half a minute', async () => {
  jest.useFakeTimers();
  void queueOrderRequest('lost', () => new Promise(() => {}));
  const next = jest.fn(async () => {});
  const other = jest.fn(async () => {});
  void queueOrderRequest('lost', next);
  void queueOrderRequest('other', other);
  await jest.advanceTimersByTimeAsync(29_000);
  expect([next.mock.calls.length, other.mock.calls.length]).toEqual([0, 1]);
  await jest.advanceTimersByTimeAsync(2000);
  expect(next).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
