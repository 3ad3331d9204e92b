import {
  getJourneyKey,
  removeDuplicatesAndSortByDeparture,
} from '../../itineraries/formatting/removeDuplicatesAndSortByDeparture';
import type { ItineraryV2 } from '../../itineraries/itineraryV2';
import { isWalkSuggestion } from '../../itineraries/itineraryV2';
import type { RequestType } from './itineraryReducer';

/** What a page adds to the list: all that comes later, but only the one journey next to the first. */
export function chooseAdditionalItineraries(
  requestType: RequestType,
  existing: ItineraryV2[],
  page: ItineraryV2[],
  isArriveBefore: boolean,
): ItineraryV2[] {
  const suggestions = existing.some(isWalkSuggestion) ? page.filter((one) => !isWalkSuggestion(one)) : page;
  if (requestType === 'later') return suggestions;

  const known = new Set(existing.map(getJourneyKey));
  const first = Date.parse(existing.find((one) => !isWalkSuggestion(one))?.departure ?? '');
  // One that belongs below the first would hide those between itself and the last.
  const isAbove = ({ departure }: ItineraryV2) =>
    isArriveBefore ? Date.parse(departure) >= first : Date.parse(departure) <= first;
  const added = removeDuplicatesAndSortByDeparture(suggestions, !isArriveBefore).find(
    (one) => isAbove(one) && !known.has(getJourneyKey(one)),
  );
  return added ? [added] : [];
}
