import { useStore } from 'jotai';
import { RESET } from 'jotai/utils';
import { useEffect, useState } from 'react';
import type { SelectablePlace } from '../../../travel/places/selectablePlace';
import type { PlaceInputSelection } from '../../../travel/search/placeInputSelection';
import {
  fromAtom,
  journeyStateAtom,
  modesSelector,
  operatorQueryAtom,
  promoCodeStateAtom,
  toAtom,
} from '../../../travel/search/searchAtoms';
import type { TravelPlannerSearchQuery } from '../../../travel/search/searchQuery';

const toSelection = (place?: SelectablePlace): PlaceInputSelection | typeof RESET =>
  place ? { type: 'selected-place', value: place } : RESET;

/**
 * Fills the search atoms from the query the screen was opened with; missing parts are reset. Returns true when done.
 */
export function useInitialSearchQuery(predefinedQuery?: TravelPlannerSearchQuery): boolean {
  const store = useStore();
  const [query] = useState(predefinedQuery);
  const [isLoaded, setIsLoaded] = useState(false);
  useEffect(() => {
    store.set(fromAtom, toSelection(query?.from));
    store.set(toAtom, toSelection(query?.to));
    store.set(journeyStateAtom, query?.journeyState ?? RESET);
    store.set(modesSelector, query?.filterSelection?.includeModes ?? RESET);
    store.set(operatorQueryAtom, query?.filterSelection?.operatorQuery || RESET);
    store.set(promoCodeStateAtom, query?.promoCodeState ?? RESET);
    setIsLoaded(true);
  }, [store, query]);
  return isLoaded;
}
