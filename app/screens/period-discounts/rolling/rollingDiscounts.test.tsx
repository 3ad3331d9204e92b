import { act, screen } from '@testing-library/react-native';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { settle } from '../../../testing/settle';
import type { DiscountInfo } from '../../../travel/offers/Discount';
import { RollingDiscountInfo } from './RollingDiscountInfo';
import { ReisOverviewScreen } from './RollingDiscountOverviewScreen';

const reisStatus = {
  ...{ discountType: 'REIS', numberOfTrips: 6, moneySpent: 252, discountPercentage: 20, isPaused: false },
  ...{ minDiscountPercentage: 5, maxDiscountPercentage: 40 },
  ...{ tripsRequiredForMaxDiscount: 10, tripsRequiredBeforeDiscount: 2 },
};

test('updates a discount that was left open overnight', async () => {
  const network = fakeNetwork(() => jsonResponse([reisStatus]));
  await renderInStack({ ReisOverviewScreen }, { reisStatus }, (store) => store.set(userIdAtom, '1'));
  await act(settle);
  expect(screen.getByText('-20 %')).toBeOnTheScreen();
  network.answer = () => jsonResponse([{ ...reisStatus, discountPercentage: 5 }]);
  const tomorrow = Date.now() + 26 * 3_600_000;
  jest.spyOn(Date, 'now').mockReturnValue(tomorrow);
  await act(async () => retryFailedReads());
  await act(settle);
  expect(screen.getByText('-5 %')).toBeOnTheScreen();
  jest.restoreAllMocks();
});

const toInfo = (discountPercentage: number): DiscountInfo => ({
  ...{ discountType: 'REIS', discountPercentage, discountCode: null },
});
const FamilyPurchase = () => <RollingDiscountInfo discountInfos={[20, 20, 5].map(toInfo)} />;

test('shows each discount only once for a family’s tickets', async () => {
  fakeNetwork(() => jsonResponse([reisStatus]));
  await renderInStack({ FamilyPurchase }, undefined, (store) => store.set(userIdAtom, '1'));
  await act(settle);
  expect(screen.getAllByText(/^-\d+ %$/).map(({ children }) => children[0])).toEqual(['-20 %', '-5 %']);
});
