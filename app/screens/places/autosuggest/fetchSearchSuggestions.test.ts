import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { OperatorFilter } from '../../../travel/operators/operatorFilter';
import { calculateDistance } from '../../../travel/places/position/calculateDistance';
import { fetchNearbyPlaces } from '../nearby/fetchNearbyPlaces';
import { fetchSearchSuggestions } from './fetchSearchSuggestions';

const position = { latitude: 59.91, longitude: 10.75 };
const oslo = {
  id: '1',
  name: 'Oslo S',
  shortDescription: 'Oslo',
  position,
  type: 'whatever',
  categories: [{ id: 'railway-station' }, { id: 'space-port' }, 'bus-stop'],
  externalReferences: [{ id: 'NSR:StopPlace:1', origin: 'NSR' }],
};
const pathOf = (url = '') => url.split('/location')[1];

test('encodes the search text in the address', async () => {
  const { requests } = fakeNetwork(() => new Response(null, { status: 204 }));
  expect(await fetchSearchSuggestions('Oslo S')).toEqual({ suggestions: [] });
  await fetchSearchSuggestions("Peppe's (Oslo)!", position, 'sweden', OperatorFilter.ALL);
  await fetchSearchSuggestions('a&b=c#d+e%');
  expect(requests.map(({ url }) => pathOf(url))).toEqual([
    '/places/autosuggest?query=Oslo%20S',
    '/places/autosuggest?query=Peppe%27s%20%28Oslo%29%21&position=59.91,10.75&searchOrigin=sweden&operatorFilter=ALL',
    '/places/autosuggest?query=a%26b%3Dc%23d%2Be%25',
  ]);
});

test('ignores unknown categories and bad references, but rejects a missing field', async () => {
  const network = fakeNetwork(() =>
    jsonResponse({
      suggestions: [{ ...oslo, externalReferences: [{ id: '1' }] }],
      message: { header: 'a', text: 'b' },
    }),
  );
  const { suggestions, message } = await fetchSearchSuggestions('Oslo');
  expect(suggestions[0]).toMatchObject({
    type: 'autosuggest-place',
    categories: [{ id: 'railway-station' }],
    externalReferences: [],
  });
  expect(message).toEqual({ header: 'a', text: 'b' });
  network.answer = () => jsonResponse({ suggestions: [{ ...oslo, categories: undefined }] });
  await expect(fetchSearchSuggestions('Oslo')).rejects.toContain('AutosuggestPlaceDecoder');
});

test('encodes the position for nearby places and returns none after a failure', async () => {
  const network = fakeNetwork(() => jsonResponse({ results: [oslo] }));
  expect(await fetchNearbyPlaces(position)).toMatchObject([{ type: 'nearby-place', name: 'Oslo S' }]);
  await fetchNearbyPlaces(position, OperatorFilter.GENERIC_TRAIN_NORWAY);
  expect(network.requests.map(({ url }) => pathOf(url))).toEqual([
    '/places/v1/nearby?position=59.91%2C10.75',
    '/places/v1/nearby?position=59.91%2C10.75&operatorFilter=GENERIC_TRAIN_NORWAY',
  ]);
  for (const answer of [networkFailure, () => jsonResponse({ results: [oslo, { ...oslo, externalReferences: 1 }] })]) {
    network.answer = answer;
    expect(await fetchNearbyPlaces(position)).toEqual([]);
  }
});

test('measures distances along the earth’s surface', () => {
  const at = (latitude: number, longitude: number) => ({ latitude, longitude });
  expect(calculateDistance(at(0, 0), at(0, 1))).toBeCloseTo(111.19, 2);
  expect(calculateDistance(position, position)).toBe(0);
  expect(calculateDistance(at(90, 0), at(-90, 0))).toBeCloseTo(Math.PI * 6371);
});
