/*
 * Tests the path decoder with fixed strings, and the map wrapper by rendering it and reading the
 * props that reach the native elements. Presses are simulated by calling those props directly.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { decodePolylines } from './decodePolylines';
import { MapViewWrapper } from './MapViewWrapper';

// In the last case the latitude is complete but the longitude breaks off. The decoder still
// returns a point, with the longitude built from the characters that are there: -0.00288, or -288
// steps of 1/100000 degree.
test.each([
  ['no path', '', []],
  [
    'a path',
    '_p~iF~ps|U_ulLnnqC_mqNvxq`@',
    [
      [38.5, -120.2],
      [40.7, -120.95],
      [43.252, -126.453],
    ],
  ],
  ['a path that breaks off within a point', '_p~iF~p', [[38.5, -0.00288]]],
])('decodes %s', (_name, encoded, expected) => {
  expect(decodePolylines(encoded).map(({ latitude, longitude }) => [latitude, longitude])).toEqual(expected);
});

const point = { latitude: 59.9, longitude: 10.7 };

test('draws lines and markers, and reports each press of a marker once', async () => {
  const onPress = jest.fn();
  const onMapPress = jest.fn();
  jest.useFakeTimers();
  await render(
    <MapViewWrapper
      mapType="hybrid"
      onMapPress={onMapPress}
      polylines={[
        { coordinates: [point], color: '#00685e' },
        { coordinates: [point], color: '#383E42', dotted: true, strokeWidth: 8 },
      ]}
      markers={[{ type: 'marker-with-children', coordinate: point, onPress, children: <Text>Oslo S</Text> }]}
    />,
  );
  // The map is hidden from screen readers, so its elements are found only when hidden ones are
  // included.
  const [solid, dotted] = screen.getAllByTestId('line', { includeHiddenElements: true });
  expect(solid?.props).toMatchObject({ strokeWidth: 5, strokeColor: '#00685e' });
  expect(dotted?.props).toMatchObject({ strokeWidth: 6, lineDashPattern: [0, 15] });

  const map = screen.getByTestId('map', { includeHiddenElements: true });
  expect(map.props).toMatchObject({ mapType: 'hybrid', accessible: false, accessibilityElementsHidden: true });
  const marker = screen.getByTestId('marker', { includeHiddenElements: true });
  // One press may arrive as both `onPress` and `onSelect` but must count once. Moving the clock on
  // by a second makes the next pair count as a new press.
  for (const presses of [1, 2]) {
    marker.props.onPress();
    marker.props.onSelect();
    expect(onPress).toHaveBeenCalledTimes(presses);
    jest.advanceTimersByTime(1000);
  }
  // A press on a marker also reaches the map, where it must not count as a press of the map
  // itself.
  map.props.onPress({ nativeEvent: { action: 'marker-press', coordinate: point } });
  expect(onMapPress).not.toHaveBeenCalled();
  map.props.onPress({ nativeEvent: { coordinate: point } });
  expect(onMapPress).toHaveBeenCalledWith(point);
});
