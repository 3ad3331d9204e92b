import { act, screen } from '@testing-library/react-native';
import { renderInStack } from '../../testing/renderInStack';
import { MapView } from './MapView';

const StopMap = () => <MapView showsUserLocation />;
const Timetable = () => null;

test('the phone looks for the traveller only while the map is seen', async () => {
  const { navigation } = await renderInStack({ StopMap, Timetable });
  const isShown = () => screen.getByTestId('map', { includeHiddenElements: true }).props.showsUserLocation;
  expect(isShown()).toBe(true);
  await act(() => navigation.navigate('Timetable'));
  expect(isShown()).toBe(false);
  await act(() => navigation.goBack());
  expect(isShown()).toBe(true);
});
