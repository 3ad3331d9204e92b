import { act, fireEvent } from '@testing-library/react-native';
import { View } from 'react-native';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { DEFAULT_TOGGLES, featureFlags } from '../../../core/toggles/featureToggles';
import { permissions } from '../../../platform/permissions';
import { positionService } from '../../../platform/positionService';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderWithApp } from '../../../testing/renderWithApp';
import { HorizontalShortcut } from './HorizontalShortcut';
import { HorizontalShortcuts } from './HorizontalShortcuts';
import { isNorthPole, theNorthpole } from './northPole';
import { PlaceSearchContent } from './PlaceSearchContent';

jest.mock('../../../platform/positionService', () => ({ positionService: { watch: () => () => {} } }));

const saved = (type: string, userAssociatedTitle: string, ...origins: string[]) => ({
  id: userAssociatedTitle,
  type,
  userAssociatedTitle,
  name: 'Storgata 1',
  address: { countryCode: 'NO' },
  location: { latitude: '59.9', longitude: '10.7' },
  externalReferences: origins.map((origin) => ({ origin, id: '1' })),
});
const places = [
  saved('CUSTOM', 'Cabin'),
  saved('RAILWAY_STATION', 'Aunt', 'SILVER_RAIL', 'NSR'),
  saved('PUBLIC_TRANSPORT', 'Lund', 'SILVER_RAIL'),
  saved('HOME', 'Hjem'),
];

const answerPlaces = () => jsonResponse({ places, suggestions: [], results: [] });

async function show(element: React.ReactElement, isChristmas = false, answer = answerPlaces) {
  const network = fakeNetwork(answer);
  appStore.set(userIdAtom, '42');
  appStore.set(featureFlags, { ...DEFAULT_TOGGLES, 'christmas-spirit': isChristmas });
  const view = await renderWithApp(element);
  return {
    ...view,
    network,
    press: async (name: string) => fireEvent.press(await view.findByRole('button', { name })),
  };
}

afterEach(() => act(async () => appStore.set(userIdAtom, null)));

test.each([
  [HorizontalShortcut.MyPlacesAndMyPosition, false, 'Min posisjon, Hjem, Aunt, Cabin, Lund'],
  [HorizontalShortcut.MyPlacesAndMyPosition, true, 'Min posisjon, Nordpolen, Hjem, Aunt, Cabin, Lund'],
  [HorizontalShortcut.MyPublicTransportPlaces, true, 'Aunt'],
])('shows the shortcuts %s (Christmas: %s): %s', async (shortcutType, isChristmas, expected) => {
  const choose = jest.fn();
  const { findByText, getAllByText, press } = await show(
    <HorizontalShortcuts shortcutType={shortcutType} onPlaceSelected={choose} />,
    isChristmas,
  );
  await findByText('Aunt');
  expect(getAllByText(/./).map(({ props }) => props.children)).toEqual(expected.split(', '));
  await press('Aunt');
  expect(choose).toHaveBeenCalledWith(expect.objectContaining({ title: 'Aunt' }), 'shortcut-my-place');
});

const row = <HorizontalShortcuts shortcutType={HorizontalShortcut.MyPlacesAndMyPosition} onPlaceSelected={jest.fn()} />;

test('repeats a failed request for the saved places at once', async () => {
  const answers = [jsonResponse({}, 500)];
  const { findByText } = await show(row, false, () => answers.pop() ?? answerPlaces());
  await findByText('Min posisjon');
});

test('loads the saved places again at the next opening after repeated failures', async () => {
  const { network, rerender, findByText, queryByText } = await show(row, false, () => jsonResponse({}, 500));
  await act(async () => network.settle());
  expect(queryByText('Min posisjon')).toBeNull();
  network.answer = answerPlaces;
  await rerender(<View />);
  await rerender(row);
  await findByText('Min posisjon');
});

test('searches from two characters on and shows shortcuts before that', async () => {
  permissions.checkLocation = async () => 'granted';
  const choose = jest.fn();
  const search = (query: string) => (
    <PlaceSearchContent query={query} currentField="from" onPlaceSelected={choose} onFromAndToSelected={jest.fn()} />
  );
  const { press, unmount } = await show(search('O'));
  await press('Min posisjon');
  expect(choose).toHaveBeenCalledWith({ type: 'current-position' }, 'from', 'shortcut-my-position');
  await unmount();
  const { findByText, queryByText } = await show(search('Os'));
  await findByText('Vi fant ingen steder med dette navnet');
  expect(queryByText('Min posisjon')).toBeNull();
});

test('asks for permission to use the position and explains what to do once refused', async () => {
  permissions.checkLocation = async () => 'denied';
  positionService.requestPermission = async () => 'denied';
  const choose = jest.fn();
  const { press, findByText, queryByText } = await show(
    <HorizontalShortcuts shortcutType={HorizontalShortcut.MyPlacesAndMyPosition} onPlaceSelected={choose} />,
  );
  await press('Min posisjon');
  expect(queryByText('Handling kreves')).toBeNull();
  await press('Min posisjon');
  await findByText('Handling kreves');
  expect(choose).not.toHaveBeenCalled();
});

test('recognises the North Pole by its ID', () => {
  expect([isNorthPole(theNorthpole), isNorthPole({ ...theNorthpole, id: '1' })]).toEqual([true, false]);
  expect(JSON.parse(JSON.stringify(theNorthpole))).toMatchObject({ title: 'Nordpolen', name: 'Julenissen' });
});
