import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'jotai';
import moment from 'moment-timezone';
import type { ReactNode } from 'react';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { keyValueStore } from '../../../platform/keyValueStore';
import { boughtTrip } from '../../../testing/boughtTrip';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import type { TicketListItem } from '../ticketListItem';
import { followAwaitedTickets } from './followAwaitedTickets';
import { showPaidOrderAtHome } from './showPaidOrderAtHome';
import { useTripPlaceholder } from './useTripPlaceholder';

const issued = (orderId: string) => boughtTrip({ orderId }) as unknown as TicketListItem;
const getStored = async () => JSON.parse((await keyValueStore.getItem('awaited-tickets')) ?? '');

test('after a restart its traveller’s paid order has its card again, until the ticket is there', async () => {
  const pay = (orderId: string, userId: string, minutes: number) => ({
    orderId,
    userId,
    paidAt: moment().subtract(minutes, 'minutes').toISOString(),
  });
  const stored = [pay('late', '7', 31), pay('A', '7', 29), pay('other', '8', 1), pay('B', '7', 1)];
  await keyValueStore.setItem('awaited-tickets', JSON.stringify(stored));
  fakeNetwork(({ url }) => jsonResponse({ id: url.split('/').at(-2), itineraryIds: [] }));
  const stop = followAwaitedTickets();
  appStore.set(userIdAtom, '7');
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={appStore}>{children}</Provider>;
  const { result, rerender } = await renderHook(
    (items: TicketListItem[]) => useTripPlaceholder(items, { current: null }, 390).activeTicketsAndPlaceholder,
    { initialProps: [], wrapper },
  );
  const expectCard = (dinteroOrderId: string) =>
    waitFor(() => expect(result.current[0]).toMatchObject({ type: 'placeholder', dinteroOrderId }));
  await expectCard('A');
  await rerender([issued('A')]);
  await expectCard('B');
  expect(await getStored()).toEqual([stored[3]]);
  await rerender([issued('A'), issued('B')]);
  await waitFor(async () => expect(await getStored()).toEqual([]));
  await act(() => showPaidOrderAtHome('C'));
  expect(await getStored()).toMatchObject([{ orderId: 'C', userId: '7' }]);
  stop();
});
