import { act, fireEvent } from '@testing-library/react-native';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { permissions } from '../../../platform/permissions';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderWithApp } from '../../../testing/renderWithApp';
import { HomeScreenMyPlaces } from './HomeScreenMyPlaces';

const mockNavigate = jest.fn();
jest.mock('../../../core/navigation/useNavigation', () => ({ useNavigation: () => ({ navigate: mockNavigate }) }));

const saved = (type: string, userAssociatedTitle: string) => ({
  id: userAssociatedTitle,
  type,
  userAssociatedTitle,
  name: `${userAssociatedTitle} 1`,
  address: { countryCode: 'NO' },
  location: { latitude: '59.9', longitude: '10.7' },
  externalReferences: [],
});

async function show(answer: Parameters<typeof fakeNetwork>[0]) {
  fakeNetwork(answer);
  appStore.set(userIdAtom, '42');
  const view = await renderWithApp(<HomeScreenMyPlaces />);
  return { ...view, press: async (name: string) => fireEvent.press(await view.findByRole('button', { name })) };
}

afterEach(() => act(async () => appStore.set(userIdAtom, null)));

const showPlaces = () =>
  show(() =>
    jsonResponse({ places: [saved('WORK', 'Jobben'), saved('RAILWAY_STATION', 'Moss'), saved('HOME', 'Hjem')] }),
  );

test('shows home and work first, and a stop opens its departures', async () => {
  const { getAllByRole, press } = await showPlaces();
  await press('Se avganger fra Moss');
  const labels = getAllByRole('button').map(({ props }) => props.accessibilityLabel);
  expect(labels).toEqual(['Endre Mine steder', 'Reis til Hjem', 'Reis til Jobben', 'Se avganger fra Moss']);
  expect(mockNavigate).toHaveBeenCalledWith('DeparturesStack', {
    screen: 'Timetable',
    isBottomDrawer: false,
    params: {
      stopPlace: expect.objectContaining({ type: 'stop-place', name: 'Moss 1', modes: [] }),
      showBackButton: true,
      departuresOrArrivals: 'DEPARTURES',
    },
  });
});

test.each([
  ['granted', { type: 'current-position' }],
  ['blocked', undefined],
] as const)('an address opens a search, which with location access “%s” starts at %j', async (permission, from) => {
  permissions.checkLocation = async () => permission;
  const { press } = await showPlaces();
  await press('Reis til Jobben');
  const [route, { params }] = mockNavigate.mock.lastCall ?? [];
  expect([route, params.predefinedSearchQuery]).toMatchObject([
    'TravelPlannerStack',
    { from, to: { type: 'poi-place', name: 'Jobben 1' } },
  ]);
});

test('without places, offers to add one; after a failure, shows an error and loads again', async () => {
  const { press, unmount } = await show(() => jsonResponse({ places: [] }));
  await press('Legg til sted');
  expect(mockNavigate).toHaveBeenCalledWith('MyPlaces');
  await unmount();
  appStore.set(userIdAtom, null);
  const { findByText, findByRole } = await show(networkFailure);
  await findByText('Vi fikk ikke hentet stedene dine. Sjekk at du har nett.');
  fakeNetwork(() => jsonResponse({ places: [] }));
  await act(async () => retryFailedReads());
  await findByRole('button', { name: 'Legg til sted' });
});
