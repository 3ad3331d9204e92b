import { act, renderHook } from '@testing-library/react-native';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { keepOrder, markOrderDone } from '../../../travel/orders/keptOrders';
import { useSimilarTripWarning } from './useSimilarTripWarning';

const order = { kind: 'JOURNEY' as const, travelTimes: [] };

test.each([
  ['is asked about an earlier purchase', false],
  ['isn’t, once the payment is closed', true],
])('after a press on “pay”, the traveller %s', async (_name, isClosed) => {
  const asked = Promise.withResolvers<Response>();
  fakeNetwork(() => asked.promise);
  appStore.set(userIdAtom, 'kari');
  keepOrder({ ...order, orderId: 'earlier' });
  const { result, rerender } = await renderHook(
    (isVisible: boolean) => useSimilarTripWarning({ ...order, orderId: 'next' }, isVisible),
    { initialProps: true },
  );
  const check = result.current.check();
  if (isClosed) await rerender(false);
  asked.resolve(jsonResponse({ status: 'PAID' }));
  await act(async () => expect(await check).toBe(false));
  expect(result.current.isOpen).toBe(!isClosed);
  markOrderDone('earlier');
});
