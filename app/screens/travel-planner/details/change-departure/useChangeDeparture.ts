import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import type { PublicTransportLeg } from '../../../../travel/legs/Leg';
import type { SetItineraryState } from '../ItineraryDetailsState';
import { trackAlternativeDepartureChosen } from './alternativeDepartures';
import { type ItineraryLegAlternative, replaceItineraryFromAlternativeLegRequest } from './legAlternativesApi';

interface Change {
  leg: PublicTransportLeg;
  itinerary: ItineraryV2;
  setItineraryState: SetItineraryState;
}

/** Those whose next departure is on its way: a second choice would be for a journey that is gone by then. */
const changing = new WeakSet<ItineraryV2>();

/** Swaps a leg for another departure; the rest of the journey follows. When that fails, everything stays as it was. */
export const useChangeDeparture =
  ({ leg, itinerary, setItineraryState }: Change) =>
  async (alternative: ItineraryLegAlternative): Promise<void> => {
    if (changing.has(itinerary)) return;
    changing.add(itinerary);
    trackAlternativeDepartureChosen(itinerary, leg, alternative);
    setItineraryState((state) => ({ ...state, isChangingDeparture: true }));
    try {
      const { itineraryId, leg: target } = alternative;
      const changed = await replaceItineraryFromAlternativeLegRequest(itinerary.id, leg.id, itineraryId, target.id);
      setItineraryState({ type: 'has-itinerary', itinerary: changed, showErrorMessage: false });
    } catch {
      setItineraryState({ type: 'has-itinerary', itinerary, showErrorMessage: true });
    } finally {
      changing.delete(itinerary);
    }
  };
