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

test('a discount that the app does not know is logged once and costs nobody the others', async () => {
  const types = ['REIS', 'STEPFARE_VARMLAND', 'SKYSS'];
  const network = fakeNetwork(() => jsonResponse(types.map((discountType) => ({ ...status, discountType }))));
  expect((await getRollingDiscountStatus()).map(({ discountType }) => discountType)).toEqual(['REIS', 'SKYSS']);
  await settle();
  expect(network.logs).toMatchObject([{ level: 'ERROR', message: 'Error fetching rolling discount status' }]);
});

test('an answer without a list is a failure', async () => {
  fakeNetwork(() => jsonResponse({ message: 'Welcome' }));
  await expect(getRollingDiscountStatus()).rejects.toBeDefined();
});
