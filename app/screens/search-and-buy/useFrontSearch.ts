import { useAtom } from 'jotai';
import { useCallback, useEffect, useRef, useState } from 'react';
import { takeNewestPress } from '../../core/lifecycle/takeNewestPress';
import { createAtom } from '../../core/state/createAtom';
import type { SelectablePlace } from '../../travel/places/selectablePlace';
import { isSelectedPlace, type PlaceInputSelection } from '../../travel/search/placeInputSelection';
import { useTravelPlannerFrontSearchField } from '../../travel/search/useTravelPlannerFrontSearchField';

type Field = 'from' | 'to';

const NOTHING_TYPED: PlaceInputSelection = { type: 'not-selected-place', value: '' };
const EMPTY: Record<Field, PlaceInputSelection> = { from: NOTHING_TYPED, to: NOTHING_TYPED };

/** Kept outside of the fields: a phone that is turned draws other ones. */
const selectionsAtom = createAtom({ key: 'FrontSearchSelections', owner: 'traveller', default: EMPTY });

const select = (value: SelectablePlace): PlaceInputSelection => ({ type: 'selected-place', value });

/** May first have to find out where the traveller is; the signal says that the search was given up meanwhile. */
export type BeginSearch = (from: SelectablePlace, to: SelectablePlace, signal: AbortSignal) => Promise<void> | void;

/** What the two fields of the front page hold, until both places are known and the search begins. */
export function useFrontSearch(beginSearch: BeginSearch) {
  const { activeField, isSearchFieldExpanded, setActiveField, resetSearchField } = useTravelPlannerFrontSearchField();
  const [selections, setSelections] = useAtom(selectionsAtom);
  const { isOpening, startOpening, stopOpening } = useOpening();

  // Whoever searches no longer waits for a ticket that was to be bought again.
  useEffect(() => {
    if (isSearchFieldExpanded) takeNewestPress();
  }, [isSearchFieldExpanded]);

  // The next visit begins with empty fields.
  useEffect(() => {
    if (isSearchFieldExpanded) return;
    stopOpening();
    setSelections(EMPTY);
  }, [isSearchFieldExpanded, stopOpening, setSelections]);

  const set = (field: Field, selection: PlaceInputSelection) =>
    setSelections((before) => ({ ...before, [field]: selection }));
  const finish = async (from: SelectablePlace, to: SelectablePlace) => {
    const signal = startOpening();
    setSelections({ from: select(from), to: select(to) });
    await beginSearch(from, to, signal);
    if (!signal.aborted) resetSearchField();
  };
  const choose = (place: SelectablePlace, field: Field) => {
    set(field, select(place));
    const other = selections[field === 'from' ? 'to' : 'from'];
    if (!isSelectedPlace(other)) setActiveField(field === 'from' ? 'to' : 'from');
    else if (field === 'from') finish(place, other.value);
    else finish(other.value, place);
  };
  const type = (field: Field, selection: PlaceInputSelection) => {
    stopOpening();
    set(field, selection);
  };
  return { activeField, setActiveField, selections, isOpening, type, choose, finish };
}

/** The time between the choice of the places and the planner. */
function useOpening() {
  const [isOpening, setIsOpening] = useState(false);
  const current = useRef<AbortController>(undefined);
  const startOpening = useCallback(() => {
    current.current = new AbortController();
    setIsOpening(true);
    return current.current.signal;
  }, []);
  const stopOpening = useCallback(() => {
    current.current?.abort();
    setIsOpening(false);
  }, []);
  return { isOpening, startOpening, stopOpening };
}
