import { uniqueIdentifier } from '../../legs/legPredicates';
import type { ItineraryV2 } from '../itineraryV2';

/** A key that is equal for journeys with the same legs, whatever their ids. */
export const getJourneyKey = ({ legs }: Pick<ItineraryV2, 'legs'>): string =>
  JSON.stringify(legs.map((leg) => uniqueIdentifier(leg)));

/** Earliest departure first, or latest if `reversed`. */
export function removeDuplicatesAndSortByDeparture(itineraries: ItineraryV2[], reversed = false): ItineraryV2[] {
  const byKey = new Map<string, ItineraryV2>();
  for (const itinerary of itineraries) {
    const key = getJourneyKey(itinerary);
    if (!byKey.has(key)) byKey.set(key, itinerary);
  }
  const direction = reversed ? -1 : 1;
  return [...byKey.values()].sort((a, b) => direction * (Date.parse(a.departure) - Date.parse(b.departure)));
}
