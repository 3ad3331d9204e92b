import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactNode } from 'react';
import { useAlertState } from '../../../../components/dialogs/useAlertState';
import { appStore } from '../../../../core/state/appStore';
import { toOrderAnswer } from '../../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse } from '../../../../testing/fakeNetwork';
import { deleteUnpaidOrder, keepOrder, keptOrdersAtom, toJourneyOrder } from '../../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { orderStateAtom } from './orderState';
import { useOrderFailure } from './useOrderFailure';

const order = toOrderAnswer('N1') as unknown as BookingDetails;

async function openOrder(held: BookingDetails) {
  const store = createStore();
  store.set(orderStateAtom, { type: 'present', order: held });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = await renderHook(() => ({ showFailure: useOrderFailure(), ...useAlertState() }), { wrapper });
  return { store, result };
}

test.each([
  ['EXPIRED', 'expired', false],
  ['PAID', 'present', true],
  ['NEW', 'present', false],
])('a failed change finds the order %s: its state is “%s” (found paid: %s)', async (status, state, isFoundPaid) => {
  fakeNetwork(() => jsonResponse({ orderId: 'N1', status }));
  keepOrder(toJourneyOrder(order));
  const { store, result } = await openOrder(order);
  await act(async () => result.current.showFailure('N1', new Error('409')));
  await act(async () => result.current.alertState?.onClose?.());
  expect(store.get(orderStateAtom).type).toBe(state);
  expect(appStore.get(keptOrdersAtom)).toMatchObject([{ orderId: 'N1', isFoundPaid }]);
  // The app is already leaving the purchase, so another message would only be in the way.
  await act(async () => result.current.setAlertState(null));
  await act(async () => result.current.showFailure('N1', new Error('409')));
  expect(result.current.alertState === null).toBe(isFoundPaid || state === 'expired');
});

test('shows no error after the traveller has left the purchase', async () => {
  fakeNetwork(() => jsonResponse({}));
  const { result } = await openOrder(toOrderAnswer('N2') as unknown as BookingDetails);
  await act(async () => result.current.showFailure('N1', new Error('The earlier purchase failed late')));
  expect(result.current.alertState).toBeNull();
  deleteUnpaidOrder('N2');
  await act(async () => result.current.showFailure('N2', new Error('The traveller has left the order')));
  expect(result.current.alertState).toBeNull();
});
