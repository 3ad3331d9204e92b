import type { AvailableSeasonTicket } from '../../travel/period-products/seasonTicketProducts';
import { getInitialProduct } from './periodPurchaseRules';

test.each([
  [[365, 30, 7], 7, 7],
  [[365, 30, 7], undefined, 30],
  [[365, 30, 7], 14, 30],
  [[365, 7], undefined, 365],
  [[], 30, undefined],
])('of tickets for %j days, after one for %s, preselects the one for %s', (offered, previous, expected) => {
  const toDuration = (validFor: number) => ({ validFor, validForTimeUnit: 'DAYS' });
  const products = offered.map((days) => ({ duration: toDuration(days) }) as AvailableSeasonTicket);
  const product = getInitialProduct(products, previous === undefined ? undefined : toDuration(previous));
  expect(product?.duration.validFor).toBe(expected);
});
