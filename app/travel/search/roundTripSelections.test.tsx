import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'jotai';
import moment from 'moment-timezone';
import type { ReactNode } from 'react';
import { appStore } from '../../core/state/appStore';
import type { ItineraryV2 } from '../itineraries/itineraryV2';
import { getKeyOfDepartureSelection } from './departureSelection';
import { JourneyType } from './journeyState';
import { roundTripItinerarySelectionsAtom } from './roundTripItinerarySelectionsAtom';
import { returnSearchTimeSelector, useUpdateRoundTripItineraries } from './roundTripSelections';
import { journeyStateAtom } from './searchAtoms';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={appStore}>{children}</Provider>;

test('the first choice is the outbound journey, every later one the return journey', async () => {
  const now = { type: 'departNow' } as const;
  appStore.set(journeyStateAtom, { type: JourneyType.RoundTrip, departureSearchTime: now, returnSearchTime: now });
  const { result, rerender } = await renderHook((id: string) => useUpdateRoundTripItineraries({ id } as ItineraryV2), {
    initialProps: 'out',
    wrapper,
  });
  for (const id of ['out', 'back', 'other way back']) {
    await rerender(id);
    await act(async () => result.current());
  }
  expect(appStore.get(roundTripItinerarySelectionsAtom)).toEqual({
    selectedOutbound: { itinerary: { id: 'out' } },
    selectedReturn: { itinerary: { id: 'other way back' } },
  });
});

const at = (type: 'departAfter' | 'arriveBefore', time: string) =>
  ({ type, datetime: moment(`2026-12-22T${time}:00`) }) as const;

test.each([
  ['its own time, when that is later', at('arriveBefore', '10:00'), '09:59', at('arriveBefore', '10:00')],
  ['the arrival on, when that is later', at('arriveBefore', '10:00'), '10:00', at('departAfter', '10:01')],
  [
    'the arrival on, when it has the time of the way out',
    at('arriveBefore', '08:00'),
    '07:50',
    at('departAfter', '07:51'),
  ],
])('searches for the return journey from %s', (_name, returnSearchTime, arrival, expected) => {
  const departureSearchTime = at('arriveBefore', '08:00');
  appStore.set(journeyStateAtom, { type: JourneyType.RoundTrip, departureSearchTime, returnSearchTime });
  const itinerary = { arrival: `2026-12-22T${arrival}:00` } as ItineraryV2;
  appStore.set(roundTripItinerarySelectionsAtom, { selectedOutbound: { itinerary } });
  expect(getKeyOfDepartureSelection(appStore.get(returnSearchTimeSelector))).toBe(getKeyOfDepartureSelection(expected));
});
