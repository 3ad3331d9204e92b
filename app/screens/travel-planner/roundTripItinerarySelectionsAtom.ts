import { createAtom } from '../../core/state/createAtom';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';
import type { ItineraryV2 } from './api/itineraryV2';

interface ItinerarySelection {
  itinerary: ItineraryV2;
  offer: unknown;
}

interface RoundTripItinerarySelections {
  selectedOutbound?: ItinerarySelection;
  selectedReturn?: ItinerarySelection;
}

export const roundTripItinerarySelectionsAtom = createAtom<RoundTripItinerarySelections>({
  key: GlobalStateKeys.RoundTripItinerarySelections,
  default: {},
});
