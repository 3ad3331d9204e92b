import { hasUserInternetAtom } from '../../../core/lifecycle/networkState';
import { appStore } from '../../../core/state/appStore';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { isOrderKept, OrderKind } from '../../../travel/orders/keptOrders';
import { confirmFreeOrder } from './confirmFreeOrder';

afterEach(() => {
  jest.useRealTimers();
  appStore.set(hasUserInternetAtom, true);
});

test('checks the order if the confirmation gets no answer', async () => {
  jest.useFakeTimers();
  fakeNetwork(({ method }) => (method === 'POST' ? new Promise(() => {}) : jsonResponse({ status: 'COMPLETED' })));
  const onEnd = jest.fn();
  confirmFreeOrder({ orderId: 'F1', kind: OrderKind.SEASON_TICKET, travelTimes: [] }, {}).then(onEnd);
  expect(isOrderKept('F1')).toBe(true);
  await jest.advanceTimersByTimeAsync(31_000);
  expect(onEnd).toHaveBeenCalled();
  expect(isOrderKept('F1')).toBe(false);
});

test('says that an order wasn’t sent only if no earlier confirmation may have gone through', async () => {
  fakeNetwork(networkFailure);
  const confirm = () => confirmFreeOrder({ orderId: 'F2', kind: OrderKind.JOURNEY, travelTimes: [] }, {});
  const unsent = { json: { message: expect.stringMatching(/^Bestillingen ble ikke sendt/) } };
  const unclear = { json: { message: expect.stringMatching(/^Vi vet ikke om bestillingen gikk gjennom/) } };
  appStore.set(hasUserInternetAtom, false);
  await expect(confirm()).rejects.toMatchObject(unsent);
  expect(isOrderKept('F2')).toBe(false);
  appStore.set(hasUserInternetAtom, true);
  await expect(confirm()).rejects.toMatchObject(unclear);
  appStore.set(hasUserInternetAtom, false);
  await expect(confirm()).rejects.toMatchObject(unclear);
  expect(isOrderKept('F2')).toBe(true);
});
