import { atom, useAtomValue, useStore } from 'jotai';
import { RESET } from 'jotai/utils';
import { useCallback } from 'react';
import { createAtom } from '../../core/state/createAtom';
import type { LegMode } from '../legs/LegMode';
import { promoCodeStateAtom } from '../search-fields/promoCodeState';
import { fromAtom, journeyStateAtom, toAtom } from '../search-fields/searchFields';
import { isSingleTripType } from './journeyState';
import { roundTripItinerarySelectionsAtom } from './roundTripItinerarySelectionsAtom';

export { fromAtom, journeyStateAtom, promoCodeStateAtom, toAtom };

export const operatorQueryAtom = createAtom<string | undefined>({
  key: 'SearchOperatorQuery',
  owner: 'traveller',
  default: undefined,
});
export const modesSelector = createAtom<LegMode[]>({ key: 'SearchModes', owner: 'traveller', default: [] });
/** The place field that has the focus. */
export const focusedInputAtom = createAtom<'from' | 'to' | undefined>({
  key: 'SearchFocus',
  owner: 'traveller',
  default: undefined,
});

/** The complete search. Set it to RESET after a purchase; that also clears the chosen journeys of a round trip. */
export const searchQueryState = atom(
  (get) => ({
    from: get(fromAtom),
    to: get(toAtom),
    journeyState: get(journeyStateAtom),
    filterSelection: { includeModes: get(modesSelector), operatorQuery: get(operatorQueryAtom) },
    promoCodeState: get(promoCodeStateAtom),
  }),
  (_get, set, _change: typeof RESET) => {
    set(fromAtom, RESET);
    set(toAtom, RESET);
    set(journeyStateAtom, RESET);
    set(modesSelector, RESET);
    set(operatorQueryAtom, RESET);
    set(promoCodeStateAtom, RESET);
    set(roundTripItinerarySelectionsAtom, RESET);
  },
);

export const useIsSingleTrip = (): boolean => isSingleTripType(useAtomValue(journeyStateAtom));

export function useSwapFromAndToPlaces(): () => void {
  const store = useStore();
  return useCallback(() => {
    const [from, to] = [store.get(fromAtom), store.get(toAtom)];
    store.set(fromAtom, to);
    store.set(toAtom, from);
  }, [store]);
}
