import { Currency } from '../../core/formatting/Currency';
import { toOrderAnswer } from '../../testing/bookingOrders';
import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import {
  activateLadderfareForOrder,
  changeAccommodationV2,
  confirmZeroPayment,
  createBooking,
  getBookingDetails,
  getOrderStatus,
  getRelatedIdsForBooking,
} from './orderApi';

test('creates an order with its tickets in travel order and in the given currency', async () => {
  const network = fakeNetwork(() => jsonResponse({ id: 'N1' }));
  expect(await createBooking(['out', 'back'], Currency.SEK)).toEqual({ id: 'N1' });
  await createBooking(['out']);
  expect(network.requests.map(({ body }) => body)).toEqual([{ offerIds: ['out', 'back'] }, { offerIds: ['out'] }]);
  expect(network.requests.map(({ headers }) => headers['X-currency'])).toEqual(['sek', undefined]);
});

test('sends an empty list if no options are chosen for a place', async () => {
  const network = fakeNetwork(() => jsonResponse(toOrderAnswer('N1')));
  await changeAccommodationV2('N1', 's1', 'l1', 'SLEEP');
  const body = { segmentId: 's1', legId: 'l1', accommodationType: 'SLEEP', selectedOptions: [] };
  expect(network.requests).toMatchObject([{ url: expect.stringMatching(/\/v2\/orders\/N1\/change-accommodation$/) }]);
  expect(network.requests[0]?.body).toEqual(body);
});

test('confirms a free order with its buyer at the older address', async () => {
  const network = fakeNetwork();
  await confirmZeroPayment('N1', { email: 'kari@example.com' });
  expect(network.requests[0]).toMatchObject({
    url: expect.stringMatching(/\/booking\/api\/orders\/N1\/confirm-zero-payment$/),
    body: { pickupType: 'MOBILE', orderUserInfo: { email: 'kari@example.com' } },
  });
});

test('rejects with the answer if it is unreadable, and logs it without personal data', async () => {
  const answer = { ...toOrderAnswer('N1'), status: 'LOST', contact: 'kari@example.com' };
  const network = fakeNetwork(() => jsonResponse(answer));
  await expect(getBookingDetails('N1')).rejects.toEqual(answer);
  await network.settle();
  expect(network.logs).toMatchObject([{ level: 'ERROR', source: 'Enkeltbillett' }]);
  expect(JSON.stringify(network.logs)).not.toContain('kari@example.com');
});

test('sends nothing without an order ID, and doesn’t throw if an activation is refused', async () => {
  const network = fakeNetwork(() => jsonResponse({}, 500));
  await expect(getOrderStatus('')).rejects.toThrow('No order id');
  await expect(getRelatedIdsForBooking(undefined)).rejects.toThrow('No order id');
  expect(network.requests).toEqual([]);
  expect(await activateLadderfareForOrder('N1', true)).toBe(false);
});
