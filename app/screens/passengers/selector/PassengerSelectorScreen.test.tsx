/*
 * Runs the passenger selector against a fake network and checks what reaches the travel planner
 * once the choice is saved. The flow starts in open, which signs in, stores the region, renders a
 * small stack and moves from Planner to the selector. Planner stays mounted below the selector and
 * prints its passengers and addons as JSON, so a test can compare the saved result without leaving
 * the stack. Tests set userId and their own network answers before they call open, because loading
 * starts as soon as the screens render.
 */
import { act, fireEvent } from '@testing-library/react-native';
import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { endedLoginAtom } from '../../../core/session/endedLogin';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { keyValueStore } from '../../../platform/keyValueStore';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { useTravelPlannerPassengers } from '../../../travel/passengers/planner-passengers/useTravelPlannerPassengers';
import { PassengerSelectorScreen } from './PassengerSelectorScreen';

/**
 * The account that open and Planner sign in with. They read it when they run, so assigning it
 * after open has no effect; later changes of account go through the store instead.
 */
let userId: string | null;

/**
 * Stands in for the screen that uses the selection. It shares the rendered tree's store with the
 * selector, so its hook returns the new passengers and addons after a save.
 */
const Planner = () => {
  const setUserId = useSetAtom(userIdAtom);
  // Sets the account through the hook, and so in the store of the rendered tree, which
  // renderInStack hands over separately from appStore. The effect runs after the first render, so
  // that render can still see the store's earlier value.
  useEffect(() => setUserId(userId), [setUserId]);
  const { passengers, addons } = useTravelPlannerPassengers();
  return <Text testID="planner">{JSON.stringify({ passengers, addons })}</Text>;
};

// Starts each test signed out, with an empty list as the answer to any request. A test that needs
// other answers calls fakeNetwork again before open.
beforeEach(() => {
  userId = null;
  fakeNetwork(() => jsonResponse([]));
});

// appStore outlives a single test, so the account is cleared to keep it from leaking into the next
// one. The act call lets the updates this causes finish first.
afterEach(() => act(async () => appStore.set(userIdAtom, null)));

/**
 * Brings the selector to the front and returns the queries together with the store in use and two
 * helpers. The region is written before rendering so that it is already stored when the screens
 * read it. The null component for the menu stack gives navigation a valid target without rendering
 * the real form.
 */
async function open(region: 'norway' | 'sweden') {
  appStore.set(userIdAtom, userId);
  await keyValueStore.setItem('APP_REGION', JSON.stringify(region));
  let store = appStore;
  const screens = { Planner, PassengerSelectorScreen, [MainAppRoute.MENU_STACK]: () => null };
  const view = await renderInStack(screens, undefined, (own) => {
    store = own;
  });
  await act(() => view.navigation.navigate('PassengerSelectorScreen'));
  // Waits for the adult row, so the selector is on screen before a test starts to press anything.
  await view.findByLabelText('Voksen');
  return {
    ...view,
    store,
    // Fires the accessibility actions one after another by chaining promises. Each round looks the
    // row up again after the previous event has been handled, so it works on the new count; firing
    // them together could reuse a handler that still holds the old one.
    step: (name: string, actionName: 'increment' | 'decrement', times = 1) =>
      Array.from({ length: times }).reduce<Promise<unknown>>(
        (before) =>
          before.then(() =>
            fireEvent(view.getByLabelText(name), 'accessibilityAction', { nativeEvent: { actionName } }),
          ),
        Promise.resolve(),
      ),
    // Planner is covered by the selector and counts as hidden, hence includeHiddenElements. Its
    // Text has one string child, which is parsed back into an object.
    getPlanner: () => JSON.parse(view.getByTestId('planner', { includeHiddenElements: true }).props.children),
  };
}

// The first save is held back: the message appears and the route stays the same. Choosing
// “regardless of age” removes the age field, and the second save goes through with hasDiscountCard
// set and no age. The senior is at index 1 because the selection starts with one adult.
test('a Swedish senior needs an age, or the choice “regardless of age”', async () => {
  const { step, getByLabelText, getByRole, queryByLabelText, findByText, getPlanner, getRouteName } =
    await open('sweden');
  await step('Honnør', 'increment');
  await fireEvent.press(getByRole('button', { name: 'Lagre' }));
  await findByText('Fyll inn alderen der den mangler.');
  expect(getRouteName()).toBe('PassengerSelectorScreen');
  expect(getByLabelText('Fyll inn alder')).toBeOnTheScreen();
  await fireEvent.press(getByRole('radio', { name: 'Uavhengig av alder' }));
  expect(queryByLabelText('Fyll inn alder')).toBeNull();
  await fireEvent.press(getByRole('button', { name: 'Lagre' }));
  expect(getPlanner().passengers[1].categories).toEqual([{ type: 'senior_citizen', hasDiscountCard: true }]);
});

// With one adult present, eight of the twelve increments fit, since 1 + 8 = 9, and the last four
// change nothing. The adult row then has a maximum of 9 - 8 = 1, its own count. Afterwards the
// seniors are removed, and two bicycles and a stroller minus one bicycle leave one of each.
test('allows nine travellers at most and says so where the last one was added', async () => {
  const { step, getByLabelText, getByText, getByRole, getPlanner } = await open('norway');
  await step('Honnør', 'increment', 12);
  expect(getByLabelText('Honnør').props.accessibilityValue).toMatchObject({ now: 8, max: 8 });
  expect(getByLabelText('Voksen').props.accessibilityValue).toMatchObject({ now: 1, max: 1 });
  expect(getByText(/Du har nådd grensen/)).toBeOnTheScreen();
  await step('Honnør', 'decrement', 8);
  await step('Sykkel på toget', 'increment', 2);
  await step('Barnevogn', 'increment');
  await step('Sykkel på toget', 'decrement');
  await fireEvent.press(getByRole('button', { name: 'Lagre' }));
  expect(getPlanner()).toMatchObject({ passengers: [{ id: 'adult_00' }], addons: ['bicycle', 'stroller'] });
});

// Kari is offered because she has a contract, whose uuid ends up in her category; Per has an empty
// contract list and is left out. With Kari and Ola added, nobody remains to be offered. Removing
// Ola brings his add button back, and the save then contains the adult and Kari.
test('offers saved travellers and contract holders until they are added', async () => {
  userId = '7';
  const ola = { id: 42, name: 'Ola', birthDate: '2016-12-23', categories: [{ type: 'child' }], isUser: false };
  const contract = { name: '', description: '', uuid: 'c1', type: '', typeShortName: '' };
  const kari = { name: 'Kari', typeOfContract: 'Ansatt', isUser: true, contractsForUser: [contract] };
  const per = { ...kari, name: 'Per', contractsForUser: [] };
  // URLs ending in /travellers get the saved travellers, and every other request gets the contract
  // holders.
  fakeNetwork(({ url }) => jsonResponse(url.endsWith('/travellers') ? { travellers: [ola] } : [kari, per]));
  const { findByRole, getByRole, queryByRole, queryByText, getPlanner } = await open('norway');
  await fireEvent.press(await findByRole('button', { name: 'Legg til Kari, ansatt' }));
  await fireEvent.press(getByRole('button', { name: 'Legg til Ola' }));
  expect(queryByText('Reisefølge: ')).toBeNull();
  expect(queryByRole('button', { name: /Per/ })).toBeNull();
  await fireEvent.press(getByRole('button', { name: 'Fjern Ola' }));
  expect(getByRole('button', { name: 'Legg til Ola' })).toBeOnTheScreen();
  await fireEvent.press(getByRole('button', { name: 'Lagre' }));
  expect(getPlanner().passengers).toMatchObject([
    { id: 'adult_00' },
    { displayName: 'Kari', categories: [{ selectedContractUuid: 'c1' }] },
  ]);
});

// Ola is added under account 7, which then signs out. When 7 returns, his remove button is back
// and the save holds two passengers; when 8 signs in, he stays away and the adult alone is saved.
test.each([
  ['the same one is back', '7', true],
  ['another one signs in', '8', false],
])('after a login has ended, added travellers return only with their own account: %s', async (_name, next, isThere) => {
  const ola = { id: 42, name: 'Ola', birthDate: '2016-12-23', categories: [{ type: 'child' }], isUser: false };
  // The account id is part of the matched URL, so account 8 gets an empty list and Ola can't come
  // from its own saved travellers.
  fakeNetwork(({ url }) => jsonResponse(url.endsWith('/users/7/travellers') ? { travellers: [ola] } : []));
  userId = '7';
  const { store, findByRole, queryByRole, getByRole, getPlanner } = await open('norway');
  const signIn = (id: string | null) => act(async () => store.set(userIdAtom, id));
  await fireEvent.press(await findByRole('button', { name: 'Legg til Ola' }));
  const ownOla = () => queryByRole('button', { name: 'Fjern Ola' }) !== null;
  expect(ownOla()).toBe(true);
  // The ended login is recorded before the account becomes null, so both values are in place when
  // the screen reacts to the sign-out.
  store.set(endedLoginAtom, '7');
  await signIn(null);
  expect(ownOla()).toBe(false);
  await signIn(next);
  expect(ownOla()).toBe(isThere);
  await fireEvent.press(getByRole('button', { name: 'Lagre' }));
  expect(getPlanner().passengers).toHaveLength(isThere ? 2 : 1);
});

// The fake network reads isInTunnel at each request, so changing it is enough to make the repeated
// read succeed. The error is the one React Native's fetch gives when there is no connection.
test('loads saved travellers again when the network is back', async () => {
  userId = '7';
  const ola = { id: 42, name: 'Ola', birthDate: '2016-12-23', categories: [{ type: 'child' }], isUser: false };
  let isInTunnel = true;
  fakeNetwork(({ url }) => {
    if (isInTunnel) throw new TypeError('Network request failed');
    return jsonResponse(url.endsWith('/travellers') ? { travellers: [ola] } : []);
  });
  const { findByRole, queryByRole } = await open('norway');
  expect(queryByRole('button', { name: 'Legg til Ola' })).toBeNull();
  isInTunnel = false;
  await act(() => retryFailedReads());
  expect(await findByRole('button', { name: 'Legg til Ola' })).toBeOnTheScreen();
});

// An empty category list means that pressing the add button leads to the edit form in the menu
// stack, with the traveller passed along as a parameter.
test('opens the form first for a saved traveller without a category', async () => {
  userId = '7';
  const ola = { id: 42, name: 'Ola', birthDate: '2016-12-23', categories: [], isUser: false };
  fakeNetwork(({ url }) => jsonResponse(url.endsWith('/travellers') ? { travellers: [ola] } : []));
  const { findByRole, navigation } = await open('norway');
  await fireEvent.press(await findByRole('button', { name: 'Legg til Ola' }));
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: MainAppRoute.MENU_STACK,
    params: { screen: MenuStackRoute.ADD_EDIT_PASSENGER_SCREEN, params: { passenger: { displayName: 'Ola' } } },
  });
});
