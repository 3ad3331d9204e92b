import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import { signIn } from '../../testing/signIn';
import {
  addFavorite,
  deleteFavorite,
  type Favorite,
  fetchFavorites,
  hasSimilarFavorite,
  updateFavorites,
} from './favoritesApi';

const favorite: Favorite = {
  from: { code: 'NSR:1', name: 'Oslo S' },
  to: { code: 'NSR:2', name: 'Hamar' },
  sortOrder: 3,
  type: 'TRAIN',
  stationPairId: '9',
  nextDepartures: [],
  travelSuggestions: [{ id: 'a' }],
};

afterEach(() => signIn(null));

test('without a user there are no favourites, and none can be changed', async () => {
  const { requests } = fakeNetwork();
  expect(await fetchFavorites()).toEqual([]);
  await expect(addFavorite(favorite)).rejects.toThrow('User is not logged in');
  await expect(updateFavorites([favorite])).rejects.toThrow('User is not logged in');
  expect(() => deleteFavorite(favorite)).toThrow('User is not logged in');
  expect(requests).toEqual([]);
});

test('doesn’t send the journeys that the home screen adds to a favourite', async () => {
  signIn('42');
  const { requests } = fakeNetwork(() => jsonResponse([]));
  await addFavorite(favorite);
  await deleteFavorite(favorite);
  await updateFavorites([favorite]);
  const { from, to, type } = favorite;
  expect(requests.map(({ method, url, body }) => [method, url.split('/users/')[1], body])).toEqual([
    ['POST', '42/favorites', { from, to, sortOrder: 0, type }],
    ['DELETE', '42/favorites', { ...favorite, travelSuggestions: [] }],
    ['POST', '42/favorites/update-sort-order', JSON.stringify([{ ...favorite, travelSuggestions: [] }])],
  ]);
  expect(favorite.travelSuggestions).toHaveLength(1);
});

test('skips a favourite that can’t be read, but fails if the answer isn’t a list', async () => {
  signIn('42');
  const unread = [null, { ...favorite, to: null }, { ...favorite, type: 'FERRY' }];
  const network = fakeNetwork(() => jsonResponse([...unread, { ...favorite, sortOrder: null }]));
  expect(await fetchFavorites()).toEqual([{ ...favorite, sortOrder: 0 }]);
  network.answer = () => jsonResponse({});
  await expect(fetchFavorites()).rejects.toMatch(/expected a list/);
});

test('the same stations by bus are another favourite', () => {
  expect(hasSimilarFavorite(favorite, [favorite])).toBe(true);
  expect(hasSimilarFavorite({ ...favorite, type: 'BUS' }, [favorite])).toBe(false);
  expect(hasSimilarFavorite({ ...favorite, to: { code: 'NSR:3', name: 'Hamar' } }, [favorite])).toBe(false);
});
