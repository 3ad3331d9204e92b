import { act, renderHook } from '@testing-library/react-native';
import type { SelectablePlace } from '../../travel/places/selectablePlace';
import { useZoneStops } from './useZoneStops';

const places = ['Stavanger', 'Sandnes'].map((name) => ({ id: name, name }) as unknown as SelectablePlace);
const [from, to] = places as [SelectablePlace, SelectablePlace];
const zone = { zoneId: '2', displayName: 'Sone 2', description: '' };

test('offers a via zone only for the stops that it belongs to', async () => {
  const { result } = await renderHook(() => useZoneStops());
  const getZone = () => result.current.viaZones.availableViaZone;
  await act(async () => {
    result.current.selectStops(from, to);
    result.current.viaZones.setAvailableViaZones([zone]);
  });
  expect(getZone()).toEqual(zone);
  await act(async () => result.current.forgetStops());
  expect(getZone()).toBeUndefined();
  await act(async () => void result.current.selectStops(to, from));
  expect(getZone()).toBeUndefined();
});
