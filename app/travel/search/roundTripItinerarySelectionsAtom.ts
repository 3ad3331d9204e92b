import { createAtom } from '../../core/state/createAtom';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';
import type { ItineraryV2 } from '../itineraries/itineraryV2';
import type { ItineraryOffer } from '../offers/ItineraryOffer';

interface ItinerarySelection {
  itinerary: ItineraryV2;
  /** With only those segments that can be bought here. */
  offer: ItineraryOffer;
}

interface RoundTripItinerarySelections {
  selectedOutbound?: ItinerarySelection;
  selectedReturn?: ItinerarySelection;
}

export const roundTripItinerarySelectionsAtom = createAtom<RoundTripItinerarySelections>({
  key: GlobalStateKeys.RoundTripItinerarySelections,
  default: {},
});
