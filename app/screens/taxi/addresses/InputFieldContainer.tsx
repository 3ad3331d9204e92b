import { type ReactElement, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { StyleProp, TextInputInstance, ViewStyle } from 'react-native';
import { InputField } from '../../../components/fields/InputField';
import { getTextOfSelection, type TaxiAddressSelection, unselected } from './taxiAddressSelection';

interface InputFieldContainerProps {
  addressSelection: TaxiAddressSelection;
  onChange: (selection: TaxiAddressSelection) => void;
  autofocus?: boolean;
  textRef?: Ref<TextInputInstance>;
  placeholder: string;
  icon: ReactElement;
  style?: StyleProp<ViewStyle>;
  onFocus?: () => void;
  onClear?: () => void;
  onBlur?: () => void;
  isTopField?: boolean;
}

/** The field of one address. Any typing turns a chosen address back into a search. */
export function InputFieldContainer({
  addressSelection,
  onChange,
  autofocus = false,
  textRef,
  onFocus,
  onClear,
  ...props
}: InputFieldContainerProps) {
  const field = useRef<TextInputInstance>(null);
  useImperativeHandle(textRef, () => field.current as TextInputInstance, []);
  const isSelected = addressSelection.type === 'selected-address';
  const text = getTextOfSelection(addressSelection);

  useEffect(() => {
    if (isSelected) field.current?.blur();
    else if (autofocus) field.current?.focus();
  }, [isSelected, autofocus]);

  return (
    <InputField
      {...props}
      textRef={field}
      value={text}
      onChange={(value) => onChange(unselected(value))}
      onClear={() => {
        onChange(unselected());
        onClear?.();
      }}
      onFocus={() => {
        onFocus?.();
        if (isSelected) onChange(unselected(addressSelection.isUserPlace ? '' : text));
      }}
      autoCorrect={false}
    />
  );
}
