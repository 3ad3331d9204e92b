import { act, fireEvent, renderHook } from '@testing-library/react-native';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { AutosuggestPlace } from '../../../travel/places/selectablePlace';
import { debounce } from './debounce';
import { getPlaceIconsForCategories } from './getPlaceIconsForCategories';
import { HighlightedText } from './HighlightedText';
import { SearchSuggestionsContainer } from './SearchSuggestionsContainer';
import { usePlaceSuggestions } from './usePlaceSuggestions';

const place = (name: string, ...categories: string[]) => ({
  id: name,
  name,
  shortDescription: 'Oslo',
  position: { latitude: 59, longitude: 10 },
  categories: categories.map((id) => ({ id })),
  externalReferences: [{ origin: 'NSR', id: `NSR:StopPlace:${name}` }],
});
const suggest = (...suggestions: ReturnType<typeof place>[]) => jsonResponse({ suggestions });
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('searches once for each pause in typing and drops late answers', async () => {
  const answers: Record<string, () => void> = {};
  const { requests } = fakeNetwork(({ url }) => {
    const query = decodeURIComponent(url.split('query=')[1] ?? '');
    return new Promise((resolve) => {
      answers[query] = () => resolve(suggest(place(query)));
    });
  });
  const { result, rerender } = await renderHook(({ query }: { query: string }) => usePlaceSuggestions(query), {
    initialProps: { query: 'O' },
  });
  for (const query of ['Os', 'Osl', 'Oslo']) {
    await wait(150);
    await rerender({ query });
  }
  await wait(199);
  expect(requests).toHaveLength(0);
  await wait(1);
  expect(requests.map(({ url }) => url.split('?')[1])).toEqual(['query=Oslo']);
  expect(result.current.type).toBe('loading');

  await rerender({ query: 'Oslo S' });
  await wait(200);
  answers['Oslo S']?.();
  await wait(0);
  answers.Oslo?.();
  await wait(0);
  expect(result.current).toMatchObject({ type: 'success', body: { suggestions: [{ name: 'Oslo S' }] } });
});

test('repeats a failed search when the network is back, and never hides a newer answer', async () => {
  const network = fakeNetwork(networkFailure);
  const { result, rerender } = await renderHook(({ query }: { query: string }) => usePlaceSuggestions(query), {
    initialProps: { query: 'Oslo' },
  });
  await wait(5000);
  expect(result.current.type).toBe('error');
  network.answer = () => suggest(place('Oslo S'));
  await act(async () => retryFailedReads());
  await wait(200);
  expect(result.current.type).toBe('success');

  let fail = () => {};
  network.answer = () =>
    new Promise((resolve) => {
      fail = () => resolve(jsonResponse({}, 500));
    });
  await rerender({ query: 'Ham' });
  await wait(200);
  network.answer = () => suggest(place('Hamar'));
  await rerender({ query: 'Hamar' });
  await wait(200);
  fail();
  await wait(5000);
  expect(result.current).toMatchObject({ type: 'success', body: { suggestions: [{ name: 'Hamar' }] } });
});

test('lists stops before other places, without the stop already chosen', async () => {
  fakeNetwork(() =>
    suggest(place('Oslo lufthavn', 'airport'), place('Oslo S', 'railway-station'), place('Osloveien', 'bus-stop')),
  );
  const choose = jest.fn();
  const { getAllByRole, getByRole } = await renderWithApp(
    <SearchSuggestionsContainer
      query="oslo"
      onPlaceSelected={choose}
      alreadySelectedStop={{ ...place('Oslo S'), type: 'autosuggest-place' } as AutosuggestPlace}
    />,
  );
  await wait(200);
  expect(getAllByRole('header').map(({ props }) => props.children)).toEqual(['Stasjoner og holdeplasser', 'Steder']);
  expect(getAllByRole('button').map(({ props }) => props.accessibilityLabel)).toEqual([
    'Osloveien. Oslo.',
    'Oslo lufthavn. Oslo.',
  ]);
  await fireEvent.press(getByRole('button', { name: 'Osloveien. Oslo.' }));
  expect(choose).toHaveBeenCalledWith(expect.objectContaining({ name: 'Osloveien' }), 'autosuggest-results');
});

test('explains a failure and an empty answer, and searches again for the next text', async () => {
  const network = fakeNetwork(networkFailure);
  const search = (query: string) => <SearchSuggestionsContainer query={query} onPlaceSelected={jest.fn()} />;
  const { getByText, rerender } = await renderWithApp(search('os'));
  await wait(200);
  getByText('En feil oppstod ved lasting av adresseforslag. Prøv igjen senere.');
  network.answer = () => suggest();
  await rerender(search('osl'));
  await wait(200);
  getByText('Vi fant ingen steder med dette navnet');
});

test.each([
  ['Oslo S', ' oSLO ', ['Oslo']],
  ['Kongsberg', 'berg', ['berg']],
  ['Hamar', 'x', []],
  ['Hamar', ' ', []],
])('in "%s", shows the typed "%s" in bold', async (text, highlightedText, bold) => {
  const { queryAllByText } = await renderWithApp(<HighlightedText text={text} highlightedText={highlightedText} />);
  const parts = queryAllByText(/./).filter(({ props }) => JSON.stringify(props.style).includes('"bold"'));
  expect(parts.map(({ props }) => props.children)).toEqual(bold);
});

test.each([
  [['public-transport', 'public-transport'], ['bus']],
  [['public-transport', 'railway-station'], ['TRAIN']],
  [['bus-stop', 'bus-station', 'BUS'], ['BUS']],
  [
    ['ferry-stop', 'tram-station', 'taxi-stand'],
    ['WATER', 'TRAM', 'taxi'],
  ],
  [['city-town-village'], ['place']],
  [[], ['place']],
])('picks the icons for the categories %j', (ids, expected) => {
  expect(getPlaceIconsForCategories(ids).map(({ key }) => key)).toEqual(expected);
});

test('debounce runs only the first call of a group', () => {
  const run = jest.fn();
  const press = debounce(run, 100);
  press(1);
  jest.advanceTimersByTime(90);
  press(2);
  jest.advanceTimersByTime(90);
  press(3);
  jest.advanceTimersByTime(100);
  press(4);
  expect(run.mock.calls).toEqual([[1], [4]]);
});
