import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { Text } from 'react-native';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { SWRConfigProvider } from '../../../core/remoteData/SWRConfigProvider';
import { clearLoginState, setUserProfileState } from '../../../core/session/loginState';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appRegionAtom } from '../../../core/texts/appRegionState';
import { fakeNetwork, jsonResponse, networkFailure, type SentRequest } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { settle } from '../../../testing/settle';
import { signIn } from '../../../testing/signIn';
import { useFavoriteDepartureNavigation } from '../useFavoriteDepartureNavigation';
import { useHomeScreenRefresh } from '../useHomeScreenRefresh';
import { HomeScreenFavoritesContainer } from './HomeScreenFavorites';

const station = (name: string) => ({ code: `NSR:StopPlace:${name}`, name });
const favorite = (from: string, to: string, more: object = {}) => ({
  from: station(from),
  to: station(to),
  sortOrder: 0,
  type: 'TRAIN',
  stationPairId: `${from}-${to}`,
  nextDepartures: [],
  ...more,
});

const place = (displayName: string) => ({
  displayName,
  externalReferences: [],
  timezone: 'Europe/Oslo',
  location: { latitude: 59.9, longitude: 10.7 },
});
const at = (time: string) => `2026-12-22T${time}:00+01:00`;
const duration = { days: 0, hours: 1, minutes: 0 };

/** A train that takes an hour. "x" marks a cancelled train, "10:00>10:12" a late one. */
function departure(text: string) {
  const [time = '', expected = time] = text.replace('x', '').split('>');
  const [from, to] = [place('Oslo S'), place('Hamar')];
  const times = { departureScheduled: at(time), arrivalScheduled: moment(at(time)).add(1, 'hour').format() };
  const leg = {
    ...times,
    id: time,
    mode: 'TRAIN',
    duration,
    shape: '',
    from,
    to,
    intermediateStops: [],
    serviceJourney: { id: time },
    branding: { name: 'Tavo' },
    operator: { id: 'NSB:Authority:NSB', name: 'Tavo' },
    line: { name: 'RE10', colour: '#00685e', textColour: '#ffffff' },
    situationMessages: [],
    onBoardServices: [],
    submode: 'NONE',
    cancellationStatus: text.endsWith('x') ? 'FULLY_CANCELLED' : 'NOT_CANCELLED',
  };
  return {
    id: `${Math.random()}`,
    departure: at(expected),
    arrival: times.arrivalScheduled,
    totalDuration: duration,
    from,
    to,
    legs: [leg],
  };
}

const toSuggestions = (...times: string[]) =>
  jsonResponse({
    suggestions: times.map(departure),
    permittedValueTags: [],
    messages: [],
    plannedDeviationMessages: [],
    unexpectedDeviationMessages: [],
  });

type Search = { date: string; from: { userQuery: { searchTerm: string } }; filter: { includeModes: string[] } };

const Home = () => (
  <SWRConfigProvider>
    <HomeScreenFavoritesContainer {...useFavoriteDepartureNavigation()} />
    <Pull />
  </SWRConfigProvider>
);
const Pull = () => <Text onPress={useHomeScreenRefresh().refresh}>Pull</Text>;

async function show(
  favorites: object[],
  answerSearch: (search: Search) => Response | Promise<Response>,
  region: 'norway' | 'sweden' = 'norway',
) {
  const network = fakeNetwork(({ url, body }: SentRequest) => {
    if (url.endsWith('/favorites')) return jsonResponse(favorites);
    if (url.endsWith('/search')) return answerSearch(body as Search);
    return jsonResponse({});
  });
  const view = await renderInStack(
    { Home, TravelPlannerStack: () => null, MenuStack: () => null },
    undefined,
    (store) => {
      store.set(userIdAtom, '42');
      store.set(appRegionAtom, region);
    },
  );
  const getSearches = () =>
    network.requests
      .filter(({ url }) => url.endsWith('/search'))
      .map(({ body }) => `${(body as Search).date.slice(11, 16)} ${(body as Search).filter.includeModes}`);
  return { ...view, network, getSearches };
}

const row = (name: string) => screen.findByRole('button', { name: new RegExp(`^Favoritt: ${name}`) });
const openRow = async (name: string) => fireEvent.press(await row(name));
const getTimes = () => screen.queryAllByText(/^\d\d:\d\d–/).map((text) => String(text.children[0]).slice(0, 5));

const realTimers = [
  'nextTick',
  'queueMicrotask',
  'setImmediate',
  'clearImmediate',
  'setTimeout',
  'clearTimeout',
  'requestAnimationFrame',
  'cancelAnimationFrame',
  'performance',
] as const;

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(at('09:58')), doNotFake: [...realTimers] });
  moment.tz.setDefault('Europe/Oslo');
  await AsyncStorage.clear();
  signIn('42');
  await setUserProfileState({ userId: '42' } as never);
  for (const method of ['error', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(async () => {
  jest.useRealTimers();
  signIn(null);
  await clearLoginState();
});

test('shows each later departure once; if there are no more, a button opens the planner', async () => {
  const pages = [['10:00', '10:30x', '11:00x'], ['10:30x', '11:00x', '11:30'], ['11:30']];
  const { getSearches, navigation } = await show([favorite('Oslo S', 'Hamar')], () =>
    toSuggestions(...(pages.shift() ?? [])),
  );
  await openRow('Oslo S til Hamar');
  await fireEvent.press(await screen.findByRole('button', { name: 'Hent senere avganger' }));
  await waitFor(() => expect(getTimes()).toEqual(['10:00', '10:30', '11:00', '11:30']));
  await fireEvent.press(screen.getByRole('button', { name: 'Hent senere avganger' }));
  const seeMore = await screen.findByRole('button', { name: 'Se flere avganger' });
  expect(getTimes()).toHaveLength(4);
  await fireEvent.press(seeMore);
  expect(getSearches()).toEqual(['09:58 TRAIN', '10:01 TRAIN', '11:31 TRAIN']);
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'TravelPlannerStack',
    params: {
      screen: 'TravelPlannerSearchScreen',
      params: {
        fromHomeScreen: true,
        predefinedSearchQuery: {
          from: { type: 'autosuggest-place', name: 'Oslo S', externalReferences: [{ origin: 'NSR' }] },
          filterSelection: { includeModes: ['TRAIN'] },
        },
      },
    },
  });
});

test('removes a departure once its train has left, even without network', async () => {
  const { network } = await show([favorite('Oslo S', 'Hamar')], () => toSuggestions('10:00', '10:30'));
  await openRow('Oslo S til Hamar');
  await waitFor(() => expect(getTimes()).toEqual(['10:00', '10:30']));
  const usual = network.answer;
  network.answer = networkFailure;
  await act(async () => jest.advanceTimersByTime(2 * 60_000));
  expect(getTimes()).toEqual(['10:00', '10:30']);
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(getTimes()).toEqual(['10:30']);
  await act(async () => jest.advanceTimersByTime(30 * 60_000));
  await screen.findByText(/^Vi fant ingenting akkurat nå/);
  network.answer = usual;
});

test('keeps a delayed train until it leaves', async () => {
  let times = ['10:00', '10:30'];
  await show([favorite('Oslo S', 'Hamar')], () => toSuggestions(...times));
  await openRow('Oslo S til Hamar');
  await waitFor(() => expect(getTimes()).toEqual(['10:00', '10:30']));
  times = ['10:00>10:12', '10:30'];
  await act(async () => jest.advanceTimersByTime(60_000));
  await waitFor(() => expect(getTimes()).toEqual(['10:12', '10:30']));
  await act(async () => jest.advanceTimersByTime(5 * 60_000));
  expect(getTimes()).toEqual(['10:12', '10:30']);
});

test('keeps the departures by bus apart from those by train on the same route', async () => {
  const both = [
    favorite('Oslo S', 'Hamar', { sortOrder: 1 }),
    favorite('Oslo S', 'Hamar', { type: 'BUS', sortOrder: 2 }),
  ];
  await show(both, ({ filter }) => (filter.includeModes[0] === 'BUS' ? toSuggestions() : toSuggestions('10:00')));
  const [byTrain, byBus] = await screen.findAllByRole('button', { name: /^Favoritt: / });
  await fireEvent.press(byTrain as never);
  await waitFor(() => expect(getTimes()).toEqual(['10:00']));
  await fireEvent.press(byBus as never);
  await screen.findByText('Vi fant ingen avganger på denne strekningen.');
  expect(getTimes()).toEqual(['10:00']);
});

test.each([
  ['norway', 1],
  ['sweden', 0],
] as const)('without favourites, shows in %s %i buttons to add one', async (region, count) => {
  const { network } = await show([], () => toSuggestions(), region);
  await waitFor(() => expect(network.requests.some(({ url }) => url.endsWith('/favorites'))).toBe(true));
  await act(settle);
  expect(screen.queryAllByRole('button', { name: 'Legg til favoritt' })).toHaveLength(count);
});

test('shows an error only in the row that failed, and loads that row again', async () => {
  let isDown = true;
  await show([favorite('Oslo S', 'Hamar'), favorite('Moss', 'Oslo S')], ({ from }) =>
    isDown && from.userQuery.searchTerm === 'Moss' ? jsonResponse({}, 500) : toSuggestions('10:00'),
  );
  await openRow('Oslo S til Hamar');
  await openRow('Moss til Oslo S');
  await screen.findByText(/^Vi fant ingenting akkurat nå/);
  await waitFor(() => expect(getTimes()).toEqual(['10:00']));
  isDown = false;
  await act(async () => retryFailedReads());
  await waitFor(() => expect(getTimes()).toEqual(['10:00', '10:00']));
});

test('loads later departures that failed once the network is back', async () => {
  const pages = [toSuggestions('10:00'), jsonResponse({}, 500), toSuggestions('10:30')];
  await show([favorite('Oslo S', 'Hamar')], () => pages.shift() ?? toSuggestions('10:00'));
  await openRow('Oslo S til Hamar');
  await fireEvent.press(await screen.findByRole('button', { name: 'Hent senere avganger' }));
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Hent senere avganger' })).toBeNull());
  await act(async () => retryFailedReads());
  await waitFor(() => expect(getTimes()).toEqual(['10:00', '10:30']));
});

test('doesn’t search for departures to a stop outside the national register', async () => {
  const foreign = { ...favorite('Oslo S', 'Arvika'), to: { code: '7400', name: 'Arvika' } };
  const { getSearches } = await show([foreign], () => toSuggestions('10:00'));
  await openRow('Oslo S til Arvika');
  await screen.findByText('Vi fant ingen avganger på denne strekningen.');
  expect(getSearches()).toEqual([]);
});

test('pulling down loads the favourites and their departures again', async () => {
  const pages = [['10:00'], ['10:00', '10:30']];
  const { network, getSearches } = await show([favorite('Oslo S', 'Hamar')], () =>
    toSuggestions(...(pages.shift() ?? [])),
  );
  await openRow('Oslo S til Hamar');
  await waitFor(() => expect(getTimes()).toEqual(['10:00']));
  await fireEvent.press(screen.getByText('Pull'));
  await waitFor(() => expect(getTimes()).toEqual(['10:00', '10:30']));
  expect(getSearches()).toHaveLength(2);
  expect(network.requests.filter(({ url }) => url.endsWith('/favorites'))).toHaveLength(2);
});
