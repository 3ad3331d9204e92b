import { getDisplayTextOfSelectablePlace } from '../places/selectablePlace';
import type { PlaceInputSelection } from '../search-fields/searchFields';

export type { PlaceInputSelection };

export const isSelectedPlace = (
  selection: PlaceInputSelection,
): selection is Extract<PlaceInputSelection, { type: 'selected-place' }> => selection.type === 'selected-place';

export const getDisplayTextPlaceInputSelection = (selection: PlaceInputSelection): string =>
  isSelectedPlace(selection) ? getDisplayTextOfSelectablePlace(selection.value) : selection.value;

/** The text typed in the current field; empty if a place has been chosen there. */
export function getPlaceSearchQuery(
  currentField: 'from' | 'to',
  from: PlaceInputSelection,
  to: PlaceInputSelection,
): string {
  const selection = currentField === 'from' ? from : to;
  return isSelectedPlace(selection) ? '' : selection.value;
}
