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
  const sorted = removeDuplicatesAndSortByDeparture(suggestions, !isArriveBefore);
  const [first] = existing;
  const beyondFirst = sorted.findIndex((one) => first && getJourneyKey(one) === getJourneyKey(first)) + 1;
  const added = sorted.slice(beyondFirst).find((one) => !known.has(getJourneyKey(one)));
  return added ? [added] : [];
}
