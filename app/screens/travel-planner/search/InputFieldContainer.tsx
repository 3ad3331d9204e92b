import { type ReactElement, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { StyleProp, TextInputInstance, ViewStyle } from 'react-native';
import { InputField } from '../../../components/fields/InputField';
import { isCurrentPosition, isUserPlace } from '../../../travel/places/selectablePlace';
import {
  getDisplayTextPlaceInputSelection,
  isSelectedPlace,
  type PlaceInputSelection,
} from '../../../travel/search/placeInputSelection';

interface InputFieldContainerProps {
  placeSelection: PlaceInputSelection;
  onChange: (selection: PlaceInputSelection) => void;
  placeholder: string;
  icon: ReactElement;
  style?: StyleProp<ViewStyle>;
  autofocus?: boolean;
  textRef?: Ref<TextInputInstance>;
  onFocus?: () => void;
  onBlur?: () => void;
  onClear?: () => void;
  isTopField?: boolean;
}

/** The field of one place. Any typing turns a chosen place back into a search. */
export function InputFieldContainer({
  placeSelection,
  onChange,
  autofocus = false,
  textRef,
  onFocus,
  onClear,
  ...props
}: InputFieldContainerProps) {
  const field = useRef<TextInputInstance>(null);
  useImperativeHandle(textRef, () => field.current as TextInputInstance, []);
  const isSelected = isSelectedPlace(placeSelection);
  const text = getDisplayTextPlaceInputSelection(placeSelection);

  useEffect(() => {
    if (isSelected) field.current?.blur();
    else if (autofocus) field.current?.focus();
  }, [isSelected, autofocus]);

  const search = (value: string) => onChange({ type: 'not-selected-place', value });
  return (
    <InputField
      {...props}
      textRef={field}
      value={text}
      onChange={search}
      onClear={() => {
        search('');
        onClear?.();
      }}
      onFocus={() => {
        onFocus?.();
        if (!isSelected) return;
        // "My position" or "Home" would find nothing.
        const { value } = placeSelection;
        search(isCurrentPosition(value) || isUserPlace(value) ? '' : text);
      }}
      autoCorrect={false}
    />
  );
}
