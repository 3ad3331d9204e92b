import { atom } from 'jotai';
import { isRoundTripType } from '../../../travel/search/journeyState';
import { isSelectedPlace } from '../../../travel/search/placeInputSelection';
import { roundTripItinerarySelectionsAtom } from '../../../travel/search/roundTripItinerarySelectionsAtom';
import { isSelectingReturn, returnSearchTimeSelector } from '../../../travel/search/roundTripSelections';
import {
  focusedInputAtom,
  fromAtom,
  journeyStateAtom,
  searchQueryState,
  toAtom,
} from '../../../travel/search/searchAtoms';
import type { SearchQuery } from '../../../travel/search/searchQuery';

/** The content below the search fields. */
export type SearchContentState =
  | { type: 'place-search-content-state'; field: 'from' | 'to'; value: string }
  | { type: 'itinerary-results-content-state'; searchQuery: SearchQuery };

export const contentStateSelector = atom((get): SearchContentState => {
  const [from, to] = [get(fromAtom), get(toAtom)];
  const searchPlace = (field: 'from' | 'to', value: string) =>
    ({ type: 'place-search-content-state', field, value }) as const;
  if (!isSelectedPlace(to) && get(focusedInputAtom) === 'to') return searchPlace('to', to.value);
  if (!isSelectedPlace(from)) return searchPlace('from', from.value);
  if (!isSelectedPlace(to)) return searchPlace('to', to.value);

  const journeyState = get(journeyStateAtom);
  const isReturn = isSelectingReturn(get(roundTripItinerarySelectionsAtom));
  const { filterSelection, promoCodeState } = get(searchQueryState);
  return {
    type: 'itinerary-results-content-state',
    searchQuery: {
      from: isReturn ? to.value : from.value,
      to: isReturn ? from.value : to.value,
      searchTime:
        isReturn && isRoundTripType(journeyState) ? get(returnSearchTimeSelector) : journeyState.departureSearchTime,
      filterSelection,
      promoCodeState,
    },
  };
});
