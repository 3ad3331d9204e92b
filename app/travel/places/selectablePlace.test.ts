import { setLanguage } from '../../core/texts/currentLanguage';
import { Language } from '../../core/texts/Language';
import { PlaceCategoryId } from './placeCategories';
import {
  type AutosuggestPlace,
  getCategoriesOfSelectablePlace,
  getDisplayTextOfSelectablePlace,
  getExternalReferenceOfSelectablePlace,
  getPositionOfPlace,
  mapSelectablePlaceToSearchQuery,
  PlaceType,
  type SelectablePlace,
  selectablePlacesAreEqual,
  type UserPlace,
} from './selectablePlace';
import { comparePlaces, getUserPlaceTypeFromAutosuggestPlace, UserPlaceType } from './userPlaceTitles';

const position = { latitude: 59.91, longitude: 10.75 };
const found = (id: string, ...externalReferences: [origin: string, id: string][]): AutosuggestPlace => ({
  type: PlaceType.AutosuggestPlace,
  id,
  name: id,
  shortDescription: '',
  position,
  categories: [{ id: PlaceCategoryId.RAILWAY_STATION }],
  externalReferences: externalReferences.map(([origin, reference]) => ({ origin, id: reference })),
});
const saved = (userPlaceType: UserPlaceType, title: string): UserPlace => ({
  type: PlaceType.UserPlace,
  id: title,
  title,
  userPlaceType,
  name: 'Storgata 1',
  address: { countryCode: 'NO' },
  position,
  externalReferences: [],
});
const here: SelectablePlace = { type: PlaceType.CurrentPosition };
const at = (latitude: number): SelectablePlace => ({
  type: PlaceType.CurrentPositionCoordinates,
  position: { latitude, longitude: 10 },
});
const station: SelectablePlace = { type: PlaceType.StationPlace, name: 'Oslo S', ...position };

afterEach(() => setLanguage(Language.Norwegian));

test.each<[boolean, string, SelectablePlace, SelectablePlace]>([
  [true, 'one NSR stop', found('a', ['NSR', 'NSR:StopPlace:1']), found('b', ['X', '1'], ['Y', 'NSR:StopPlace:1'])],
  [false, 'two NSR stops', found('a', ['NSR', 'NSR:StopPlace:1']), found('a', ['NSR', 'NSR:StopPlace:2'])],
  [
    true,
    'one Swedish station with two NSR ids',
    found('a', ['NSR', 'NSR:StopPlace:1'], ['SILVER_RAIL_1', '7']),
    found('b', ['NSR', 'NSR:StopPlace:2'], ['SILVER_RAIL', '7']),
  ],
  [false, 'places of other registers', found('a', ['OSM', '1']), found('a', ['OSM', '1'])],
  [false, 'empty ids', found('a', ['SILVER_RAIL', '']), found('a', ['SILVER_RAIL', ''])],
  [false, 'a stop of another kind', found('a', ['NSR', 'NSR:StopPlace:1']), { ...found('a'), type: 'recent-place' }],
  [true, 'recent places by id', { ...found('a'), type: 'recent-place' }, { ...found('a'), type: 'recent-place' }],
  [true, 'the device', here, here],
  [true, 'one point', at(59), at(59)],
  [false, 'two points', at(59), at(59.0001)],
  [true, 'stations by name', station, { ...station, latitude: 0 }],
  [false, 'kinds that the app does not know', { type: 'new' } as never, { type: 'new' } as never],
])('places are equal: %s, %s', (expected, _name, a, b) => expect(selectablePlacesAreEqual(a, b)).toBe(expected));

test('shows places by name, but home, work and the own position in the app’s language', () => {
  const home = saved(UserPlaceType.HOME, 'Hjem');
  const places = [here, at(1), home, saved(UserPlaceType.CUSTOM, 'Hytta'), station];
  expect(places.map(getDisplayTextOfSelectablePlace)).toEqual([
    'Min posisjon',
    'Min posisjon',
    'Hjem',
    'Hytta',
    'Oslo S',
  ]);
  setLanguage(Language.English);
  expect([here, home].map(getDisplayTextOfSelectablePlace)).toEqual(['My position', 'Home']);
});

test('gives position, categories and references of a place, and its search query', async () => {
  expect(getPositionOfPlace(station)).toEqual(position);
  expect(getCategoriesOfSelectablePlace(saved(UserPlaceType.RAILWAY_STATION, 'a'))).toEqual([]);
  expect(getExternalReferenceOfSelectablePlace(station)).toEqual([]);
  expect(await mapSelectablePlaceToSearchQuery(found('Hamar', ['NSR', '1']), 'ham')).toEqual({
    ...position,
    userQuery: { searchTerm: 'ham' },
    externalReferences: [{ origin: 'NSR', id: '1' }],
  });
  await expect(mapSelectablePlaceToSearchQuery(here)).rejects.toThrow();
});

test.each([
  ['RAILWAY_STATION', ['bus-stop', 'railway-station'], 'NSR'],
  ['PUBLIC_TRANSPORT', ['harbour-port', 'public-transport'], 'NSR'],
  ['PUBLIC_TRANSPORT', ['tram-station'], 'NSR'],
  ['CUSTOM', ['ferry-stop'], 'NSR'],
  ['CUSTOM', ['railway-station'], 'SILVER_RAIL'],
  ['CUSTOM', [], 'NSR'],
] as const)('saves a place as %s with the categories %j from %s', (expected, ids, origin) => {
  const place = { categories: ids.map((id) => ({ id })), externalReferences: [{ id: '1', origin }] };
  expect(getUserPlaceTypeFromAutosuggestPlace(place)).toBe(expected);
});

test('sorts home and work before other places, each group by title', () => {
  const places = [
    saved(UserPlaceType.CUSTOM, 'alpha'),
    saved(UserPlaceType.CUSTOM, 'Alpha'),
    saved(UserPlaceType.WORK, 'Zeta'),
    saved(UserPlaceType.HOME, 'Beta'),
  ];
  expect(places.sort(comparePlaces).map(({ title }) => title)).toEqual(['Beta', 'Zeta', 'Alpha', 'alpha']);
});
