import { act, renderHook } from '@testing-library/react-native';
import { retryAfterReturn } from '../../core/remoteData/failedReads';
import { fakeNetwork, jsonResponse, networkFailure } from '../../testing/fakeNetwork';
import { settle } from '../../testing/settle';
import type { NearbyPlace } from '../../travel/places/selectablePlace';
import { isSelectedPlace } from '../../travel/search/placeInputSelection';
import { findZoneIn, mapFromZoneToAutosuggestPlace, useTariffZonesLoadable } from './tariffZones';
import { usePrefillZonesFromLocation } from './usePrefillZonesFromLocation';
import { useStopFields } from './useStopFields';

const zones = ['Sone 1', 'Sone 2V', 'Sone 12'].map((name) => ({ id: `RUT:TariffZone:${name.slice(5)}`, name }));

test.each([
  ['Sone 12', 'Sone 12'],
  ['Oslo, Sone 1', 'Sone 1'],
  ['Sone 12 og Sone 1.', 'Sone 1'],
  ['sone 1', undefined],
  ['Sone 1B', undefined],
])('“%s” names the zone %s', (text, zone) => expect(findZoneIn(text, zones)?.name).toBe(zone));

test('loads the zones again on return to the app after a failure', async () => {
  const network = fakeNetwork(networkFailure);
  const { result } = await renderHook(() => useTariffZonesLoadable('VOVAV'));
  await act(settle);
  expect(result.current).toEqual({ state: 'hasNoValue' });
  network.answer = () => jsonResponse({ zones });
  await act(async () => retryAfterReturn());
  await act(settle);
  expect(result.current).toEqual({ state: 'hasValue', content: zones });
});

const nearby = (shortDescription: string) => ({
  state: 'hasValue' as const,
  content: [{ type: 'nearby-place', id: '1', name: 'Oslo S', shortDescription } as NearbyPlace] as [NearbyPlace],
});
const found = { state: 'hasValue', content: zones } as const;
const none = { state: 'hasNoValue', isNothingNear: true } as const;
const unknown = { state: 'hasNoValue', isNothingNear: false } as const;
type Nearby = ReturnType<typeof nearby> | typeof none | typeof unknown | { state: 'loading' };

async function show(nearbyPlaces: Nearby, { isExtraZones = false, isLocalOperator = false } = {}) {
  const [onToAndFromSelected, onStopsGone, onElsewhere] = [jest.fn(), jest.fn(), jest.fn()];
  const view = await renderHook(
    (props: { nearbyPlaces: Nearby; isFixed?: boolean }) => {
      const fields = useStopFields({ shouldOpenOnMount: false, onToAndFromSelected, onStopsGone });
      usePrefillZonesFromLocation({
        ...{ nearbyPlacesLoadable: props.nearbyPlaces, tariffZonesLoadable: found, fields },
        ...{ isExtraZones, isLocalOperator, isFixed: props.isFixed ?? false, onElsewhere },
      });
      return fields;
    },
    { initialProps: { nearbyPlaces } },
  );
  const { result } = view;
  const read = () =>
    Object.values(result.current.selections).map((one) => (isSelectedPlace(one) ? one.value : { name: one.value }));
  const calls = { onToAndFromSelected, onStopsGone, onElsewhere };
  return { ...view, ...calls, read: () => read().map((place) => ('name' in place ? place.name : '')) };
}

test('fills in the nearest stop and zone, and updates them except during payment', async () => {
  const { read, rerender, onToAndFromSelected } = await show(nearby('Sone 1'));
  expect(read()).toEqual(['Min posisjon', 'Sone 1']);
  await rerender({ nearbyPlaces: nearby('Sone 12') });
  expect(read()).toEqual(['Min posisjon', 'Sone 12']);
  await rerender({ nearbyPlaces: nearby('Sone 1'), isFixed: true });
  expect(read()).toEqual(['Min posisjon', 'Sone 12']);
  const back = nearby('Sone 2V');
  await rerender({ nearbyPlaces: back, isFixed: true });
  expect(onToAndFromSelected).toHaveBeenCalledTimes(2);
  await rerender({ nearbyPlaces: back });
  expect(read()).toEqual(['Min posisjon', 'Sone 2V']);
  await rerender({ nearbyPlaces: nearby('Sone 2V') });
  expect(onToAndFromSelected).toHaveBeenCalledTimes(3);
});

test('clears the filled-in stops if none is near, but keeps them without a position', async () => {
  const { result, read, rerender, ...calls } = await show(nearby('Sone 1'));
  await rerender({ nearbyPlaces: unknown });
  expect(read()).toEqual(['Min posisjon', 'Sone 1']);
  await rerender({ nearbyPlaces: none });
  expect(read()).toEqual(['', '']);
  expect(result.current.currentField).toBeUndefined();
  // The company stays the same: the traveller has to say where to.
  await rerender({ nearbyPlaces: { ...none } });
  expect(result.current.currentField).toBe('from');
  expect([calls.onStopsGone, calls.onElsewhere].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

test.each([
  ['no stop is near', none, {}, 'from'],
  ['the stop names no zone', nearby('Norge'), {}, 'to'],
  ['zones are added to a ticket', nearby('Sone 1'), { isExtraZones: true }, 'to'],
  ['a season ticket without a stop nearby', none, { isLocalOperator: true }, undefined],
])('opens the field that still has to be filled in: %s', async (_name, places, options, field) => {
  const { result } = await show(places, options);
  expect(result.current.currentField).toBe(field);
});

test('keeps the typed text and the active field when the position comes late', async () => {
  const { result, read, rerender, onToAndFromSelected } = await show({ state: 'loading' });
  await act(async () => result.current.setCurrentField('from'));
  await act(async () => result.current.type('from', { type: 'not-selected-place', value: 'Jern' }));
  await rerender({ nearbyPlaces: nearby('Norge') });
  expect([read()[0], result.current.currentField]).toEqual(['Jern', 'from']);
  expect(onToAndFromSelected).not.toHaveBeenCalled();
});

test('restores the chosen stops when half-edited fields are closed', async () => {
  const { result, read } = await show(nearby('Sone 1'));
  await act(async () => result.current.type('to', { type: 'not-selected-place', value: 'As' }));
  await act(async () => result.current.close());
  expect(read()).toEqual(['Min posisjon', 'Sone 1']);
  const [, , zone12] = zones.map(mapFromZoneToAutosuggestPlace);
  if (zone12) await act(async () => result.current.choose('to', zone12));
  expect([...read(), result.current.currentField]).toEqual(['Min posisjon', 'Sone 12', undefined]);
});
