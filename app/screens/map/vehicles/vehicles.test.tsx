import { act, renderHook, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { encodePolyline } from '../../../../backend/travel/encodePolyline';
import { appStore } from '../../../core/state/appStore';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { DEFAULT_TOGGLES, featureFlags } from '../../../core/toggles/featureToggles';
import type { Coordinate } from '../../../platform/map/mapTypes';
import { cameraMoves } from '../../../testing/reactNativeMaps';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { Leg, TrainLeg } from '../../../travel/legs/Leg';
import { FALLBACK_MAP_REGION } from '../../../travel/map/region/mapRegion';
import { type DrawnItinerary, useFromAndIntermediateAndToMarkers } from './itineraryLabels';
import { DisplayRule } from './useVehiclePositions';
import { VehiclePositionMap } from './VehiclePositionMap';
import { getVehiclePositionMarkers } from './vehiclePositionMarkers';

const NOW = '2026-12-22T10:00:00Z';

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(NOW) });
  setLanguage('no');
  cameraMoves.length = 0;
});

const at = (step: number): Coordinate => ({ latitude: 59 + step / 10, longitude: 10 });

/** A leg going one step north. Its vehicle starts further south. */
const createLeg = (mode: string, step: number, more = {}) =>
  ({
    id: `${mode} ${step}`,
    mode,
    shape: mode === 'TRANSFER' ? '' : encodePolyline([at(step), at(step + 0.5), at(step + 1)]),
    serviceJourney: { id: '1', shape: encodePolyline([at(step - 2), at(step - 1), at(step), at(step + 0.5)]) },
    line: { name: 'R13', colour: '#00685e' },
    ...more,
  }) as unknown as Leg;

const itinerary: DrawnItinerary = {
  from: { location: at(0) },
  to: { location: at(4) },
  legs: [
    createLeg('WALK', 0, { serviceJourney: undefined, line: undefined }),
    createLeg('TRANSFER', 1),
    createLeg('BUS', 1),
    createLeg('TRAIN', 2),
    createLeg('TRAIN', 3),
  ],
};

const fix = (timestamp: string | undefined, satelliteCount = 9) => ({
  timestamp,
  gps: { latitude: 59.15, longitude: 10, satelliteCount },
});

test('shows labels one after another, but none for a transfer', async () => {
  const { result } = await renderHook(() => useFromAndIntermediateAndToMarkers(itinerary));
  const labels = result.current.map(
    (marker) => 'children' in marker && (marker.children as ReactElement<{ text: string; delay: number }>).props,
  );
  expect(labels.map((label) => label && [label.text, label.delay])).toEqual([
    ['Start', 750],
    ['Bytte', 950],
    ['Bytte', 1150],
    ['Bytte', 1350],
    ['Ankomst', 750],
  ]);
});

test.each([
  ['fresh enough', fix('2026-12-22T09:55:01Z', 3), 'Status', 'Sist oppdatert: 5 minutter siden'],
  ['five minutes old', fix('2026-12-22T09:55:00Z'), 'Usikker posisjon', 'Sist oppdatert: 5 minutter siden'],
  ['of too few satellites', fix(NOW, 2), 'Usikker posisjon', 'Sist oppdatert: noen sekunder siden'],
  ['of a clock that is ahead', fix('2026-12-22T10:00:30Z'), 'Status', 'Sist oppdatert: noen sekunder siden'],
  ['without a time', fix(undefined), 'Status', undefined],
])('says how reliable a train’s position is: %s', (_name, location, title, description) => {
  const legs = itinerary.legs.slice(3) as TrainLeg[];
  expect(getVehiclePositionMarkers(legs, { trainLocations: [null, location] }, false)).toEqual([
    expect.objectContaining({ key: 'train-TRAIN 3', title, description }),
  ]);
});

/** Fakes the event that the map sends after zooming. */
const zoom = (longitudeDelta: number) =>
  act(() => all('map')[0]?.props.onRegionChange({ ...FALLBACK_MAP_REGION, longitudeDelta }));

const all = (id: string) => screen.queryAllByTestId(id, { includeHiddenElements: true });

test('shows the journey first, then labels and trains, and each vehicle’s way to the traveller', async () => {
  appStore.set(featureFlags, { ...DEFAULT_TOGGLES, 'show-live-map': true });
  const setIsVisible = jest.fn();
  const draw = (selectedLeg?: Leg, legs: TrainLeg[] = itinerary.legs.slice(3) as TrainLeg[]) => (
    <VehiclePositionMap
      vehiclePositions={{ displayRule: DisplayRule.SHOW_ALWAYS, legs }}
      itinerary={itinerary}
      selectedLeg={selectedLeg}
      setSelectedLeg={setIsVisible}
      isSatelliteMapEnabled={false}
      setIsVehiclePositionsVisible={setIsVisible}
      trainGpsResponse={{ trainLocations: [fix(NOW)] }}
    />
  );
  const { rerender } = await renderWithApp(draw());
  expect(setIsVisible).toHaveBeenLastCalledWith(true);
  expect(all('marker')).toHaveLength(0);
  expect(all('line').map(({ props }) => props.coordinates.length)).toEqual([3, 3, 3, 3, 3, 3, 3]);
  expect(all('line')[0]?.props).toMatchObject({ strokeColor: '#00685e80', coordinates: [at(-1), at(0), at(1)] });

  await act(() => jest.advanceTimersByTime(1000));
  expect(all('marker').map(({ props }) => props.title)).toEqual(['Status', ...Array(5).fill(undefined)]);

  await act(() => all('map')[0]?.props.onMapReady());
  await rerender(draw(itinerary.legs[4], []));
  expect(cameraMoves.at(-1)).toMatchObject({ latitude: expect.closeTo(59.35) });
  expect(setIsVisible).toHaveBeenLastCalledWith(false);

  const isShown = (text: string) => JSON.stringify(screen.toJSON()).includes(text);
  await zoom(0.1338);
  expect(isShown('Bytte')).toBe(true);
  await zoom(0.134);
  expect(isShown('Bytte')).toBe(false);
  expect(isShown('Start')).toBe(true);
});
