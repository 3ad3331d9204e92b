import { renderHook } from '@testing-library/react-native';
import { fakeNetwork, jsonResponse } from '../../../../testing/fakeNetwork';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import type { PublicTransportLeg } from '../../../../travel/legs/Leg';
import { useChangeDeparture } from './useChangeDeparture';

const toLeg = (id: string) => ({ id, departureScheduled: '2026-12-22T11:00:00' }) as PublicTransportLeg;

test('of two departures chosen at once the first one counts, and another can follow', async () => {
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
