import { SelectionField, type SelectionFieldProps } from '../../../components/fields/SelectionField';
import { getTextOfSelection, type TaxiAddressSelection, unselected } from './taxiAddressSelection';

interface TaxiAddressFieldProps extends Omit<SelectionFieldProps, 'value' | 'isSelected' | 'isOwnName' | 'onSearch'> {
  addressSelection: TaxiAddressSelection;
  onChange: (selection: TaxiAddressSelection) => void;
}

export const TaxiAddressField = ({ addressSelection, onChange, ...props }: TaxiAddressFieldProps) => (
  <SelectionField
    {...props}
    value={getTextOfSelection(addressSelection)}
    isSelected={addressSelection.type === 'selected-address'}
    isOwnName={addressSelection.type === 'selected-address' && addressSelection.isUserPlace}
    onSearch={(text) => onChange(unselected(text))}
  />
);
