import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactNode } from 'react';
import { useAlertState } from '../../../../components/dialogs/useAlertState';
import { toOrderAnswer } from '../../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse } from '../../../../testing/fakeNetwork';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { legToUpdateAddonsAtom } from './addonState';
import { partyAtom } from './offersState';
import { orderStateAtom } from './orderState';
import { useAddonState } from './useAddonState';

const TAVO_BUS = 'QRX:Authority:1';
const offered = (type: string, status = 'AVAILABLE') => ({
  id: type,
  name: type,
  price: { value: 5000, currency: 'NOK' },
  limit: 3,
  description: '',
  type,
  status,
});
const train = { id: 'train', addons: [offered('BIKE'), offered('WATER')] };
const bus = { id: 'bus', mode: 'BUS', operatorId: TAVO_BUS, addons: [offered('BIKE')] };
const soldOutBus = { ...bus, addons: [offered('BIKE', 'SOLD_OUT')] };

async function start(legs: Parameters<typeof toOrderAnswer>[1] & object) {
  const network = fakeNetwork(() => jsonResponse(toOrderAnswer('N1', legs)));
  const order = toOrderAnswer('N1', legs) as unknown as BookingDetails;
  const store = createStore();
  store.set(orderStateAtom, { type: 'present', order });
  store.set(partyAtom, { passengers: [], addons: ['bicycle', 'bicycle'] });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = await renderHook(() => ({ ...useAddonState(), ...useAlertState() }), { wrapper });
  await act(async () => {
    result.current.initiateAddonState(order);
    await network.settle();
  });
  const quantities = () => result.current.addonState.map(({ quantity }) => quantity);
  return { network, store, order, state: () => result.current, quantities };
}

test.each([
  ['a train and one of our buses', [train, bus], [2, 0, 2], ['train', 'bus']],
  ['two of our buses', [bus, { ...bus, id: 'bus 2' }], [0, 0], []],
  ['a bus without room', [soldOutBus], [0], []],
])('adds the right number of bicycles from the search on %s', async (_name, legs, expected, savedLegs) => {
  const { network, quantities } = await start({ legs });
  expect(quantities()).toEqual(expected);
  await act(async () => network.settle());
  expect(network.requests.map(({ body }) => (body as { legId: string }).legId)).toEqual(savedLegs);
});

test('starts with the order’s add-ons, and resetting removes them from every leg', async () => {
  const selectedAddons = [{ id: 'WATER', name: 'WATER', quantity: 2 }];
  const legs = [
    { ...train, selectedAddons },
    { ...train, id: 'next', selectedAddons },
  ];
  const { network, state, quantities } = await start({ legs });
  expect(quantities()).toEqual([0, 2, 0, 2]);
  expect(network.requests).toEqual([]);
  await act(async () => state().resetAddons());
  expect(network.requests.map(({ body }) => body)).toMatchObject([
    { legId: 'train', addons: [] },
    { legId: 'next', addons: [] },
  ]);
});

test('changes the add-ons of one leg at a time, and undoes a change that can’t be saved', async () => {
  const { network, store, order, state, quantities } = await start({ legs: [train, { ...train, id: 'next' }] });
  const change = (index: number, quantity: number) => {
    const addon = state().addonState[index];
    return act(async () => addon && state().updateAddonState({ ...addon, quantity }));
  };
  const save = (legId: string) => act(async () => state().addUpdatedAddonsToOrder(order, state().addonState, legId));
  await change(1, 2);
  await change(3, 1);
  expect(quantities()).toEqual([0, 2, 0, 0]);
  await save('train');
  expect(network.requests.at(-1)?.body).toMatchObject({
    segmentId: 'segment-train',
    addons: [{ id: 'WATER', quantity: 2 }],
  });

  await change(3, 1);
  network.answer = () => jsonResponse({}, 500);
  await save('next');
  expect(quantities()).toEqual([0, 2, 0, 1]);
  await act(async () => state().alertState?.onClose?.());
  expect(quantities()).toEqual([0, 2, 0, 0]);

  await change(1, 1);
  store.set(orderStateAtom, { type: 'present', order: { ...order, id: 'N2' } });
  await save('train');
  expect(store.get(legToUpdateAddonsAtom)).toBe('train'); // by now the next purchase's
});

test('a lost answer doesn’t matter if the order holds the add-ons', async () => {
  const leg = { ...train, addons: [offered('WATER')] };
  const { network, order, state } = await start({ legs: [leg] });
  const selectedAddons = [{ id: 'WATER', name: 'WATER', quantity: 2 }];
  network.answer = ({ method }) => {
    if (method === 'POST') throw new TypeError('Network request failed');
    return jsonResponse(toOrderAnswer('N1', { legs: [{ ...leg, selectedAddons }] }));
  };
  const save = (quantity: number) => {
    const addons = state().addonState.map((addon) => ({ ...addon, quantity }));
    return act(async () => state().addUpdatedAddonsToOrder(order, addons, 'train'));
  };
  expect(await save(2)).toBe(true);
  expect(state().alertState).toBeNull();
  expect(await save(3)).toBe(false);
  expect(state().alertState).not.toBeNull();
});

test('going on waits for a change that is still being saved', async () => {
  const { network, state } = await start({ legs: [train] });
  const [addon] = state().addonState;
  await act(async () => addon && state().updateAddonState({ ...addon, quantity: 1 }));
  const sent = network.requests.length;
  const outcomes = await act(async () => Promise.all([state().settleAddons(), state().settleAddons()]));
  expect([outcomes, network.requests.length - sent]).toEqual([[true, true], 1]);
});
