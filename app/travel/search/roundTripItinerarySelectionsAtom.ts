import { createAtom } from '../../core/state/createAtom';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';
import type { ItineraryV2 } from '../itineraries/itineraryV2';

/** A chosen journey. Its price isn't stored, because the passengers may still change. */
interface ItinerarySelection {
  itinerary: ItineraryV2;
}

interface RoundTripItinerarySelections {
  selectedOutbound?: ItinerarySelection;
  selectedReturn?: ItinerarySelection;
}

export const roundTripItinerarySelectionsAtom = createAtom<RoundTripItinerarySelections>({
  key: GlobalStateKeys.RoundTripItinerarySelections,
  owner: 'traveller',
  default: {},
});
