import { getDisplayTextOfSelectablePlace, type SelectablePlace } from '../places/selectablePlace';

/** What a place field holds: a chosen place, or the text typed so far. */
export type PlaceInputSelection =
  { type: 'selected-place'; value: SelectablePlace } | { type: 'not-selected-place'; value: string };

export const isSelectedPlace = (
  selection: PlaceInputSelection,
): selection is Extract<PlaceInputSelection, { type: 'selected-place' }> => selection.type === 'selected-place';

export const getDisplayTextPlaceInputSelection = (selection: PlaceInputSelection): string =>
  isSelectedPlace(selection) ? getDisplayTextOfSelectablePlace(selection.value) : selection.value;
