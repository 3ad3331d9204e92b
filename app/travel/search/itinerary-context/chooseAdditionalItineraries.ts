import {
  getJourneyKey,
  removeDuplicatesAndSortByDeparture,
} from '../../itineraries/formatting/removeDuplicatesAndSortByDeparture';
import type { ItineraryV2 } from '../../itineraries/itineraryV2';
import { isWalkSuggestion } from '../../itineraries/itineraryV2';
import type { RequestType } from './itineraryReducer';

/** The journeys that a new page adds to the list: all later ones, but only one earlier journey at a time. */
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
  // A journey below the first one would hide those between itself and the end of the list.
  const isAbove = ({ departure }: ItineraryV2) =>
    isArriveBefore ? Date.parse(departure) >= first : Date.parse(departure) <= first;
  const added = removeDuplicatesAndSortByDeparture(suggestions, !isArriveBefore).find(
    (one) => isAbove(one) && !known.has(getJourneyKey(one)),
  );
  return added ? [added] : [];
}
