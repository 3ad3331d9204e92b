import { useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import type { SelectablePlace } from '../../travel/places/selectablePlace';
import { isSelectedPlace, type PlaceInputSelection } from '../../travel/search/placeInputSelection';

export type Field = 'from' | 'to';

type Selections = Record<Field, PlaceInputSelection>;

const NOTHING_TYPED: PlaceInputSelection = { type: 'not-selected-place', value: '' };
const EMPTY: Selections = { from: NOTHING_TYPED, to: NOTHING_TYPED };

const toPlace = (selection: PlaceInputSelection): SelectablePlace | undefined =>
  isSelectedPlace(selection) ? selection.value : undefined;

interface StopFieldsOptions {
  shouldOpenOnMount: boolean;
  onToAndFromSelected: (from: SelectablePlace, to: SelectablePlace) => void;
  onStopsGone: () => void;
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** The contents of the two fields in the search for stops, and which of them has the focus. */
export function useStopFields({ shouldOpenOnMount, onToAndFromSelected, onStopsGone }: StopFieldsOptions) {
  const [selections, setSelections] = useState(EMPTY);
  const [currentField, setCurrentField] = useState<Field | undefined>(shouldOpenOnMount ? 'from' : undefined);
  /** The stops for which tickets are shown. */
  const [lastPair, setLastPair] = useState<Selections>();
  /** The position must not overwrite fields that the traveller has edited. */
  const editedFields = useRef(new Set<Field>());
  const inputs = { from: useRef<TextInputInstance>(null), to: useRef<TextInputInstance>(null) };

  const focus = (field: Field) => {
    setCurrentField(field);
    inputs[field].current?.focus();
  };
  const leaveFields = () => {
    setCurrentField(undefined);
    for (const input of Object.values(inputs)) input.current?.blur();
  };
  /** Tells the screen once both stops are known. */
  const show = (next: Selections): boolean => {
    setSelections(next);
    const [from, to] = [toPlace(next.from), toPlace(next.to)];
    if (!from || !to) return false;
    setLastPair(next);
    onToAndFromSelected(from, to);
    return true;
  };

  return {
    selections,
    currentField,
    inputs,
    focus,
    setCurrentField,
    isEdited: (field: Field) => editedFields.current.has(field),
    type(field: Field, selection: PlaceInputSelection) {
      editedFields.current.add(field);
      setSelections({ ...selections, [field]: selection });
    },
    choose(field: Field, place: SelectablePlace) {
      editedFields.current.add(field);
      const isComplete = show({ ...selections, [field]: { type: 'selected-place', value: place } });
      if (isComplete) leaveFields();
      else focus(field === 'from' ? 'to' : 'from');
    },
    fillIn(places: Partial<Record<Field, SelectablePlace>>) {
      const next = { ...selections };
      for (const field of ['from', 'to'] as const) {
        const value = places[field];
        if (value && !editedFields.current.has(field)) next[field] = { type: 'selected-place', value };
      }
      // Don't report the same stops again.
      return isSame(next, lastPair) || show(next);
    },
    /** Clears the stops that were filled in from the position. Returns false if there were none. */
    takeBack(): boolean {
      const left = (['from', 'to'] as const).filter(
        (field) => !editedFields.current.has(field) && isSelectedPlace(selections[field]),
      );
      if (left.length === 0) return false;
      setSelections({ ...selections, ...Object.fromEntries(left.map((field) => [field, NOTHING_TYPED])) });
      setLastPair(undefined);
      onStopsGone();
      return true;
    },
    /** If a field is incomplete, restores the last complete pair. */
    close() {
      const isComplete = toPlace(selections.from) && toPlace(selections.to);
      if (!isComplete && lastPair) setSelections(lastPair);
      leaveFields();
    },
  };
}

export type StopFields = ReturnType<typeof useStopFields>;
