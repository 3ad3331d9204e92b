/*
 * Checks how the answer with the discounts is decoded: unreadable entries are logged and left out,
 * whereas an answer that isn't a list rejects.
 */
import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import { settle } from '../../testing/settle';
import { getRollingDiscountStatus } from './rollingDiscountStatus';

const status = {
  numberOfTrips: 6,
  moneySpent: 252,
  discountPercentage: 20,
  isPaused: false,
  minDiscountPercentage: 5,
  maxDiscountPercentage: 40,
  tripsRequiredForMaxDiscount: 10,
  tripsRequiredBeforeDiscount: 2,
};

test('logs an unknown discount once and keeps the others', async () => {
  // The middle type is missing from `DiscountType`, so the strict decoder refuses the whole list
  // and the lenient one then recovers the other two.
  const types = ['REIS', 'STEPFARE_VARMLAND', 'SKYSS'];
  const network = fakeNetwork(() => jsonResponse(types.map((discountType) => ({ ...status, discountType }))));
  expect((await getRollingDiscountStatus()).map(({ discountType }) => discountType)).toEqual(['REIS', 'SKYSS']);
  await settle();
  // Matching against an array also compares its length, so a second log entry would fail the test.
  expect(network.logs).toMatchObject([{ level: 'ERROR', message: 'Error fetching rolling discount status' }]);
});

test('rejects an answer without a list', async () => {
  fakeNetwork(() => jsonResponse({ message: 'Welcome' }));
  await expect(getRollingDiscountStatus()).rejects.toBeDefined();
});
