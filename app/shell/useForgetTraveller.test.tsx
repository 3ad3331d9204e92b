import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act } from '@testing-library/react-native';
import { createStore } from 'jotai';
import { useEffect } from 'react';
import { isReadyRef, navigationRef } from '../core/navigation/navigationRef';
import { HomeScreenStackRoute } from '../core/navigation/routes/HomeScreenStackRoute';
import { MainAppRoute } from '../core/navigation/routes/MainAppRoute';
import { endedLoginAtom } from '../core/session/endedLogin';
import { userIdAtom } from '../core/session/userIdAtom';
import { appStore } from '../core/state/appStore';
import { keyValueStore } from '../platform/keyValueStore';
import { saveRecentSearches } from '../screens/taxi/addresses/recentSearches';
import { getLastUsedEmail, saveLastUsedEmail } from '../screens/tickets/receipt/panel/lastUsedEmail';
import { bookmarkedItineraryAtom } from '../screens/travel-planner/details/bookmark/bookmarkedItinerary';
import { renderWithApp } from '../testing/renderWithApp';
import { settle } from '../testing/settle';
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

const readStored = async () => JSON.parse((await keyValueStore.getItem('PREVIOUS_PASSENGERS_STATE')) ?? 'null');

test.each([
  ['a child alone gives way to an adult', [child], [defaultAdultPassenger]],
  ['nobody else’s go', [child, student, holder], [student]],
])('removes the traveller’s own passengers from the search at sign-out: %s', async (_name, passengers, left) => {
  const store = createStore();
  store.sub(passengersTravelPlannerAtom, () => {});
  await settle();

  const chosen = { compositionId: 'chosen', passengers, addons: [] };
  store.set(passengersTravelPlannerAtom, chosen);
  store.set(toAtom, { type: 'selected-place', value: home });
  store.set(userIdAtom, 'kari'); // a start
  expect(store.get(passengersTravelPlannerAtom)).toMatchObject(chosen);

  store.set(userIdAtom, null);
  await settle();
  const { compositionId, passengers: after } = store.get(passengersTravelPlannerAtom);
  expect(after).toEqual(left);
  expect(compositionId).not.toBe('chosen');
  expect((await readStored())?.passengers).toEqual(left);
  expect(store.get(toAtom)).toEqual({ type: 'not-selected-place', value: '' });
});

test('removes addresses, e-mail address and bookmark at sign-out', async () => {
  const store = createStore();
  store.set(userIdAtom, 'kari');
  const door = { street: 'Storgata', houseNumber: '1', coordinates: { latitude: 59.9, longitude: 10.7 } } as never;
  await saveRecentSearches({ pickUp: door, dropOff: door });
  await saveLastUsedEmail('kari@example.com');
  store.set(bookmarkedItineraryAtom, { id: 'to Hamar' } as never);

  store.set(userIdAtom, null);
  expect(store.get(bookmarkedItineraryAtom)).toBeNull(); // at once: the next screen is drawn after this
  await settle();
  expect(await keyValueStore.getItem('@RecentTaxiSearches:key')).toBeNull();
  expect(await keyValueStore.getItem('@bookmarkedItinerary:key')).toBeNull();
  expect(await getLastUsedEmail()).toBe('');
});

const drawn: string[] = [];
const Home = () => useEffect(() => void drawn.push('home'), []) ?? null;
const Discount = () => useEffect(() => void drawn.push('discount'), []) ?? null;
const Places = () => null;
const Stack = createStackNavigator();
const Tab = createBottomTabNavigator();

const HomeStack = () => (
  <Stack.Navigator screenOptions={{ animation: 'none' }}>
    <Stack.Screen name="home" component={Home} />
    <Stack.Screen name="discount" component={Discount} />
    <Stack.Screen name={HomeScreenStackRoute.MY_PLACES} component={Places} />
  </Stack.Navigator>
);

const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="homeStack" component={HomeStack} />
    <Tab.Screen name="neverOpened" component={HomeStack} />
  </Tab.Navigator>
);

function Root() {
  useForgetTraveller();
  return (
    <Stack.Navigator>
      <Stack.Screen name={MainAppRoute.BOTTOM_TAB_NAVIGATOR} component={Tabs} />
    </Stack.Navigator>
  );
}

const signIn = (userId: string | null) => act(async () => appStore.set(userIdAtom, userId));

async function open(screen: string) {
  await renderWithApp(
    <NavigationContainer ref={navigationRef}>
      <Root />
    </NavigationContainer>,
  );
  isReadyRef.current = true;
  await act(async () => navigationRef.dispatch(CommonActions.navigate(screen)));
  await signIn('kari');
}

test('keeps saved places open if the login ended by itself, not if the traveller signs out', async () => {
  await open(HomeScreenStackRoute.MY_PLACES);
  const shown = [];
  appStore.set(endedLoginAtom, 'kari');
  for (const userId of [null, 'kari', null]) {
    await signIn(userId);
    shown.push(navigationRef.getCurrentRoute()?.name);
  }
  expect(shown).toEqual(['MyPlaces', 'MyPlaces', 'home']);
});

test('resets the tabs at sign-out, but not at sign-in', async () => {
  drawn.length = 0;
  await open('discount');
  expect(navigationRef.getCurrentRoute()?.name).toBe('discount');

  await signIn(null);
  expect(navigationRef.getCurrentRoute()?.name).toBe('home');
  expect(drawn).toEqual(['home', 'discount', 'home']);
});
