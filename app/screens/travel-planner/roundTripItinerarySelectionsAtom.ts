import { createAtom } from '../../core/state/createAtom';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';

interface ItinerarySelection {
  itinerary: unknown;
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
