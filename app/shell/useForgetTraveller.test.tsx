import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactNode } from 'react';
import { userIdAtom } from '../core/session/userIdAtom';
import { keyValueStore } from '../platform/keyValueStore';
import { saveRecentSearches } from '../screens/taxi/addresses/recentSearches';
import { getLastUsedEmail, saveLastUsedEmail } from '../screens/tickets/receipt/panel/lastUsedEmail';
import { bookmarkedItineraryAtom } from '../screens/travel-planner/details/bookmark/bookmarkedItinerary';
import type { Passenger } from '../travel/passengers/Passenger';
import { defaultAdultPassenger } from '../travel/passengers/passengerRules';
import { passengersTravelPlannerAtom } from '../travel/passengers/planner-passengers/passengersTravelPlannerAtom';
import { PlaceType } from '../travel/places/selectablePlace';
import { toAtom } from '../travel/search/searchAtoms';
import { useForgetTraveller } from './useForgetTraveller';

const student: Passenger = { id: 'student_00', age: 25, categories: [{ type: 'student' }] };
const child: Passenger = {
  id: '42',
  displayName: 'Ola',
  isSavedTraveller: true,
  age: 7,
  categories: [{ type: 'child' }],
};
const contract = { name: '', description: '', uuid: 'c1', type: '', typeShortName: '' };
const holder: Passenger = {
  id: 'right',
  categories: [
    { type: 'personnel_ticket', selectedContractUuid: 'c1', contractsForUser: [contract], typeOfContract: '' },
  ],
};
const home = { type: PlaceType.UserPlace, name: 'Storgata 1' } as never;

const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 10)));
const readStored = async () => JSON.parse((await keyValueStore.getItem('PREVIOUS_PASSENGERS_STATE')) ?? 'null');

test.each([
  ['a child alone gives way to an adult', [child], [defaultAdultPassenger]],
  ['nobody else’s go', [child, student, holder], [student]],
])('Kari’s travellers go with her: %s', async (_name, passengers, left) => {
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  await renderHook(useForgetTraveller, { wrapper });
  store.sub(passengersTravelPlannerAtom, () => {});
  await settle();

  const chosen = { compositionId: 'chosen', passengers, addons: [] };
  store.set(passengersTravelPlannerAtom, chosen);
  store.set(toAtom, { type: 'selected-place', value: home });
  await act(async () => store.set(userIdAtom, 'kari')); // a start
  expect(store.get(passengersTravelPlannerAtom)).toEqual(chosen);

  await act(async () => store.set(userIdAtom, null));
  await settle();
  const { compositionId, passengers: after } = store.get(passengersTravelPlannerAtom);
  expect(after).toEqual(left);
  expect(compositionId).not.toBe('chosen');
  expect((await readStored())?.passengers).toEqual(left);
  expect(store.get(toAtom)).toEqual({ type: 'not-selected-place', value: '' });
});

test('nor does the next one learn where she lives and goes', async () => {
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  await renderHook(useForgetTraveller, { wrapper });
  await act(async () => store.set(userIdAtom, 'kari'));
  const door = { street: 'Storgata', houseNumber: '1', coordinates: { latitude: 59.9, longitude: 10.7 } } as never;
  await saveRecentSearches({ pickUp: door, dropOff: door });
  await saveLastUsedEmail('kari@example.com');
  store.set(bookmarkedItineraryAtom, { id: 'to Hamar' } as never);

  await act(async () => store.set(userIdAtom, null));
  await settle();
  expect(await keyValueStore.getItem('@RecentTaxiSearches:key')).toBeNull();
  expect(await getLastUsedEmail()).toBe('');
  expect(store.get(bookmarkedItineraryAtom)).toBeNull();
});
