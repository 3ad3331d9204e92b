/*
 * Runs the refresh hook against a fake network, inside a small hook that holds the state as the
 * details screen would. The first test covers the update at the start, the second the repeated
 * ones, together with the cases in which the journey must stay as it is.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { findItinerary } from '../../../testing/plannerService';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import type { ItineraryDetailsState } from './ItineraryDetailsState';
import { useFreshItinerary } from './useFreshItinerary';

const MINUTE = 60_000;

/**
 * Real state is used instead of a mock setter, because the hook passes an updater function that
 * has to see the latest state.
 */
function useDetails(itinerary: ItineraryV2) {
  const [state, setState] = useState<ItineraryDetailsState>({
    type: 'has-itinerary',
    itinerary,
    showErrorMessage: false,
  });
  useFreshItinerary(state, setState);
  return { state, setState };
}

test('updates a journey from an old list as soon as the details open', async () => {
  const itinerary = await findItinerary();
  const newest = { ...itinerary, departure: '2026-12-22T13:20:00+01:00' };
  // The answer keeps the id and changes only the departure, so it counts as news about the same
  // journey.
  const network = fakeNetwork(() => jsonResponse({ itineraries: [newest] }));
  const { result } = await renderHook(useDetails, { initialProps: itinerary });
  // No time is advanced here, which proves that the first update doesn't wait for the minute to
  // pass.
  await act(async () => network.settle());
  expect(result.current.state.itinerary).toEqual(newest);
});

test('updates the journey every minute, unless loading fails or another one was chosen', async () => {
  const itinerary = await findItinerary();
  jest.useFakeTimers();
  const network = fakeNetwork(networkFailure);
  const { result } = await renderHook(useDetails, { initialProps: itinerary });
  // One round: let a minute pass so that the request goes out, then let the network answer, and
  // return the journey now in the state.
  const pass = async () => {
    await act(async () => void (await jest.advanceTimersByTimeAsync(MINUTE)));
    await act(async () => network.settle());
    return result.current.state.itinerary;
  };
  // Compared with toBe, as a failed request must leave the very same object in place.
  expect(await pass()).toBe(itinerary);
  network.answer = () => jsonResponse({ itineraries: [{ ...itinerary, arrival: '2026-12-22T14:44:00+01:00' }] });
  expect(await pass()).toMatchObject({ id: itinerary.id, arrival: '2026-12-22T14:44:00+01:00' });

  // The network still answers with the first journey, which must not replace the one chosen since.
  const other = { ...itinerary, id: 'other' };
  await act(() => result.current.setState((state) => ({ ...state, itinerary: other })));
  expect(await pass()).toBe(other);
  jest.useRealTimers();
});
