import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { createElement, type ReactNode } from 'react';
import { AppRegion } from '../../../core/texts/AppRegion';
import { appRegionAtom } from '../../../core/texts/appRegionState';
import { keyValueStore } from '../../../platform/keyValueStore';
import { type AutosuggestPlace, PlaceType, type SelectablePlace } from '../../../travel/places/selectablePlace';
import { addRecentPlace, forgetRecentAddresses, useRecentPlaces } from './recentPlaces';
import { putNearestPlaceFirst, useAddRecentSearchPair, useRecentSearchPairs } from './recentSearchPairs';

const PAIRS = '@recentSearchPairs:key';
const PLACES = '@travelPlannerRecentSearch:key';

const place = (name: string): AutosuggestPlace => ({
  type: PlaceType.AutosuggestPlace,
  id: name,
  name,
  shortDescription: '',
  position: { latitude: 60, longitude: 10 },
  categories: [],
  externalReferences: [],
});
const readStored = async (key: string) => JSON.parse((await keyValueStore.getItem(key)) ?? '[]');
const namesOf = (places: { name: string }[]) => places.map(({ name }) => name);

const useRecent = () => ({
  add: useAddRecentSearchPair(),
  pairs: useRecentSearchPairs(),
  places: useRecentPlaces(),
});

async function showRecent(region: AppRegion = AppRegion.Norway) {
  const store = createStore();
  store.set(appRegionAtom, region);
  const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store }, children);
  const { result } = await renderHook(useRecent, { wrapper });
  return {
    search: (from: string | SelectablePlace, to: string) =>
      act(async () => result.current.add(typeof from === 'string' ? place(from) : from, place(to))),
    getPairs: () => result.current.pairs.map(({ first, second }) => `${first.name}→${second.name}`),
    getPlaces: () => namesOf(result.current.places),
  };
}

beforeEach(async () => {
  await Promise.all([PAIRS, '@recentSearchPairsSweden:key', PLACES].map((key) => keyValueStore.removeItem(key)));
});

test('stores both directions as one search and keeps the newest three', async () => {
  const { search, getPairs } = await showRecent();
  await search('Oslo S', 'Bergen');
  await search('Hamar', 'Oslo S');
  await search('Bergen', 'Oslo S');
  expect(getPairs()).toEqual(['Bergen→Oslo S', 'Hamar→Oslo S']);
  await search({ type: PlaceType.CurrentPosition }, 'Oslo S');
  await search('Oslo S', 'Oslo S');
  expect(getPairs()).toHaveLength(2);
  await search('Voss', 'Geilo');
  await search('Moss', 'Ski');
  expect(getPairs()).toEqual(['Moss→Ski', 'Voss→Geilo', 'Bergen→Oslo S']);
  expect(await readStored(PAIRS)).toHaveLength(3);
});

test('keeps the stored searches if a new one comes before they are read, except broken ones', async () => {
  const stored = { first: place('Voss'), second: place('Geilo') };
  await keyValueStore.setItem(PAIRS, JSON.stringify([stored, { first: place('Moss') }]));
  const { search, getPairs } = await showRecent();
  await search('Oslo S', 'Bergen');
  expect(getPairs()).toEqual(['Oslo S→Bergen', 'Voss→Geilo']);
});

test('keeps Sweden’s searches apart and takes its recent places from them', async () => {
  const { search, getPlaces } = await showRecent(AppRegion.Sweden);
  await search('Malmö C', 'Lund C');
  await search('Malmö C', 'Kiruna');
  expect(getPlaces()).toEqual(['Malmö C', 'Kiruna', 'Lund C']);
  expect(await readStored(PAIRS)).toEqual([]);
  await addRecentPlace(place('Lund C'), AppRegion.Sweden);
  expect(await readStored(PLACES)).toEqual([]);
});

test('keeps the newest five places, each once, even if added at the same time', async () => {
  const add = (...names: string[]) => Promise.all(names.map((name) => addRecentPlace(place(name), AppRegion.Norway)));
  await add('a', 'b');
  expect(namesOf(await readStored(PLACES))).toEqual(['b', 'a']);
  await add('c', 'd', 'a', 'e', 'f');
  expect(namesOf(await readStored(PLACES))).toEqual(['f', 'e', 'a', 'd', 'c']);
  await keyValueStore.setItem(PLACES, '{');
  await add('g');
  expect(namesOf(await readStored(PLACES))).toEqual(['g']);
});

test('puts the nearest place first, or the second of two equally near ones', () => {
  const far = { ...place('far'), type: PlaceType.RecentPlace, position: { latitude: 62, longitude: 10 } };
  const near = { ...place('near'), type: PlaceType.RecentPlace };
  const turn = (first: typeof far, second: typeof far) =>
    putNearestPlaceFirst({ first, second }, { latitude: 60, longitude: 10 }).first.name;
  expect([turn(far, near), turn(near, far), turn(near, { ...near, name: 'as near' })]).toEqual([
    'near',
    'near',
    'as near',
  ]);
});

test('forgets recent addresses but keeps stations', async () => {
  const station = { ...place('Hamar'), type: PlaceType.RecentPlace, categories: [{ id: 'railway-station' }] };
  const [door, other] = [place('Storgata 1'), place('Ski')].map((one) => ({ ...one, type: PlaceType.RecentPlace }));
  const ski = { ...other, categories: station.categories };
  const pairs = [
    { first: door, second: station },
    { first: ski, second: station },
  ];
  await keyValueStore.setItem(PLACES, JSON.stringify([door, station]));
  await keyValueStore.setItem(PAIRS, JSON.stringify(pairs));
  await forgetRecentAddresses();
  expect(namesOf(await readStored(PLACES))).toEqual(['Hamar']);
  expect(await readStored(PAIRS)).toEqual([pairs[1]]);
});
