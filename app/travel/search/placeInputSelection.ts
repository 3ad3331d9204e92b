import { getDisplayTextOfSelectablePlace } from '../places/selectablePlace';
import type { PlaceInputSelection } from '../search-fields/searchFields';

export type { PlaceInputSelection };

export const isSelectedPlace = (
  selection: PlaceInputSelection,
): selection is Extract<PlaceInputSelection, { type: 'selected-place' }> => selection.type === 'selected-place';

export const getDisplayTextPlaceInputSelection = (selection: PlaceInputSelection): string =>
  isSelectedPlace(selection) ? getDisplayTextOfSelectablePlace(selection.value) : selection.value;
