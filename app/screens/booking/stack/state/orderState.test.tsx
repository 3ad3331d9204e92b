import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactNode } from 'react';
import { toOrderAnswer } from '../../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse, type SentRequest } from '../../../../testing/fakeNetwork';
import { settle } from '../../../../testing/settle';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import { deleteUnpaidOrder, keepOrder, OrderKind } from '../../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { useOrderState, useUpdateOrder } from './orderState';

const ticket = (id: string, value: number, soldOut = false) => ({
  id,
  soldOut,
  totalPrice: { value, currency: 'NOK' },
});
const offers = [
  {
    segmentOffers: [
      {
        id: 's1',
        groups: [],
        priceConfigurations: [ticket('a1', 19900, true), ticket('a2', 24900), ticket('a3', 24900)],
      },
      {
        id: 's2',
        groups: [
          { name: 'Lavpris', soldOut: true, priceConfigurationIds: ['b1'] },
          { name: 'Fleksibel', soldOut: false, priceConfigurationIds: ['b2'] },
        ],
        priceConfigurations: [ticket('b1', 9900), ticket('b2', 14900)],
      },
    ],
  },
] as unknown as ItineraryOffer[];

/** Makes the orders N1, N2 and so on. */
function startSales(sold = 0) {
  let count = sold;
  const network = fakeNetwork(({ url, method }) => {
    if (method === 'DELETE') return jsonResponse({});
    if (method === 'GET') return jsonResponse(toOrderAnswer(url.split('/').at(-1) ?? ''));
    count += 1;
    return jsonResponse({ id: `N${count}` });
  });
  const getCalls = () => network.requests.map(({ method, url }) => `${method} ${url.split('/').at(-1)}`);
  return { network, getCalls };
}

async function renderOrder() {
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = await renderHook(() => ({ ...useOrderState(), ...useUpdateOrder() }), { wrapper });
  return () => result.current;
}

test('orders the cheapest available ticket of each segment, of the preselected type if any', async () => {
  const { network, getCalls } = startSales();
  const order = await renderOrder();
  await act(async () => expect(await order().initiateOrder(offers)).toBe(true));
  expect(network.requests[0]).toMatchObject({ body: { offerIds: ['a2', 'b2'] }, headers: { 'X-currency': 'nok' } });
  expect(order().orderIfStateSuccess?.id).toBe('N1');
  expect(getCalls()).toEqual(['POST orders', 'GET N1']);
});

test('a new order deletes an unpaid earlier one, but never one that may be paid', async () => {
  const { getCalls } = startSales();
  const order = await renderOrder();
  for (let time = 0; time < 2; time += 1) await act(async () => void (await order().initiateOrder(offers)));
  expect(getCalls().filter((call) => call.startsWith('DELETE'))).toEqual(['DELETE N1']);
  keepOrder({ orderId: 'N2', kind: OrderKind.JOURNEY, travelTimes: [] });
  await act(async () => void (await order().initiateOrder(offers)));
  expect(getCalls().filter((call) => call.startsWith('DELETE'))).toEqual(['DELETE N1']);
  expect(order().orderIfStateSuccess?.id).toBe('N3');
});

test('deletes an order that is created after the traveller has left', async () => {
  const { network, getCalls } = startSales();
  const answer = network.answer;
  let arrive = () => {};
  network.answer = (request: SentRequest) =>
    request.method === 'POST'
      ? new Promise((resolve) => {
          arrive = () => resolve(answer(request));
        })
      : answer(request);
  const order = await renderOrder();
  let isMade: Promise<boolean> | undefined;
  await act(async () => {
    isMade = order().initiateOrder(offers);
    await network.settle();
  });
  expect(order().isOrderLoading).toBe(true);
  await act(async () => order().abandonNewOrder());
  expect(order().isOrderLoading).toBe(false);
  await act(async () => {
    arrive();
    expect(await isMade).toBe(false);
  });
  expect(getCalls()).toEqual(['POST orders', 'DELETE N1']);
  expect(order().orderIfLoadingOrSuccess).toBeUndefined();
});

test('a failed order reports its error and can be tried again', async () => {
  const { network } = startSales();
  const answer = network.answer;
  network.answer = () => jsonResponse({ message: 'Avgangen er utsolgt' }, 409);
  const order = await renderOrder();
  await act(async () =>
    expect(order().initiateOrder(offers)).rejects.toMatchObject({ json: { message: 'Avgangen er utsolgt' } }),
  );
  expect(order()).toMatchObject({ isOrderLoading: false, isOrderSuccess: false });
  network.answer = answer;
  await act(async () => expect(await order().initiateOrder(offers)).toBe(true));
});

test('sends changes one after another, and a failed one leaves the order as before', async () => {
  startSales(10);
  const order = await renderOrder();
  await act(async () => void (await order().initiateOrder(offers)));
  const held = order().orderIfStateSuccess as BookingDetails;
  const log: string[] = [];
  const change = (name: string, value?: number) => () =>
    new Promise<BookingDetails>((resolve, reject) => {
      log.push(`${name} sent`);
      setTimeout(() => {
        log.push(`${name} answered`);
        if (value === undefined) reject(new Error(name));
        else resolve(toOrderAnswer('N11', { total: value }) as unknown as BookingDetails);
      }, 5);
    });
  await act(async () => {
    const changes = [change('one', 200), change('two'), change('three', 300)];
    const results = changes.map((one) => order().updateOrder(held, one));
    expect((await Promise.allSettled(results)).map(({ status }) => status)).toEqual([
      'fulfilled',
      'rejected',
      'fulfilled',
    ]);
  });
  expect(log).toEqual(['one', 'two', 'three'].flatMap((name) => [`${name} sent`, `${name} answered`]));
  expect(order().orderIfStateSuccess?.order.totalPrice.value).toBe(300);
});

test('doesn’t send a waiting change if the order was deleted', async () => {
  startSales(20);
  const order = await renderOrder();
  await act(async () => void (await order().initiateOrder(offers)));
  const held = order().orderIfStateSuccess as BookingDetails;
  let answer = () => {};
  const first = () =>
    new Promise<BookingDetails>((resolve) => {
      answer = () => resolve(held);
    });
  const second = jest.fn(async () => held);
  await act(async () => {
    const changes = [order().changeOrder(held, first), order().changeOrder(held, second)];
    await settle();
    deleteUnpaidOrder(held.id);
    answer();
    await Promise.allSettled(changes);
  });
  expect(second).not.toHaveBeenCalled();
});

test('a late step of an earlier purchase doesn’t keep the next order loading', async () => {
  startSales(30);
  const order = await renderOrder();
  await act(async () => void (await order().initiateOrder(offers)));
  const earlier = order().orderIfStateSuccess as BookingDetails;
  await act(async () => void (await order().initiateOrder(offers)));
  const next = order().orderIfStateSuccess as BookingDetails;
  const answer = Promise.withResolvers<BookingDetails>();
  await act(async () => {
    const change = order().changeOrder(next, () => answer.promise);
    await Promise.allSettled([order().updateOrder(earlier, async () => earlier)]);
    answer.resolve(next);
    await change;
  });
  expect(order()).toMatchObject({ isOrderLoading: false, orderIfStateSuccess: { id: next.id } });
});

test('an answer that comes minutes late, after a newer one, brings back no earlier price', async () => {
  startSales(40);
  const order = await renderOrder();
  await act(async () => void (await order().initiateOrder(offers)));
  const held = order().orderIfStateSuccess as BookingDetails;
  jest.useFakeTimers();
  const late = Promise.withResolvers<BookingDetails>();
  await act(async () => {
    const change = order().changeOrder(held, () => late.promise);
    const newer = order().changeOrder(held, async () => held);
    await jest.advanceTimersByTimeAsync(31_000);
    await newer;
    late.resolve({ ...held, order: { ...held.order, totalPrice: { ...held.order.totalPrice, value: 100 } } });
    await change;
  });
  jest.useRealTimers();
  expect(order()).toMatchObject({ isOrderLoading: false, orderIfStateSuccess: held });
});
