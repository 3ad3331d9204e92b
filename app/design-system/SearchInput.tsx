import { useImperativeHandle, useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { createTextWithBundle } from '../core/texts/createTextWithBundle';
import { CloseButton } from './CloseButton';
import { Input, type InputProps } from './Input';
import { SearchOutline24Icon } from './icons';

const text = createTextWithBundle({
  reset_field_button_accessibility: {
    no: 'Tøm søkefeltet',
    sv: 'Töm sökfältet',
    en: 'Empty the search field',
  },
});

export type SearchInputProps = InputProps & {
  /** Given: a button offers to empty the field. The owner empties the value. */
  onReset?: (() => void) | undefined;
};

export function SearchInput({ leftIcon, value, onReset, ref, ...props }: SearchInputProps) {
  const field = useRef<TextInputInstance>(null);
  useImperativeHandle(ref, () => field.current as TextInputInstance, []);

  // The button goes away with the text: the traveller types on in the field.
  const resetField = () => {
    onReset?.();
    field.current?.focus();
  };
  const resetButton = (
    <CloseButton
      size="sm"
      variant="ghost"
      marginRight="-1"
      onPress={resetField}
      accessibilityLabel={text('reset_field_button_accessibility')}
    />
  );
  return (
    <Input
      leftIcon={leftIcon ?? <SearchOutline24Icon />}
      accessibilityRole="search"
      value={value}
      rightIcon={value && onReset ? resetButton : undefined}
      ref={field}
      {...props}
    />
  );
}
