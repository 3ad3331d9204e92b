import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useAtomValue } from 'jotai';
import { Text } from 'react-native';
import { useAlertState } from '../../components/dialogs/useAlertState';
import { bottomSnackbarStateAtom } from '../../components/messages/BottomSnackbar';
import { retryFailedReads } from '../../core/remoteData/failedReads';
import { SWRConfigProvider } from '../../core/remoteData/SWRConfigProvider';
import { clearLoginState, setUserProfileState } from '../../core/session/loginState';
import { userIdAtom } from '../../core/session/userIdAtom';
import { fakeNetwork, jsonResponse, type SentRequest } from '../../testing/fakeNetwork';
import { renderInStack } from '../../testing/renderInStack';
import { searchStation } from '../../testing/searchStation';
import { signIn } from '../../testing/signIn';
import { AddFavoriteScreen } from './AddFavoriteScreen';
import { FavoritesScreen } from './FavoritesScreen';
import type { Favorite } from './favoritesApi';

const OSLO = { code: 'NSR:StopPlace:1', name: 'Oslo S' };
const HAMAR = { code: 'NSR:StopPlace:2', name: 'Hamar' };
const MOSS = { code: 'NSR:StopPlace:3', name: 'Moss' };

const favorite = (from: Favorite['from'], to: Favorite['to'], more: Partial<Favorite> = {}): Favorite => ({
  from,
  to,
  sortOrder: 0,
  type: 'TRAIN',
  stationPairId: `${from.code}-${to.code}`,
  nextDepartures: [],
  ...more,
});

const stations = [OSLO, HAMAR, MOSS].map(({ code, name }) => searchStation(name, { nsrCode: code }));

function Told() {
  const { text } = useAtomValue(bottomSnackbarStateAtom);
  return <Text>{`Told: ${useAlertState().alertState?.message ?? text ?? ''}`}</Text>;
}

const inApp = (Screen: () => React.ReactNode) => () => (
  <SWRConfigProvider>
    <Screen />
    <Told />
  </SWRConfigProvider>
);

type Answer = (request: SentRequest) => Response | Promise<Response>;

/** `list` is the list in the backend, and `change` responds to changes. */
async function show(first: 'Favorites' | 'AddFavorite', list: Favorite[], change: Answer = () => jsonResponse(list)) {
  const network = fakeNetwork((request) => {
    if (request.url.endsWith('/api/stops')) return jsonResponse(stations);
    return request.method === 'GET' ? jsonResponse(list) : change(request);
  });
  const screens = { Favorites: inApp(FavoritesScreen), AddFavorite: inApp(AddFavoriteScreen) };
  const { [first]: opened, ...others } = screens;
  const view = await renderInStack({ [first]: opened, ...others }, undefined, (store) => store.set(userIdAtom, '42'));
  const getChanges = () => network.requests.filter(({ method }) => method !== 'GET');
  return { ...view, network, getChanges };
}

const getRoutes = async () =>
  (await screen.findAllByRole('button', { name: /Slett$/ })).map(({ props }) => props.accessibilityLabel);
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));

beforeEach(async () => {
  signIn('42');
  await setUserProfileState({ userId: '42' } as never);
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(async () => {
  signIn(null);
  await clearLoginState();
});

test.each([
  ['an order is kept', [2, 0, 1], ['Hamar til Moss. Slett', 'Moss til Oslo S. Slett', 'Oslo S til Hamar. Slett'], []],
  [
    'none is given an order, once',
    [0, 0, 0],
    ['Oslo S til Hamar. Slett', 'Hamar til Moss. Slett', 'Moss til Oslo S. Slett'],
    [[0, 1, 2]],
  ],
])('sorts the favourites, and saves their order once if there is none: %s', async (_, [a, b, c], routes, sent) => {
  const list = [
    favorite(OSLO, HAMAR, { sortOrder: a as number }),
    favorite(HAMAR, MOSS, { sortOrder: b as number }),
    favorite(MOSS, OSLO, { sortOrder: c as number }),
  ];
  const { getChanges } = await show('Favorites', list);
  expect(await getRoutes()).toEqual(routes);
  for (let drawing = 0; drawing < 3; drawing += 1) await act(async () => retryFailedReads());
  const orders = getChanges().map(({ body }) =>
    (JSON.parse(body as string) as Favorite[]).map(({ sortOrder }) => sortOrder),
  );
  expect(orders).toEqual(sent);
});

test('deletes the favourite by bus, not the one by train, and restores it after a failure', async () => {
  const list = [favorite(OSLO, HAMAR, { sortOrder: 1 }), favorite(OSLO, HAMAR, { type: 'BUS', sortOrder: 2 })];
  let fail = () => {};
  const failing = new Promise<Response>((resolve) => {
    fail = () => resolve(jsonResponse({}, 500));
  });
  const { getChanges } = await show('Favorites', list, () => failing);
  const [, byBus] = await screen.findAllByRole('button', { name: /Slett$/ });
  await fireEvent.press(byBus as never);
  await press('Slett');
  await waitFor(() => expect(getChanges()).toMatchObject([{ method: 'DELETE', body: { type: 'BUS' } }]));
  expect(await getRoutes()).toHaveLength(1);
  await act(async () => fail());
  await screen.findByText('Told: Vi fikk ikke slettet favoritten. Prøv igjen.');
  expect(await getRoutes()).toHaveLength(2);
});

async function chooseTwo(from: string, to: string) {
  await fireEvent.changeText(await screen.findByLabelText('Hvor fra?'), from);
  await press(/, togstasjon$/);
  await fireEvent.changeText(screen.getByLabelText('Hvor til?'), to);
  await press(/, togstasjon$/);
}

test('adds a favourite and opens the list', async () => {
  const added = favorite(OSLO, HAMAR);
  const { getChanges, getRouteName, navigation } = await show('AddFavorite', [], () => jsonResponse([added]));
  await chooseTwo('oslp', 'ham');
  await press('Legg til favoritt');
  await waitFor(() => expect(getRouteName()).toBe('Favorites'));
  expect(getChanges()).toMatchObject([
    { method: 'POST', body: { from: OSLO, to: HAMAR, sortOrder: 0, type: 'TRAIN' } },
  ]);
  expect(navigation.canGoBack()).toBe(false);
});

test('adding a favourite that exists already sends nothing and opens the list', async () => {
  const { getChanges, getRouteName } = await show('AddFavorite', [favorite(OSLO, HAMAR)]);
  await chooseTwo('osl', 'ham');
  await press('Legg til favoritt');
  await waitFor(() => expect(getRouteName()).toBe('Favorites'));
  expect(getChanges()).toEqual([]);
});

test('shows an error if adding fails, and keeps both stations', async () => {
  const { getRouteName } = await show('AddFavorite', [], () => jsonResponse({}, 500));
  await chooseTwo('osl', 'osl');
  expect(screen.getByText('Velg to forskjellige stasjoner.')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Legg til favoritt' })).toBeDisabled();
  await fireEvent.changeText(screen.getByLabelText('Hvor til?'), 'mos');
  await press('Moss, togstasjon');
  await press('Legg til favoritt');
  await screen.findByText('Told: Vi fikk ikke lagret favoritten. Prøv igjen.');
  expect(getRouteName()).toBe('AddFavorite');
  expect([screen.getByLabelText('Hvor fra?').props.value, screen.getByLabelText('Hvor til?').props.value]).toEqual([
    'Oslo S',
    'Moss',
  ]);
});

test.each([200, 500])('shows the next traveller nothing about a favourite still being added (%s)', async (status) => {
  let answer = () => {};
  const answered = new Promise<Response>((resolve) => {
    answer = () => resolve(jsonResponse([], status));
  });
  const { getChanges } = await show('AddFavorite', [], () => answered);
  await chooseTwo('osl', 'ham');
  await press('Legg til favoritt');
  await waitFor(() => expect(getChanges()).toHaveLength(1));
  signIn('43');
  await act(async () => answer());
  expect(await screen.findByText(/^Told:/)).toHaveTextContent('Told:');
});

test('loads the favourites again after a failure when the network returns', async () => {
  const { network } = await show('Favorites', []);
  await screen.findByText('Reiser du ofte samme strekning?');
  const usual = network.answer;
  network.answer = () => jsonResponse({}, 500);
  await screen.unmount();
  await renderInStack({ Favorites: inApp(FavoritesScreen) }, undefined, (store) => store.set(userIdAtom, '42'));
  await screen.findByText(/Vi fikk ikke hentet favorittene dine/);
  network.answer = usual;
  await act(async () => retryFailedReads());
  await screen.findByText('Reiser du ofte samme strekning?');
});
