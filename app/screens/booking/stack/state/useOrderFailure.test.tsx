import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactNode } from 'react';
import { useAlertState } from '../../../../components/dialogs/useAlertState';
import { appStore } from '../../../../core/state/appStore';
import { toOrderAnswer } from '../../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse } from '../../../../testing/fakeNetwork';
import { keepOrder, keptOrdersAtom, toJourneyOrder } from '../../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { orderStateAtom } from './orderState';
import { useOrderFailure } from './useOrderFailure';

const order = toOrderAnswer('N1') as unknown as BookingDetails;

test.each([
  ['EXPIRED', 'expired', false],
  ['PAID', 'present', true],
  ['NEW', 'present', false],
])('a change fails on an order that is %s', async (status, state, isFoundPaid) => {
  fakeNetwork(() => jsonResponse({ orderId: 'N1', status }));
  const store = createStore();
  store.set(orderStateAtom, { type: 'present', order });
  keepOrder(toJourneyOrder(order));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = await renderHook(() => ({ showFailure: useOrderFailure(), ...useAlertState() }), { wrapper });
  await act(async () => result.current.showFailure(new Error('409')));
  await act(async () => result.current.alertState?.onClose?.());
  expect(store.get(orderStateAtom).type).toBe(state);
  expect(appStore.get(keptOrdersAtom)).toMatchObject([{ orderId: 'N1', isFoundPaid }]);
  // The way home has begun: another failure would only cover it.
  await act(async () => result.current.setAlertState(null));
  await act(async () => result.current.showFailure(new Error('409')));
  expect(result.current.alertState === null).toBe(isFoundPaid || state === 'expired');
});
