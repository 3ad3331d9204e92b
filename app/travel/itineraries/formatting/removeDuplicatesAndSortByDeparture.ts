import { uniqueIdentifier } from '../../legs/legPredicates';
import type { ItineraryV2 } from '../itineraryV2';

/** Equal for journeys with the same legs, whatever ids two searches gave them. */
export const getJourneyKey = ({ legs }: Pick<ItineraryV2, 'legs'>): string =>
  JSON.stringify(legs.map((leg) => uniqueIdentifier(leg)));

/** The earliest first; reversed, the latest. */
export function removeDuplicatesAndSortByDeparture(itineraries: ItineraryV2[], reversed = false): ItineraryV2[] {
  const byKey = new Map<string, ItineraryV2>();
  for (const itinerary of itineraries) {
    const key = getJourneyKey(itinerary);
    if (!byKey.has(key)) byKey.set(key, itinerary);
  }
  const direction = reversed ? -1 : 1;
  return [...byKey.values()].sort((a, b) => direction * (Date.parse(a.departure) - Date.parse(b.departure)));
}
