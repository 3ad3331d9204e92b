import { useEffect, useImperativeHandle, useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { InputField, type InputFieldProps } from './InputField';

export interface SelectionFieldProps
  extends Pick<
    InputFieldProps,
    'placeholder' | 'icon' | 'style' | 'autofocus' | 'textRef' | 'onFocus' | 'onBlur' | 'onClear' | 'isTopField'
  > {
  /** The text of the chosen entry, or what has been typed. */
  value: string;
  isSelected: boolean;
  /** Whether searching for the chosen text would find nothing, as for "My position". */
  isOwnName: boolean;
  onSearch: (text: string) => void;
}

/** A field for searching and choosing an entry. Typing turns a chosen entry back into a search. */
export function SelectionField({
  value,
  isSelected,
  isOwnName,
  onSearch,
  autofocus = false,
  textRef,
  onFocus,
  onClear,
  ...props
}: SelectionFieldProps) {
  const field = useRef<TextInputInstance>(null);
  useImperativeHandle(textRef, () => field.current as TextInputInstance, []);
  useEffect(() => {
    if (isSelected) field.current?.blur();
    else if (autofocus) field.current?.focus();
  }, [isSelected, autofocus]);
  return (
    <InputField
      {...props}
      textRef={field}
      value={value}
      onChange={onSearch}
      onClear={() => {
        onSearch('');
        onClear?.();
      }}
      onFocus={() => {
        onFocus?.();
        if (isSelected) onSearch(isOwnName ? '' : value);
      }}
      autoCorrect={false}
    />
  );
}
