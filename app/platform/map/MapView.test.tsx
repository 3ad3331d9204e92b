import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Platform, View } from 'react-native';
import { cameraMoves } from '../../testing/reactNativeMaps';
import { renderInStack } from '../../testing/renderInStack';
import { MapPin, MapView } from './MapView';
import type { MapHandle, MapRegion } from './mapTypes';

const at = (latitude: number): MapRegion => ({ latitude, longitude: 10, latitudeDelta: 0.01, longitudeDelta: 0.01 });
const oslo = at(59.9);
const bergen = at(60.4);
const getProps = () => screen.getByTestId('map', { includeHiddenElements: true }).props;

const platform = Platform.OS;
beforeEach(() => {
  cameraMoves.length = 0;
});
afterEach(() => {
  jest.useRealTimers();
  Platform.OS = platform;
});

test('repeats camera moves once the map is ready, until the traveller moves it', async () => {
  const map = createRef<MapHandle>();
  await render(<MapView ref={map} initialRegion={oslo} />);
  map.current?.animateToRegion(bergen, 2000);
  expect(cameraMoves).toEqual([]);
  const becomeReady = () => act(() => getProps().onMapReady());
  await becomeReady();
  expect(cameraMoves).toEqual([bergen]);

  map.current?.animateToRegion(oslo);
  await becomeReady();
  expect(cameraMoves).toEqual([bergen, oslo, oslo]);

  await act(() => getProps().onTouchStart());
  await becomeReady();
  expect(cameraMoves).toHaveLength(3);
});

test('on Android, fits its region again once new padding is in effect', async () => {
  jest.useFakeTimers();
  Platform.OS = 'android';
  const draw = (bottom: number) => (
    <MapView initialRegion={oslo} mapPadding={{ top: 110, right: 50, bottom, left: 50 }} />
  );
  const { rerender } = await render(draw(150));
  await act(() => getProps().onMapReady());
  expect(cameraMoves).toEqual([oslo]);
  await act(() => jest.advanceTimersByTime(1000));
  cameraMoves.length = 0;
  for (const bottom of [200, 200]) await rerender(draw(bottom));
  await act(() => jest.advanceTimersByTime(1000));
  expect(cameraMoves).toEqual([oslo]);
});

test('ignores the padding if the map is too small for it, as Android would crash', async () => {
  const mapPadding = { top: 110, right: 50, bottom: 150, left: 50 };
  await render(<MapView initialRegion={oslo} mapPadding={mapPadding} />);
  const lieIn = (height: number) =>
    act(() => getProps().onLayout({ nativeEvent: { layout: { x: 0, y: 0, width: 400, height } } }));
  await lieIn(250);
  expect(getProps().mapPadding).toEqual({ top: 0, right: 0, bottom: 0, left: 0 });
  await lieIn(800);
  expect(getProps().mapPadding).toEqual(mapPadding);
});

test('reports the region after the app has moved the map', async () => {
  const onRegionChange = jest.fn();
  await render(<MapView onRegionChange={onRegionChange} />);
  await act(() => getProps().onRegionChangeComplete(bergen));
  expect(onRegionChange).toHaveBeenCalledWith(bergen);
});

test.each([
  ['ios', { minDelta: 0.001, maxDelta: 17, minZoomLevel: undefined, maxZoomLevel: undefined }],
  [
    'android',
    { minDelta: undefined, maxDelta: undefined, minZoomLevel: expect.any(Number), maxZoomLevel: expect.any(Number) },
  ],
] as const)('limits the zoom on %s by either deltas or zoom levels', async (os, expected) => {
  Platform.OS = os;
  await render(<MapView minDelta={0.001} maxDelta={17} />);
  const { minDelta, maxDelta, minZoomLevel, maxZoomLevel } = getProps();
  expect({ minDelta, maxDelta, minZoomLevel, maxZoomLevel }).toEqual(expected);
});

test('keeps a pin’s own view, by which phones measure and place it', async () => {
  await render(
    <MapPin coordinate={oslo}>
      <View style={{ width: 60, height: 60 }} />
    </MapPin>,
  );
  expect(screen.getByTestId('marker').children).toEqual([
    expect.objectContaining({ props: expect.objectContaining({ collapsable: false }) }),
  ]);
});

const StopMap = () => <MapView showsUserLocation />;
const Timetable = () => null;

test('follows the traveller’s position only while the map is visible', async () => {
  const { navigation } = await renderInStack({ StopMap, Timetable });
  expect(getProps().showsUserLocation).toBe(true);
  await act(() => navigation.navigate('Timetable'));
  expect(getProps().showsUserLocation).toBe(false);
  await act(() => navigation.goBack());
  expect(getProps().showsUserLocation).toBe(true);
});
