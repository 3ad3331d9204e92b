import { act } from '@testing-library/react-native';
import { type Atom, createStore, useStore } from 'jotai';
import { type ComponentType, useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { toOrderAnswer } from '../../../testing/bookingOrders';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { addonAtom, legToUpdateAddonsAtom } from './state/addonState';
import { createPurchaseAtom, createPurchaseAtomFamily } from './state/createPurchaseAtom';
import { offersAtom } from './state/offersState';
import { orderStateAtom } from './state/orderState';
import { useEndPurchaseOnSignOut } from './useEndPurchaseOnSignOut';
import { useForgetPurchaseOnLeave } from './useForgetPurchaseOnLeave';

const order = toOrderAnswer('N1') as unknown as BookingDetails;
const nextOffers = { offers: [{ itineraryId: 'next' }] } as never;

const Journey = () => null;
const Purchase = () => {
  useForgetPurchaseOnLeave();
  useEndPurchaseOnSignOut();
  return null;
};
/** Starts the next purchase while its own screen is still closing. */
const HurriedPurchase = () => {
  const navigation = useNavigation();
  const store = useStore();
  useForgetPurchaseOnLeave();
  useEffect(
    () =>
      navigation.addListener('beforeRemove' as never, () => {
        store.set(offersAtom, nextOffers);
        store.set(orderStateAtom, { type: 'creating' });
      }),
    [navigation, store],
  );
  return null;
};

async function leave(Screen: ComponentType, prepare: (store: ReturnType<typeof createStore>) => void) {
  const network = fakeNetwork(() => jsonResponse({}));
  let store = createStore();
  const { navigation } = await renderInStack({ Journey, Screen }, undefined, (created) => {
    store = created;
    store.set(orderStateAtom, { type: 'present', order });
    store.set(legToUpdateAddonsAtom, 'leg');
    prepare(store);
  });
  await act(async () => navigation.navigate('Screen'));
  await act(async () => navigation.goBack());
  expect(network.requests.map(({ method }) => method)).toEqual(['DELETE']);
  return store;
}

test('leaving resets all state of the purchase, also the state for each leg', async () => {
  const giftCards = createPurchaseAtom<string[]>({ key: 'GiftCards', default: [] });
  const seatOfLeg = createPurchaseAtomFamily<number | undefined>({ key: 'SeatOfLeg', default: undefined });
  const store = await leave(Purchase, ({ set, get }) => {
    set(giftCards, ['1234']);
    set(seatOfLeg('out'), 12);
    set(seatOfLeg('back'), 14);
    expect(get(seatOfLeg('out'))).toBe(12);
  });
  const atoms: Atom<unknown>[] = [
    giftCards,
    seatOfLeg('out'),
    seatOfLeg('back'),
    legToUpdateAddonsAtom,
    orderStateAtom,
  ];
  expect(atoms.map(store.get)).toEqual([[], undefined, undefined, undefined, { type: 'none' }]);
});

test('a purchase started while the last one closes keeps only its own choices', async () => {
  const store = await leave(HurriedPurchase, ({ set }) => set(addonAtom, [{ legId: 'leg' }] as never));
  const atoms: Atom<unknown>[] = [offersAtom, orderStateAtom, addonAtom, legToUpdateAddonsAtom];
  expect(atoms.map(store.get)).toEqual([nextOffers, { type: 'creating' }, [], undefined]);
});

test('leaving also deletes an order that is being changed', async () => {
  await leave(Purchase, ({ set }) => set(orderStateAtom, { type: 'updating', order }));
});

test('going back from a second purchase opened above the first ends both', async () => {
  fakeNetwork(() => jsonResponse({}));
  let store = createStore();
  const { navigation } = await renderInStack({ Journey, Purchase, Other: Journey }, undefined, (created) => {
    store = created;
    store.set(orderStateAtom, { type: 'present', order: toOrderAnswer('N3') as unknown as BookingDetails });
  });
  const open = (name: string) => act(async () => navigation.navigate(name));
  await open('Purchase');
  await open('Other');
  await act(async () => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('Purchase');
  await open('Other');
  const next = toOrderAnswer('N2') as unknown as BookingDetails;
  await act(async () => store.set(orderStateAtom, { type: 'present', order: next }));
  await open('Purchase');
  await act(async () => navigation.goBack());
  await act(async () => navigation.goBack());
  expect(navigation.getState()?.routes.map(({ name }) => name)).toEqual(['Journey']);
});

test('returns to the journey if the login expires, but not if somebody signs in', async () => {
  fakeNetwork(() => jsonResponse({}));
  let store = createStore();
  const { navigation } = await renderInStack({ Journey, Purchase }, undefined, (created) => {
    store = created;
    store.set(orderStateAtom, { type: 'present', order });
  });
  await act(async () => navigation.navigate('Purchase'));
  await act(async () => store.set(userIdAtom, '7'));
  expect(navigation.getCurrentRoute()?.name).toBe('Purchase');
  await act(async () => store.set(userIdAtom, null));
  expect(navigation.getCurrentRoute()?.name).toBe('Journey');
  expect(store.get(orderStateAtom)).toEqual({ type: 'none' });
});

test('closes only the purchase if the login expires while another screen is open above', async () => {
  fakeNetwork(() => jsonResponse({}));
  let store = createStore();
  const { navigation } = await renderInStack({ Journey, Purchase, Ticket: Journey }, undefined, (created) => {
    store = created;
    store.set(userIdAtom, '7');
    store.set(orderStateAtom, { type: 'present', order });
  });
  await act(async () => navigation.navigate('Purchase'));
  await act(async () => navigation.navigate('Ticket'));
  await act(async () => store.set(userIdAtom, null));
  expect(navigation.getState()?.routes.map(({ name }) => name)).toEqual(['Journey', 'Ticket']);
});
