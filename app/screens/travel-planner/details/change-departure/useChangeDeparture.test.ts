import { renderHook } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import { fakeNetwork, jsonResponse } from '../../../../testing/fakeNetwork';
import { findItinerary } from '../../../../testing/plannerService';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import type { PublicTransportLeg } from '../../../../travel/legs/Leg';
import { roundTripItinerarySelectionsAtom } from '../../../../travel/search/roundTripItinerarySelectionsAtom';
import { journeyStateAtom } from '../../../../travel/search/searchAtoms';
import { useChangeDeparture } from './useChangeDeparture';

const toLeg = (id: string) => ({ id, departureScheduled: '2026-12-22T11:00:00' }) as PublicTransportLeg;

test('of two departures chosen at once, applies the first, and allows another later', async () => {
  const network = fakeNetwork(() => jsonResponse({ id: 'changed' }));
  const leg = toLeg('own');
  const itinerary = { id: 'journey', legs: [leg] } as unknown as ItineraryV2;
  const { result } = await renderHook(() => useChangeDeparture({ leg, itinerary, setItineraryState: jest.fn() }));
  const choose = (id: string) => result.current({ itineraryId: 'other journey', leg: toLeg(id) });
  await Promise.all([choose('first'), choose('second')]);
  await choose('third');
  const chosen = network.requests.map(({ body }) => (body as { targetLegId: string }).targetLegId);
  expect(chosen).toEqual(['first', 'third']);
});

test.each([
  ['before the traveller is there is refused', '2026-12-22T23:00:00+01:00', true],
  ['after that is taken', '2026-12-22T08:00:00+01:00', false],
])('a return journey moved to a time %s', async (_name, arrival, isRefused) => {
  const store = getDefaultStore();
  const now = { type: 'departNow' } as const;
  store.set(journeyStateAtom, { type: 'RoundTrip', departureSearchTime: now, returnSearchTime: now });
  store.set(roundTripItinerarySelectionsAtom, { selectedOutbound: { itinerary: { arrival } as ItineraryV2 } });
  const changed = await findItinerary();
  fakeNetwork(() => jsonResponse(changed));
  const leg = toLeg('own');
  const itinerary = { id: 'journey', legs: [leg] } as unknown as ItineraryV2;
  const setItineraryState = jest.fn();
  const { result } = await renderHook(() => useChangeDeparture({ leg, itinerary, setItineraryState }));
  await result.current({ itineraryId: 'other journey', leg: toLeg('earlier') });
  expect(setItineraryState.mock.lastCall[0]).toMatchObject({
    itinerary: { id: isRefused ? 'journey' : changed.id },
    showErrorMessage: isRefused,
    ...(isRefused && { refusal: expect.stringMatching(/^Da må du reise kl/) }),
  });
});
