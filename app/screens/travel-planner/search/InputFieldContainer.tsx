import { SelectionField, type SelectionFieldProps } from '../../../components/fields/SelectionField';
import { isCurrentPosition, isUserPlace } from '../../../travel/places/selectablePlace';
import {
  getDisplayTextPlaceInputSelection,
  isSelectedPlace,
  type PlaceInputSelection,
} from '../../../travel/search/placeInputSelection';

interface InputFieldContainerProps
  extends Omit<SelectionFieldProps, 'value' | 'isSelected' | 'isOwnName' | 'onSearch'> {
  placeSelection: PlaceInputSelection;
  onChange: (selection: PlaceInputSelection) => void;
}

/** The input field for one place. */
export const InputFieldContainer = ({ placeSelection, onChange, ...props }: InputFieldContainerProps) => (
  <SelectionField
    {...props}
    value={getDisplayTextPlaceInputSelection(placeSelection)}
    isSelected={isSelectedPlace(placeSelection)}
    isOwnName={
      isSelectedPlace(placeSelection) && (isCurrentPosition(placeSelection.value) || isUserPlace(placeSelection.value))
    }
    onSearch={(value) => onChange({ type: 'not-selected-place', value })}
  />
);
