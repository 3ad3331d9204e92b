import { useAtom } from 'jotai';
import { useCallback, useEffect, useRef, useState } from 'react';
import { trackLatestPress } from '../../core/lifecycle/trackLatestPress';
import { createAtom } from '../../core/state/createAtom';
import type { SelectablePlace } from '../../travel/places/selectablePlace';
import { isSelectedPlace, type PlaceInputSelection } from '../../travel/search/placeInputSelection';
import { useTravelPlannerFrontSearchField } from '../../travel/search/useTravelPlannerFrontSearchField';

type Field = 'from' | 'to';

const NOTHING_TYPED: PlaceInputSelection = { type: 'not-selected-place', value: '' };
const EMPTY: Record<Field, PlaceInputSelection> = { from: NOTHING_TYPED, to: NOTHING_TYPED };

/** Stored outside the fields, because rotating the phone remounts them. */
const selectionsAtom = createAtom({ key: 'FrontSearchSelections', owner: 'traveller', default: EMPTY });

const select = (value: SelectablePlace): PlaceInputSelection => ({ type: 'selected-place', value });

/** This may first have to find the traveller's position. The signal is aborted when the search is given up. */
export type BeginSearch = (from: SelectablePlace, to: SelectablePlace, signal: AbortSignal) => Promise<void> | void;

/** The contents of the two search fields. The search starts when both places are known. */
export function useFrontSearch(beginSearch: BeginSearch) {
  const { activeField, isSearchFieldExpanded, setActiveField, resetSearchField } = useTravelPlannerFrontSearchField();
  const [selections, setSelections] = useAtom(selectionsAtom);
  const { isOpening, startOpening, stopOpening } = useOpening();

  // Starting a search cancels a ticket that is just being ordered again.
  useEffect(() => {
    if (isSearchFieldExpanded) trackLatestPress();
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

/** The state while the planner is being opened. */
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
