import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import { searchStation as station } from '../../testing/searchStation';
import { fetchStationsList } from './fetchStationsList';
import { filterStationsByQuery } from './filterStationsByQuery';
import { isAtMostOneEditApart, levenshteinDistance } from './levenshteinDistance';
import type { SearchStation } from './SearchStation';
import { sortByType, sortStations } from './sortStations';
import { sortStationsByQuery } from './sortStationsByQuery';

const stations = [
  station('Osen'),
  station('Oslo lufthavn', { aliases: ['Gardermoen'] }),
  station('Oslo S', { priority: true }),
  station('Asker'),
  station('Oppdal'),
  station('Skien (Nylende)', { administrativePlace: { municipalityName: 'Skien' } }),
  station('Bø', { administrativePlace: { municipalityName: 'Skien' }, type: 'Bussholdeplass' }),
];

const find = (query: string) =>
  sortStationsByQuery(filterStationsByQuery(stations, query), query).map(({ name }) => name);

test.each([
  ['osl', ['Oslo S', 'Oslo lufthavn', 'Osen']],
  ['os', ['Oslo S', 'Osen', 'Oslo lufthavn']],
  ['Oslp', ['Oslo S', 'Oslo lufthavn']],
  ['oppdal', ['Oppdal']],
  ['gard', ['Oslo lufthavn']],
  ['luft', ['Oslo lufthavn']],
  ['nyl', ['Skien (Nylende)']],
  ['skien', ['Skien (Nylende)', 'Bø']],
  ['ax', []],
  ['ax ', ['Asker']],
  ['', []],
])('"%s" finds %j', (query, names) => expect(find(query)).toEqual(names));

test('finds every station for a blank, and puts an exact name before one with priority', () => {
  expect(find(' ')).toHaveLength(stations.length);
  const alike = [station('Moss sentrum', { priority: true }), station('Moss')];
  expect(sortStationsByQuery(alike, 'moss').map(({ name }) => name)).toEqual(['Moss', 'Moss sentrum']);
});

test('sorts stations by priority and the Norwegian alphabet, or by type', () => {
  const names = (list: SearchStation[]) => list.map(({ name }) => name);
  const list = ['Ål', 'Ørje', 'Asker'].map((name) => station(name));
  expect(names(sortStations([...list, station('Voss', { priority: true })]))).toEqual(['Voss', 'Asker', 'Ørje', 'Ål']);
  expect(names([...stations].sort((a, b) => sortByType(a, b, 'Bussholdeplass'))).slice(0, 2)).toEqual(['Bø', 'Osen']);
});

test.each([
  ['', '', 0],
  ['', 'oslo', 4],
  ['oslo', 'oslp', 1],
  ['oslo', 'olso', 2],
  ['oslo', 'slo', 1],
  ['oslo', 'ooslo', 1],
  ['Oslo', 'oslo', 1],
  ['kitten', 'sitting', 3],
])('the distance from "%s" to "%s" is %i edits', (one, other, distance) => {
  expect([levenshteinDistance(one, other), levenshteinDistance(other, one)]).toEqual([distance, distance]);
  expect(isAtMostOneEditApart(one, other)).toBe(distance <= 1);
});

test('rejects a list with an unreadable station', async () => {
  const network = fakeNetwork(() => jsonResponse(stations));
  expect(await fetchStationsList()).toEqual(stations);
  expect(network.requests[0]).toMatchObject({ method: 'GET', headers: { Accept: 'application/json' } });
  network.answer = () => jsonResponse([...stations, { name: 'Half a station' }]);
  await expect(fetchStationsList()).rejects.toContain('StationDecoder');
});
