import { atom, useAtomValue, useSetAtom } from 'jotai';
import { useCallback } from 'react';
import type { ItineraryV2 } from '../itineraries/itineraryV2';
import { getBookableItineraryOffer, type ItineraryOffer } from '../offers/ItineraryOffer';
import { isRoundTripType } from './journeyState';
import { roundTripItinerarySelectionsAtom } from './roundTripItinerarySelectionsAtom';
import { journeyStateAtom, useIsSingleTrip } from './searchAtoms';

/** The way out is chosen, so the next choice is the way back. */
export const isSelectingReturn = ({ selectedOutbound }: { selectedOutbound?: unknown }): boolean =>
  selectedOutbound !== undefined;

/** When the traveller is there, while the way back is chosen: it can't begin before that. */
export const earliestReturnSelector = atom((get) =>
  isRoundTripType(get(journeyStateAtom))
    ? get(roundTripItinerarySelectionsAtom).selectedOutbound?.itinerary.arrival
    : undefined,
);

export function useIsSingleTripOrSelectingOutbound(): boolean {
  const selections = useAtomValue(roundTripItinerarySelectionsAtom);
  return useIsSingleTrip() || !isSelectingReturn(selections);
}

/** Keeps a journey with its price as the way out, or as the way back once there is a way out. */
export function useUpdateRoundTripItineraries(itinerary: ItineraryV2, itineraryOffer: ItineraryOffer): () => void {
  const direction = useIsSingleTripOrSelectingOutbound() ? 'selectedOutbound' : 'selectedReturn';
  const setSelections = useSetAtom(roundTripItinerarySelectionsAtom);
  return useCallback(() => {
    const selection = { itinerary, offer: getBookableItineraryOffer(itineraryOffer) };
    setSelections((selections) => ({ ...selections, [direction]: selection }));
  }, [itinerary, itineraryOffer, direction, setSelections]);
}
