/** @jest-environment node */
import { RefundOptionsDecoder } from '../../app/screens/compensation/refunds/refundRecords.ts';
import { createWorld } from '../createWorld.ts';
import { getGiftCards, takeFromCards } from '../orders/giftCards.ts';
import { getPayments } from '../orders/payments.ts';
import { type Answer, HttpError } from '../router.ts';
import { buyTrip } from './buyTrip.ts';
import { refundRoutes } from './refunds.ts';
import type { BoughtTrip } from './trips.ts';

// Decoders use this logger, which needs a phone.
jest.mock('../../app/core/logging/remoteLogger.ts', () => ({}));

const ORDER = '/ticket/v2/users/:userId/orders/:orderId';
const KARI = '100001';

async function buy(productName: string, now = '2026-12-22T09:00:00Z') {
  const world = createWorld(new Date(now));
  const change = ({ validations }: BoughtTrip) => ({
    validations: validations.map((one) => ({ ...one, productName })),
  });
  const buyTo = (to: string) => buyTrip(world, { from: 'OSL', to, date: '2026-12-22T11:30:00+01:00', change });
  const trips = [await buyTo('DRM'), await buyTo('BRG')];
  // biome-ignore lint/suspicious/noExplicitAny: each answer has a form of its own
  const call = (route: string, itineraryId = '', userId = KARI): any => {
    const url = new URL(`http://backend/?itineraryId=${itineraryId}`);
    const params = { userId, orderId: 'ABC-123-DEF' };
    const answer = refundRoutes[route]?.({ world, url, params, userId, request: {} } as never) as Answer | undefined;
    return answer?.json;
  };
  return {
    world,
    trips,
    ids: trips.map(({ itinerary }) => itinerary?.id),
    getOptions: (itineraryId?: string, userId?: string) => {
      const options = RefundOptionsDecoder.decode(call(`GET ${ORDER}/refund-options`, itineraryId, userId));
      if (!options.isOk) throw new Error(options.error);
      return options.value;
    },
    refund: (itineraryId?: string) => call(`POST ${ORDER}/refund`, itineraryId),
    getRefunds: () => getPayments(world).refunds.map(({ itineraryId, value }) => [itineraryId, value]),
  };
}

test('refunds each trip of an order only once, even if asked again', async () => {
  const { trips, ids, getOptions, refund, getRefunds } = await buy('Fullfleks');
  const [first, second] = ids;
  expect(getOptions(first)).toMatchObject({ action: 'SHOW_REFUND_OPTIONS', orderAmount: 42_900, refundAmount: 42_900 });
  expect(refund(first)).toEqual(refund(first));
  expect(getRefunds()).toEqual([[first, 42_900]]);
  expect(trips.map(({ isCancelled }) => isCancelled ?? false)).toEqual([true, false]);
  expect(getOptions(first).action).toBe('HIDE_CANCELLATION');
  expect(getOptions(second).action).toBe('SHOW_REFUND_OPTIONS');
  refund(second);
  refund();
  expect(getRefunds()).toEqual(ids.map((id) => [id, 42_900]));
});

test('refunds to the gift card first, then to the other means of payment', async () => {
  const { world, ids, refund, getRefunds } = await buy('Fullfleks');
  takeFromCards(world, [{ orderId: 'ABC-123-DEF', valueCode: 'GAVE500', value: 50_000 }]);
  const getLeft = () => getGiftCards(world).cards.find(({ valueCode }) => valueCode === 'GAVE500');
  refund(ids[0]);
  expect(getLeft()?.remainingAmountInOere).toBe(42_900);
  refund(ids[1]);
  expect(getLeft()?.remainingAmountInOere).toBe(50_000);
  expect(getRefunds().map(([, value]) => value)).toEqual([0, 2 * 42_900 - 50_000]);
});

test('cancels a free trip, whatever the kind of ticket', async () => {
  const { trips, ids, getOptions, refund } = await buy('Plass på buss');
  Object.assign(trips[0] ?? {}, { totalPrice: { value: 0, currency: 'NOK' } });
  expect(getOptions(ids[0]).action).toBe('SHOW_REFUND_OPTIONS');
  refund(ids[0]);
  expect(trips.map(({ isCancelled = false }) => isCancelled)).toEqual([true, false]);
});

test.each([
  ['Lavpris', '2026-12-22T09:00:00Z', 'CONTACT_CUSTOMER_SERVICE'],
  ['Fleksibel', '2026-12-22T09:00:00Z', 'CONTACT_CUSTOMER_SERVICE'],
  ['Fullfleks', '2026-12-22T20:00:00Z', 'HIDE_CANCELLATION'],
])('refunds nothing for %s at %s', async (productName, now, action) => {
  const { ids, getOptions, refund, getRefunds } = await buy(productName, now);
  expect(getOptions(ids[0]).action).toBe(action);
  expect(() => refund(ids[0])).toThrow(HttpError);
  expect(getRefunds()).toEqual([]);
  expect(() => getOptions(ids[0], '100002')).toThrow(HttpError);
});
