import { useEffect, useImperativeHandle, useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { InputField, type InputFieldProps } from './InputField';

export interface SelectionFieldProps
  extends Pick<
    InputFieldProps,
    'placeholder' | 'icon' | 'style' | 'autofocus' | 'textRef' | 'onFocus' | 'onBlur' | 'onClear' | 'isTopField'
  > {
  /** Of what is chosen or typed. */
  value: string;
  isSelected: boolean;
  /** Whether the text of what is chosen would find nothing, such as "My position". */
  isOwnName: boolean;
  onSearch: (text: string) => void;
}

/** The field of something that is searched for and then chosen. Any typing turns what is chosen back into a search. */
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
