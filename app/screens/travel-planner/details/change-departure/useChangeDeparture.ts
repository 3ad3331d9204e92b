import { useStore } from 'jotai';
import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../../core/formatting/DateFormat';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import type { PublicTransportLeg } from '../../../../travel/legs/Leg';
import { earliestReturnSelector } from '../../../../travel/search/roundTripSelections';
import type { SetItineraryState } from '../ItineraryDetailsState';
import { itineraryDetailsTexts } from '../itineraryDetailsTexts';
import { trackAlternativeDepartureChosen } from './alternativeDepartures';
import { type ItineraryLegAlternative, replaceItineraryFromAlternativeLegRequest } from './legAlternativesApi';

interface Change {
  leg: PublicTransportLeg;
  itinerary: ItineraryV2;
  setItineraryState: SetItineraryState;
}

/** Journeys with a change under way. A second change would apply to a journey that is about to be replaced. */
const changing = new WeakSet<ItineraryV2>();

/** Replaces a leg with another departure and updates the rest of the journey. On failure nothing changes. */
export function useChangeDeparture({ leg, itinerary, setItineraryState }: Change) {
  const store = useStore();
  return async (alternative: ItineraryLegAlternative): Promise<void> => {
    if (changing.has(itinerary)) return;
    changing.add(itinerary);
    trackAlternativeDepartureChosen(itinerary, leg, alternative);
    setItineraryState((state) => ({ ...state, isChangingDeparture: true }));
    const keepJourney = (refusal?: string) =>
      setItineraryState({ type: 'has-itinerary', itinerary, showErrorMessage: true, refusal });
    try {
      const { itineraryId, leg: target } = alternative;
      const changed = await replaceItineraryFromAlternativeLegRequest(itinerary.id, leg.id, itineraryId, target.id);
      // An earlier departure can make a return journey start before the traveller has arrived on the way out.
      const earliestReturn = store.get(earliestReturnSelector);
      if (earliestReturn && moment(changed.departure).isBefore(earliestReturn))
        keepJourney(explainTooEarlyReturn(changed.departure, earliestReturn));
      else setItineraryState({ type: 'has-itinerary', itinerary: changed, showErrorMessage: false });
    } catch {
      keepJourney();
    } finally {
      changing.delete(itinerary);
    }
  };
}

function explainTooEarlyReturn(departure: string, arrivalOfWayOut: string): string {
  const format = (time: string) => getFormattedDate(moment(time), DateFormat.TimeWithLanguagePrefix);
  return itineraryDetailsTexts('return_too_early_advice')(format(departure), format(arrivalOfWayOut));
}
