import { useFocusEffect } from '@react-navigation/native';
import { useAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import { useCallback } from 'react';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import {
  type ItineraryOfferRemoteData,
  useItineraryOfferRemoteData,
} from '../../../travel/offers/ItineraryOfferProvider';
import { roundTripItinerarySelectionsAtom } from '../../../travel/search/roundTripItinerarySelectionsAtom';

export interface OutboundRemoteData {
  itinerary: ItineraryV2;
  /** Its price for the current travellers, who may differ from those for whom it was chosen. */
  itineraryOfferRemoteData: ItineraryOfferRemoteData;
}

/** The outbound journey that belongs to a return journey. Forgotten when the traveller chooses outbound again. */
export function useSelectedOutbound(direction?: 'outward' | 'return'): OutboundRemoteData | undefined {
  const [{ selectedOutbound }, setSelections] = useAtom(roundTripItinerarySelectionsAtom);
  useFocusEffect(
    useCallback(() => {
      if (direction === 'outward') setSelections(RESET);
    }, [direction, setSelections]),
  );
  const itinerary = direction === 'return' ? selectedOutbound?.itinerary : undefined;
  const itineraryOfferRemoteData = useItineraryOfferRemoteData(itinerary?.id ?? '');
  return itinerary && { itinerary, itineraryOfferRemoteData };
}
