import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'jotai';
import type { ReactNode } from 'react';
import { appStore } from '../../core/state/appStore';
import type { ItineraryV2 } from '../itineraries/itineraryV2';
import type { ItineraryOffer } from '../offers/ItineraryOffer';
import { JourneyType } from './journeyState';
import { roundTripItinerarySelectionsAtom } from './roundTripItinerarySelectionsAtom';
import { useUpdateRoundTripItineraries } from './roundTripSelections';
import { journeyStateAtom } from './searchAtoms';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={appStore}>{children}</Provider>;
const offer = {
  segmentOffers: [{ bookability: { type: 'BOOKABLE' } }, { bookability: { type: 'NOT_BOOKABLE' } }],
} as ItineraryOffer;

test('the first choice is the way out, every later one the way back, with what can be bought of each', async () => {
  const now = { type: 'departNow' } as const;
  appStore.set(journeyStateAtom, { type: JourneyType.RoundTrip, departureSearchTime: now, returnSearchTime: now });
  const { result, rerender } = await renderHook(
    (id: string) => useUpdateRoundTripItineraries({ id } as ItineraryV2, offer),
    { initialProps: 'out', wrapper },
  );
  for (const id of ['out', 'back', 'other way back']) {
    await rerender(id);
    await act(async () => result.current());
  }
  const bookable = { segmentOffers: offer.segmentOffers.slice(0, 1) };
  expect(appStore.get(roundTripItinerarySelectionsAtom)).toEqual({
    selectedOutbound: { itinerary: { id: 'out' }, offer: bookable },
    selectedReturn: { itinerary: { id: 'other way back' }, offer: bookable },
  });
});
