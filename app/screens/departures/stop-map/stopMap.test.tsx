/*
 * Runs the whole map screen against a fake network and a fake clock, and checks which stops are
 * requested, which become markers and what a press on one opens. The tests move the map through
 * `moveTo`, let time pass with `rest`, and read the result with `shown`. Requests depend on a
 * feature flag in the shared `appStore`, so each test sets the flag before it renders.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { retryAfterReturn } from '../../../core/remoteData/failedReads';
import { appStore } from '../../../core/state/appStore';
import { DEFAULT_TOGGLES, featureFlags } from '../../../core/toggles/featureToggles';
import type { MapRegion } from '../../../platform/map/mapTypes';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderWithApp } from '../../../testing/renderWithApp';
import { FALLBACK_MAP_REGION } from '../../../travel/map/region/mapRegion';
import { MapScreen } from './MapScreen';

const mockNavigate = jest.fn();
// Jest lifts this call above the imports. `mockNavigate` is therefore read inside a function, when
// navigation happens, and not while the mock is set up. The navigation object is created once, so
// its identity stays the same between renders.
jest.mock('../../../core/navigation/useNavigation', () => {
  const navigation = { navigate: (...given: unknown[]) => mockNavigate(...given), goBack: () => {} };
  return { useNavigation: () => navigation };
});
jest.mock('../../../core/navigation/useRouteParams', () => ({ useRouteParams: () => ({}) }));

/**
 * The repeated TRAIN and the BIKE are deliberate: the press on a marker further down expects just
 * TRAIN and BUS.
 */
const createPoi = (id: string, more = {}) => ({
  id,
  name: id,
  lat: 59.901,
  lon: 10.75,
  minLevel: 1,
  maxLevel: 20,
  modes: ['TRAIN', 'TRAIN', 'BUS', 'BIKE'],
  externalReferences: [{ id: `NSR:${id}`, origin: 'NSR' }],
  ...more,
});

const all = (id: string) => screen.queryAllByTestId(id, { includeHiddenElements: true });
const shown = () => all('marker').map(({ props }) => props.identifier);
/**
 * Reports a new region without advancing the clock, so several calls in a row act as one movement
 * that hasn't come to rest.
 */
const moveTo = (longitude: number) => {
  const region: MapRegion = { latitude: 59.9, latitudeDelta: 0.005, longitude, longitudeDelta: 0.005 };
  return act(() => all('map')[0]?.props.onRegionChange(region));
};
const rest = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => {
  jest.useFakeTimers();
  mockNavigate.mockClear();
});

test('loads stops once the map rests, and ignores late answers about earlier regions', async () => {
  appStore.set(featureFlags, { ...DEFAULT_TOGGLES, 'show-poi-markers-in-find-journey-map': true });
  // Holds the open region requests by longitude, so that the test can answer them in an order of
  // its choice.
  const answers = new Map<string, (response: Response) => void>();
  const network = fakeNetwork(({ url }) =>
    url.endsWith('/global')
      ? jsonResponse({
          poi: [createPoi('Oslo S'), createPoi('Nowhere', { lat: 590 }), createPoi('Odd', { lon: null })],
        })
      : new Promise((resolve) => answers.set(/longitude=([\d.]+)/.exec(url)?.[1] ?? '', resolve)),
  );
  await renderWithApp(<MapScreen />);
  expect(all('map')[0]?.props.initialRegion).toEqual(FALLBACK_MAP_REGION);
  // No time passes between these three moves, so 10.1 and 10.2 must never be requested.
  for (const longitude of [10.1, 10.2, 10.3]) await moveTo(longitude);
  await rest(250);
  await moveTo(10.75);
  await rest(250);
  // Longitudes of six or more characters are left out, so that a request for a region the test
  // didn't set itself doesn't count.
  expect([...answers.keys()].filter((longitude) => longitude.length < 6)).toEqual(['10.3', '10.75']);
  expect(network.requests.at(-1)?.url).toMatch(
    /\?latitude=59\.9&latitudeDelta=0\.005&longitude=10\.75&longitudeDelta=0\.005$/,
  );

  // The newer region is answered first. Far needs zoom level 20, and Ski at 59.72 lies outside the
  // region, which reaches 0.0025 degrees to either side of 59.9.
  answers.get('10.75')?.(
    jsonResponse({ poi: [createPoi('Skøyen'), createPoi('Far', { minLevel: 20 }), createPoi('Ski', { lat: 59.72 })] }),
  );
  await rest(0);
  // This answer belongs to a region the map has left, so Drammen must not appear or replace
  // Skøyen.
  answers.get('10.3')?.(jsonResponse({ poi: [createPoi('Drammen')] }));
  await rest(0);
  // Nowhere and Odd are missing because their coordinates fail the decoder. Oslo S comes from the
  // global set and stays beside the regional stop.
  expect(shown()).toEqual(['Oslo S', 'Skøyen']);

  await act(() => all('marker')[1]?.props.onPress());
  expect(mockNavigate).toHaveBeenCalledTimes(1);
  expect(mockNavigate).toHaveBeenCalledWith('Timetable', {
    isBottomDrawer: false,
    showBackButton: true,
    stopPlace: {
      type: 'stop-place',
      name: 'Skøyen',
      position: { latitude: 59.901, longitude: 10.75 },
      externalReferences: [{ id: 'NSR:Skøyen', origin: 'NSR' }],
      modes: ['TRAIN', 'BUS'],
    },
  });
});

test('loads no stops if the feature is off, and loads them again after a failure', async () => {
  appStore.set(featureFlags, DEFAULT_TOGGLES);
  const network = fakeNetwork(() => jsonResponse({}, 500));
  await renderWithApp(<MapScreen />);
  await rest(1000);
  expect(network.requests).toEqual([]);
  // Turning the flag on while the screen is open must be enough to start loading.
  await act(() => appStore.set(featureFlags, { ...DEFAULT_TOGGLES, 'show-poi-markers-in-find-journey-map': true }));
  await rest(1000);
  expect(network.requests.length).toBeGreaterThan(0);
  expect(shown()).toEqual([]);

  await moveTo(10.75);
  // The network recovers before the retry, which has to repeat both the global and the regional
  // request.
  network.answer = ({ url }) => jsonResponse({ poi: [createPoi(url.endsWith('/global') ? 'Oslo S' : 'Skøyen')] });
  await act(retryAfterReturn);
  await rest(1000);
  expect(shown()).toEqual(['Oslo S', 'Skøyen']);
  await fireEvent.press(screen.getByRole('button', { name: 'Aktiver min posisjon' }));
});
