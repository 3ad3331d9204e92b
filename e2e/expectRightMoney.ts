import { expect } from '@playwright/test';
import { getGiftCards } from '../backend/orders/giftCards.ts';
import { getSales, isPaid } from '../backend/orders/orderStore.ts';
import { getPayments } from '../backend/orders/payments.ts';
import type { Backend } from '../backend/startBackend.ts';
import { getTaxis } from '../backend/taxi/taxis.ts';

/** Payments and taxis are always right, whatever the test did. */
export function expectRightMoney(backend: Backend): void {
  expectRightCharges(backend);
  expectRightTaxis(backend);
}

/**
 * Each paid order was charged exactly once, with its price minus gift cards, and no other order was. Nobody bought the
 * same ride twice, or anything at another traveller's price.
 */
function expectRightCharges({ world }: Backend): void {
  const paid = [...getSales(world).orders.values()].filter((order) => isPaid(order) && order.value > 0);
  const { charges } = getPayments(world);
  const { used } = getGiftCards(world);
  const getTaken = (id: string) =>
    [...charges, ...used].filter(({ orderId }) => orderId === id).reduce((sum, { value }) => sum + value, 0);
  const payers = new Set([...charges, ...used].map(({ orderId }) => orderId));
  expect([...payers].map((id) => [id, getTaken(id)]).sort()).toEqual(paid.map(({ id, value }) => [id, value]).sort());
  expect(new Set(charges.map(({ orderId }) => orderId)).size).toBe(charges.length);
  const others = paid.filter(({ userId, journeys, period }) =>
    [...journeys.flat().map(({ ticket }) => ticket.request.userId), ...(period ? [period.pricedFor] : [])].some(
      (pricedFor) => pricedFor !== userId,
    ),
  );
  expect(others.map(({ id }) => id)).toEqual([]);
  const rides = paid.flatMap(({ userId, journeys }) =>
    journeys.flat().map(({ ticket }) => `${userId} ${ticket.ride.id}`),
  );
  expect(rides).toEqual([...new Set(rides)]);
}

/** Exactly one taxi for each approved payment. */
function expectRightTaxis({ world }: Backend): void {
  const { payments, rides } = getTaxis(world);
  const paid = [...payments.values()].filter(({ status }) => status === 'SUCCESS');
  expect(rides.map(({ offer }) => offer.id).sort()).toEqual(paid.map(({ offer }) => offer.id).sort());
}
