import { act, renderHook } from '@testing-library/react-native';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { boughtTrip } from '../../../testing/boughtTrip';
import { OrderKind } from '../../../travel/orders/keptOrders';
import { awaitTicket } from '../../../travel/trips/after-purchase/awaitedTickets';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';
import { useTripPlaceholder } from './useTripPlaceholder';

const issued = (orderId: string) => boughtTrip({ orderId }) as unknown as TicketListItem;

test('shows a placeholder for each paid ticket until the ticket arrives, then scrolls there', async () => {
  jest.useFakeTimers();
  appStore.set(userIdAtom, '7');
  const scrollTo = jest.fn();
  const list = { current: { scrollTo } };
  const { result, rerender } = await renderHook(
    (items: TicketListItem[]) => useTripPlaceholder(items, list, 390).activeTicketsAndPlaceholder,
    { initialProps: [issued('old')] },
  );
  await act(async () => {
    awaitTicket({ orderId: 'A', kind: OrderKind.SEASON_TICKET, travelTimes: [] });
    jest.advanceTimersByTime(1);
    awaitTicket({ orderId: 'B', kind: OrderKind.SEASON_TICKET, travelTimes: [] });
    awaitTicket({ orderId: 'flex', kind: OrderKind.FLEX_TICKET, travelTimes: [] });
  });
  expect(result.current).toMatchObject([{ dinteroOrderId: 'B' }, { dinteroOrderId: 'A' }, { orderId: 'old' }]);
  await act(async () => jest.advanceTimersByTime(500));
  expect(scrollTo.mock.calls).toEqual([[{ x: 0 }]]);
  await rerender([issued('old'), issued('A')]);
  expect(result.current).toMatchObject([{ dinteroOrderId: 'B' }, { orderId: 'old' }, { orderId: 'A' }]);
  await act(async () => jest.advanceTimersByTime(500));
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 2 * 390 });
  jest.useRealTimers();
});
