import { useImperativeHandle, useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { CloseButton } from './CloseButton';
import { designSystemTexts } from './designSystemTexts';
import { Input, type InputProps } from './Input';
import { SearchOutline24Icon } from './icons';

export type SearchInputProps = InputProps & {
  /** If given, there is a button that clears the field. The owner must clear the value. */
  onReset?: (() => void) | undefined;
};

export function SearchInput({ leftIcon, value, onReset, ref, ...props }: SearchInputProps) {
  const field = useRef<TextInputInstance>(null);
  useImperativeHandle(ref, () => field.current as TextInputInstance, []);

  // The button disappears with the text, so the focus moves to the field.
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
      accessibilityLabel={designSystemTexts('reset_field_button_accessibility')}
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
