import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { createElement, type ReactNode } from 'react';
import { endedLoginAtom } from '../../../core/session/endedLogin';
import { clearUserId, setUserId } from '../../../core/session/userId';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { forgetTraveller, reloadTravellerState } from '../../../core/state/forgetWithTraveller';
import { AppRegion } from '../../../core/texts/AppRegion';
import { appRegionAtom } from '../../../core/texts/appRegionState';
import { keyValueStore } from '../../../platform/keyValueStore';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { toFlexTicket, toSwedishStop } from '../../../testing/flexTickets';
import { settle } from '../../../testing/settle';
import { fromAtom, toAtom } from '../../search-fields/searchFields';
import type { Passenger } from '../Passenger';
import { defaultAdultPassenger } from '../passengerRules';
import { useFlexTicketAtom } from './useFlexTicketAtom';
import {
  useReplacePassengersState,
  useTravelPlannerPassengers,
  useUpdateTravelPlannerPassengers,
} from './useTravelPlannerPassengers';

const KEY = 'PREVIOUS_PASSENGERS_STATE';
const ola = { id: 42, name: 'Ola', birthDate: '2016-12-23', categories: [{ type: 'child' }], isUser: false };
const kari = { ...ola, id: 43, name: 'Kari', isUser: true };
const contract = { name: '', description: '', uuid: 'c1', type: '', typeShortName: '' };
const right = { name: 'Kari', typeOfContract: 'Ansatt', isUser: false, contractsForUser: [contract] };
const student: Passenger = { id: 'student_00', age: 25, categories: [{ type: 'student' }] };

let travellers: object[];
let rights: object[];
beforeEach(async () => {
  travellers = [];
  rights = [];
  fakeNetwork(({ url }) => jsonResponse(url.endsWith('/travellers') ? { travellers } : rights));
  setUserId('7');
  await keyValueStore.removeItem(KEY);
});
afterEach(clearUserId);

const store = (...passengers: object[]) =>
  keyValueStore.setItem(KEY, JSON.stringify({ compositionId: 'old', passengers, addons: ['bicycle'] }));
const readStored = async () => JSON.parse((await keyValueStore.getItem(KEY)) ?? 'null')?.passengers;

/** Reads the selection as a screen does, after a start of the app. */
async function start(state = createStore()) {
  const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store: state }, children);
  const { result } = await renderHook(
    () => ({
      ...useTravelPlannerPassengers(),
      ...useUpdateTravelPlannerPassengers(),
      ...useReplacePassengersState(),
    }),
    { wrapper },
  );
  return result;
}

test('a senior chosen in Norway is an adult in Sweden, and a senior again in Norway', async () => {
  const state = createStore();
  let planner = await start(state);
  const ids = () => planner.current.passengers.map(({ id }) => id);
  const discount = { type: 'senior_citizen', hasDiscountCard: true } as const;
  const senior: Passenger = { id: 'senior_citizen_00', categories: [discount] };
  await act(async () => planner.current.setPassengers([senior]));
  await act(async () => planner.current.setPassengers([senior, defaultAdultPassenger, student]));
  const goTo = (region: AppRegion) => act(async () => state.set(appRegionAtom, region));
  await goTo(AppRegion.Sweden);
  expect(ids()).toEqual(['adult_00', 'student_00', 'adult_01']);
  await act(async () => planner.current.setAddons(['bicycle']));
  await act(async () => planner.current.deletePassenger({ ...student, id: 'who stays at home' }));
  await goTo(AppRegion.Norway);
  expect(ids()).toEqual(['senior_citizen_00', 'adult_00', 'student_00']);
  await goTo(AppRegion.Sweden);
  // A senior chosen in Sweden stays one, even after a switch to Norway and back.
  await act(async () => planner.current.setPassengers([senior, student]));
  await goTo(AppRegion.Norway);
  await goTo(AppRegion.Sweden);
  expect(ids()).toEqual(['senior_citizen_00', 'student_00']);
  // Only single travellers are stored, and the last one was chosen in Norway.
  planner = await start();
  await act(settle);
  expect(ids()).toEqual(['adult_00']);
  await goTo(AppRegion.Norway);
});

test('a first start shows one adult and stores nothing', async () => {
  const planner = await start();
  await act(settle);
  expect(planner.current).toMatchObject({
    passengers: [defaultAdultPassenger],
    passengerCompositionId: 'DEFAULT_COMPOSITION_ID',
  });
  expect(await readStored()).toBeUndefined();
});

const personnel = (uuid: string) => ({
  type: 'personnel_ticket',
  selectedContractUuid: '',
  contractsForUser: [{ ...contract, uuid }],
  typeOfContract: '',
});

test.each<[string, object, object]>([
  ['a category passenger stays', student, student],
  [
    'a saved traveller comes with today’s name',
    { ...student, id: '42', isSavedTraveller: true },
    { displayName: 'Ola' },
  ],
  [
    'a deleted one gives way to the user',
    { ...student, id: '9', isSavedTraveller: true },
    { displayName: 'Kari', id: '43' },
  ],
  [
    'so does a child without age',
    { id: 'child_00', categories: [{ type: 'child' }] },
    { displayName: 'Kari', id: '43' },
  ],
  [
    'a holder is known by the contract',
    { id: 'old', categories: [personnel('c1')] },
    { categories: [{ selectedContractUuid: 'c1' }] },
  ],
])('after a restart, %s', async (_name, stored, expected) => {
  travellers = [ola, kari];
  rights = [right];
  await store(stored);
  const planner = await start();
  await act(settle);
  expect(planner.current).toMatchObject({ passengers: [expected], addons: [] });
  expect(planner.current.passengerCompositionId).not.toBe('old');
});

test('restores a general passenger without a request; loads travellers and rights in parallel', async () => {
  const asked: string[] = [];
  fakeNetwork(({ url }) => {
    asked.push(url);
    return new Promise(() => {});
  });
  await store(student);
  const planner = await start();
  await act(settle);
  expect([planner.current.passengers, asked]).toEqual([[student], []]);
  await store({ ...student, id: '42', isSavedTraveller: true });
  await start();
  await act(settle);
  expect(asked).toEqual([expect.stringMatching(/travellers$/), expect.stringMatching(/employeeticketrights$/)]);
});

test.each([
  ['a saved traveller', { ...student, id: '42', isSavedTraveller: true }],
  ['a holder', { id: 'old', categories: [personnel('c1')] }],
])('after a restart without a network, %s is still selected', async (_name, stored) => {
  fakeNetwork(networkFailure);
  await store(stored);
  const planner = await start();
  await act(settle);
  expect(planner.current.passengers).toMatchObject([stored]);
});

test('starts with one adult if nobody is signed in', async () => {
  clearUserId();
  await store(student);
  const planner = await start();
  await act(settle);
  expect(planner.current.passengers).toEqual([defaultAdultPassenger]);
});

test('keeps passengers chosen before the stored selection has loaded', async () => {
  let answer = () => {};
  const waiting = new Promise<void>((resolve) => (answer = resolve));
  fakeNetwork(async () => waiting.then(() => jsonResponse([])));
  await store({ ...student, id: '42', isSavedTraveller: true });
  const planner = await start();
  await act(() => planner.current.addPassenger({ ...student, id: 'new' }));
  answer();
  await act(settle);
  expect(planner.current.passengers).toEqual([defaultAdultPassenger, { ...student, id: 'new' }]);
});

test('shows the passengers of a repeated journey at once and keeps a selection made since', async () => {
  let answer = () => {};
  const waiting = new Promise<void>((resolve) => (answer = resolve));
  fakeNetwork(async () => waiting.then(() => jsonResponse({ travellers: [ola] })));
  const planner = await start();
  await act(settle);
  const saved = { ...student, id: '42', isSavedTraveller: true };
  let replacing = Promise.resolve();
  await act(async () => {
    replacing = planner.current.replacePassengersInState([saved]);
    await settle();
  });
  expect(planner.current.passengers).toEqual([saved]);
  await act(() => planner.current.setPassengers([student]));
  answer();
  await act(() => replacing);
  expect(planner.current.passengers).toEqual([student]);
});

test('stores a selection only if it has one passenger', async () => {
  const planner = await start();
  await act(settle);
  await act(() => planner.current.setPassengers([student]));
  await act(() => planner.current.addPassenger(defaultAdultPassenger));
  await act(() => planner.current.replacePassenger(student.id, { ...student, id: 'new' }));
  expect(planner.current.passengers.map(({ id }) => id)).toEqual(['adult_00', 'new']);
  expect(await readStored()).toEqual([student]);
});

test('keeps the stored selection when a login ends, until other passengers are chosen', async () => {
  const state = createStore();
  const planner = await start(state);
  await act(settle);
  await act(() => planner.current.setPassengers([{ ...student, isSavedTraveller: true }]));
  appStore.set(endedLoginAtom, '7');
  await act(() => forgetTraveller(state.set));
  expect(planner.current.passengers).toEqual([defaultAdultPassenger]);
  expect(await readStored()).toMatchObject([{ isSavedTraveller: true }]);
  await act(() => planner.current.setPassengers([student]));
  expect(await readStored()).toEqual([student]);
  appStore.set(endedLoginAtom, null);
});

test.each([
  ['the same one is back', '7', undefined, ['Ola', 'student_00']],
  ['another one signs in', '8', undefined, ['student_00']],
  ['somebody was chosen meanwhile', '7', defaultAdultPassenger, ['adult_00']],
])('the earlier selection after a login has ended by itself: %s', async (_name, userId, chosen, expected) => {
  const planner = await start(appStore);
  await act(settle);
  await act(() => planner.current.setPassengers([{ ...student, id: 'Ola', isSavedTraveller: true }, student]));
  const { passengerCompositionId } = planner.current;
  appStore.set(userIdAtom, '7');
  appStore.set(endedLoginAtom, '7');
  await act(async () => appStore.set(userIdAtom, null));
  expect(planner.current.passengers).toEqual([student]);
  if (chosen) await act(() => planner.current.setPassengers([chosen]));
  await act(async () => {
    appStore.set(userIdAtom, userId);
    reloadTravellerState(appStore.set);
  });
  expect(planner.current.passengers.map(({ id }) => id)).toEqual(expected);
  expect(planner.current.passengerCompositionId).not.toBe(passengerCompositionId);
  expect(appStore.get(useFlexTicketAtom)).toBe(expected.length === 1);
  await act(async () => appStore.set(userIdAtom, null));
});

test('keeps two general passengers when a login ends, without a flex ticket for one of them', async () => {
  const planner = await start(appStore);
  appStore.set(userIdAtom, '7');
  const both = [defaultAdultPassenger, student];
  await act(() => planner.current.setPassengers(both));
  await act(async () => appStore.set(userIdAtom, null));
  await act(async () => {
    appStore.set(userIdAtom, '7');
    reloadTravellerState(appStore.set);
  });
  expect(planner.current.passengers).toEqual(both);
  expect(appStore.get(useFlexTicketAtom)).toBe(false);
  await act(async () => appStore.set(userIdAtom, null));
});

test('selects one adult if the only passenger is deleted', async () => {
  const planner = await start();
  const companion = { ...student, id: '42', isSavedTraveller: true };
  await act(() => planner.current.setPassengers([companion]));
  await act(() => planner.current.deletePassenger(companion));
  expect(planner.current.passengers).toEqual([defaultAdultPassenger]);
});

test('doesn’t add a tenth passenger to the search', async () => {
  const planner = await start();
  const nine = Array.from({ length: 9 }, (_, index) => ({ ...student, id: `student_0${index}` }));
  await act(() => planner.current.setPassengers(nine));
  await act(() => planner.current.addPassenger({ ...student, id: '42', isSavedTraveller: true }));
  expect(planner.current.passengers).toEqual(nine);
});

test('uses a flex ticket for one passenger, but not for several', async () => {
  fakeNetwork(() => jsonResponse([toFlexTicket()]));
  const state = createStore();
  state.set(userIdAtom, '7');
  state.set(appRegionAtom, AppRegion.Sweden);
  state.set(fromAtom, toSwedishStop('Stockholm C', '74STH'));
  state.set(toAtom, toSwedishStop('Uppsala C', '74UPP'));
  const planner = await start(state);
  await act(settle);
  const getIds = () => planner.current.passengers.map(({ id }) => id);
  expect(getIds()).toEqual(['multi_ride_0']);
  await act(() => planner.current.addPassenger(student));
  expect(getIds()).toEqual(['adult_00', 'student_00']);
  await act(() => state.set(useFlexTicketAtom, true));
  expect(getIds()).toEqual(['multi_ride_0']);
  const both = [defaultAdultPassenger, student];
  await act(() => planner.current.setPassengers(both));
  expect(getIds()).toEqual(['adult_00', 'student_00']);
  const { passengerCompositionId } = planner.current;
  await act(() => planner.current.setPassengers(both)); // unchanged, so no new price is needed
  expect(planner.current).toMatchObject({ passengers: both, passengerCompositionId });
  await act(() => planner.current.deletePassenger(student));
  expect(getIds()).toEqual(['multi_ride_0']);
  await act(() => state.set(useFlexTicketAtom, true));
  await act(() => planner.current.addPassenger(student));
  expect(getIds()).toEqual(['adult_00', 'student_00']);
  await act(() => planner.current.deletePassenger(student));
  await act(() => state.set(useFlexTicketAtom, false)); // stays off until the app is closed
  await act(() => planner.current.setPassengers(both));
  await act(() => planner.current.deletePassenger(student));
  expect(getIds()).toEqual(['adult_00']);
});
