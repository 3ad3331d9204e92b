import { act, fireEvent, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { BottomSnackbar } from '../../components/messages/BottomSnackbar';
import { countStuckLists } from '../../testing/countStuckLists';
import { fakeNetwork, jsonResponse, networkFailure } from '../../testing/fakeNetwork';
import { renderInStack } from '../../testing/renderInStack';
import { renderWithApp } from '../../testing/renderWithApp';
import { settle } from '../../testing/settle';
import { signIn } from '../../testing/signIn';
import { deleteMyPlace, fetchMyPlaces } from '../../travel/places/userPlacesApi';
import { MyPlacesScreen } from './MyPlacesScreen';
import * as own from './myPlacesScreens';

const home = {
  id: 'a/1',
  type: 'HOME',
  userAssociatedTitle: 'Hjem',
  name: 'Storgata 1',
  address: { countryCode: 'NO', city: 'Oslo' },
  location: { latitude: '59.9111', longitude: '10.7528' },
  externalReferences: [],
};
/** Of a kind that this version of the app doesn't know. */
const cabin = { ...home, id: 'b', type: 'KIND_OF_TOMORROW', userAssociatedTitle: 'Hytta', name: 'Finse' };
const torggata = {
  id: '7',
  name: 'Torggata',
  shortDescription: 'Oslo',
  position: { latitude: 59.91, longitude: 10.75 },
  categories: [{ id: 'bus-stop' }, { id: 'railway-station' }],
  externalReferences: [{ id: 'NSR:StopPlace:7', origin: 'NSR' }],
};

/** Shows the screen for traveller 42. While `isFailing` is set, the backend refuses all changes. */
async function showMyPlaces(...places: object[]) {
  const backend = { isFailing: false, isInTunnel: false, isLostAfterWrite: false, places };
  const network = fakeNetwork(({ url, method }) => {
    if (backend.isInTunnel) throw new TypeError('Network request failed');
    if (url.includes('/autosuggest')) return jsonResponse({ suggestions: [torggata] });
    if (method === 'GET') return jsonResponse({ places: backend.places });
    backend.isInTunnel = backend.isLostAfterWrite;
    return backend.isFailing ? networkFailure() : new Response(null, { status: 204 });
  });
  signIn('42');
  const view = await renderWithApp(
    <>
      <MyPlacesScreen />
      <BottomSnackbar />
    </>,
  );
  const press = async (name: string | RegExp) =>
    fireEvent.press((await view.findAllByRole('button', { name })).at(-1) as never);
  return {
    ...view,
    backend,
    press,
    getWrites: () =>
      network.requests
        .filter(({ method }) => method !== 'GET')
        .map(({ method, url, body }) => [`${method} ${url.split('/user/')[1]}`, body]),
    search: async (text: string) => {
      await act(async () => fireEvent.changeText(await view.findByLabelText('Søk opp sted'), text));
      await view.findByRole('button', { name: 'Torggata. Oslo.' });
      expect(countStuckLists()).toBe(0);
      await press('Torggata. Oslo.');
    },
  };
}

afterEach(() => act(async () => signIn(null)));

test('a stop found by search is saved with its kind and its own name', async () => {
  const { press, search, findByText, findAllByText, getWrites, backend, queryByLabelText } = await showMyPlaces();
  await press('Legg til');
  await search('torg');
  backend.isFailing = true;
  await press('Legg til');
  // Once in the sheet, once in the snackbar behind it.
  expect(await findAllByText('Det oppstod en feil ved lagring av Torggata. Vennligst prøv igjen')).toHaveLength(2);
  expect(queryByLabelText('Søk opp sted')?.props.value).toBe('Torggata');

  backend.isFailing = false;
  await press('Legg til');
  await findByText('La til Torggata');
  const body = {
    type: 'RAILWAY_STATION',
    userAssociatedTitle: 'Torggata',
    placeName: 'Torggata',
    location: torggata.position,
    externalReferences: torggata.externalReferences,
  };
  expect(getWrites()).toEqual([
    ['POST users/42/myplaces/v2', body],
    ['POST users/42/myplaces/v2', body],
  ]);
});

test('a changed or emptied search text undoes the choice', async () => {
  const { press, search, queryByLabelText, getByLabelText, getWrites } = await showMyPlaces();
  await press('Legg til Jobb');
  await search('torg');
  expect(queryByLabelText('Lag eget kallenavn (valgfritt)')).toBeNull();
  await press('Tøm søkefeltet');
  // The form has no button any more, so this presses the one of the list.
  await press('Legg til');
  expect(getByLabelText('Søk opp sted').props.value).toBe('');
  expect(getWrites()).toEqual([]);
});

test('editing keeps the type of a place, and an empty title becomes the place’s name', async () => {
  const { press, findByLabelText, findByText, getWrites } = await showMyPlaces(home, cabin);
  await press('Lagret sted: Hytta, Finse');
  await act(async () => fireEvent.changeText(await findByLabelText('Lag eget kallenavn (valgfritt)'), ' '));
  await press(/^Lagre\. Endre sted/);
  await findByText('Endret Hytta');
  expect(getWrites()).toEqual([
    [
      'PATCH users/42/myplaces/v2/b',
      {
        userAssociatedTitle: 'Finse',
        placeName: 'Finse',
        location: { latitude: 59.9111, longitude: 10.7528 },
        externalReferences: [],
      },
    ],
  ]);
});

test('a new address can’t be saved until one of the results is chosen', async () => {
  const { press, search, findByLabelText, getByRole, findByText, getWrites } = await showMyPlaces(home);
  await press('Lagret sted: Hjem, Storgata 1');
  const field = await findByLabelText('Søk opp sted');
  const getSave = () => getByRole('button', { name: /^Lagre\./ });
  expect(getSave()).toBeEnabled();
  await act(async () => fireEvent.changeText(field, 'Torggata'));
  expect(getSave()).toBeDisabled();
  await search('Torggata');
  await press(/^Lagre\./);
  await findByText('Endret Hjem');
  expect(getWrites()).toMatchObject([['PATCH users/42/myplaces/v2/a%2F1', { placeName: 'Torggata' }]]);
});

test('shows places saved on another phone when reopened, and keeps the list without network', async () => {
  const { backend, rerender, findByText, getByText, queryByText } = await showMyPlaces(home);
  await findByText('Storgata 1');
  const openAgain = async () => {
    await rerender(<View />);
    await rerender(<MyPlacesScreen />);
    expect(getByText('Storgata 1')).toBeOnTheScreen();
  };
  backend.places = [home, cabin];
  await openAgain();
  await findByText('Hytta');
  backend.isInTunnel = true;
  await openAgain();
  await act(settle);
  expect(getByText('Hytta')).toBeOnTheScreen();
  expect(queryByText(/Sjekk at du har nett/)).toBeNull();
});

test('shows an error, not the old list, if the places can’t be loaded after a change', async () => {
  const { backend, press, findByText, queryByText } = await showMyPlaces(home, cabin);
  await press('Lagret sted: Hytta, Finse');
  await press('Slett sted: Hytta');
  backend.isLostAfterWrite = true;
  await press('Slett');
  await findByText('Vi fikk ikke hentet stedene dine. Sjekk at du har nett.');
  expect(queryByText('Storgata 1')).toBeNull();
  backend.isInTunnel = false;
  backend.places = [home];
  await press('Prøv igjen');
  await findByText('Storgata 1');
});

test('asks before deleting a place, and keeps the form if deleting fails', async () => {
  const { press, findByText, findAllByText, getWrites, backend, getByLabelText } = await showMyPlaces(home);
  await press('Lagret sted: Hjem, Storgata 1');
  await press('Slett sted: Hjem');
  await findByText('Er du sikker på at du vil slette Hjem?');
  backend.isFailing = true;
  await press('Slett');
  await findAllByText('Kunne ikke slette Hjem. Vennligst prøv igjen');
  expect(getByLabelText('Søk opp sted').props.value).toBe('Storgata 1');
  backend.isFailing = false;
  await press('Slett sted: Hjem');
  await press('Slett');
  await findByText('Slettet Hjem');
  expect(getWrites().map(([call]) => call)).toEqual(Array(2).fill('DELETE users/42/myplaces/a%2F1'));
});

test('skips places that can’t be read, but fails if the whole answer can’t be', async () => {
  const bad = [
    { ...home, address: {} },
    { ...home, name: undefined },
    { ...home, location: { latitude: 'x', longitude: '1' } },
  ];
  const network = fakeNetwork(() => jsonResponse({ places: [...bad, cabin] }));
  expect(await fetchMyPlaces('42')).toMatchObject([
    { title: 'Hytta', userPlaceType: 'CUSTOM', position: { latitude: 59.9111, longitude: 10.7528 } },
  ]);
  network.answer = () => new Response(null, { status: 204 });
  await expect(fetchMyPlaces('42')).rejects.toContain('UserPlaceResponseDecoder');
  expect(() => deleteMyPlace('b')).toThrow('User is not logged in');
});

test('keeps typed text if the login expires, but only for the same traveller', async () => {
  fakeNetwork(({ url }) => jsonResponse(url.includes('/autosuggest') ? { suggestions: [torggata] } : { places: [] }));
  let switchTo = (_userId: string | null) => {};
  await renderInStack({ MyPlaces: own.MyPlacesScreen }, undefined, (store) => {
    switchTo = (userId) => signIn(userId, store);
    switchTo('42');
  });
  await fireEvent.press(await screen.findByRole('button', { name: 'Legg til' }));
  await fireEvent.changeText(await screen.findByLabelText('Søk opp sted'), 'Torgg');
  await act(async () => switchTo(null));
  screen.getByText('Du er logget ut. Logg inn for å se stedene dine');
  expect(screen.queryByLabelText('Søk opp sted')).toBeNull();
  await act(async () => switchTo('42'));
  expect(await screen.findByLabelText('Søk opp sted')).toHaveDisplayValue('Torgg');
  await act(async () => switchTo(null));
  await act(async () => switchTo('43'));
  expect(screen.queryByLabelText('Søk opp sted')).toBeNull();
});
