import { useImperativeHandle, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { Box } from '../../design-system/Box';
import { CloseButton } from '../../design-system/CloseButton';
import { FieldWithError } from '../../design-system/FieldWithError';
import { Input, type InputProps } from '../../design-system/Input';
import { fieldFrame } from './fieldFrame';
import { inputFieldTexts } from './fieldTexts';

export interface FramedInputProps extends InputProps {
  /** Clears the value. If missing, there is no clear button. */
  onClear?: () => void;
}

/** A text field with a frame that shows focus and errors. */
export function FramedInput({ isInvalid, onFocus, onBlur, onClear, ref, ...props }: FramedInputProps) {
  const [hasFocus, setHasFocus] = useState(props.autoFocus ?? false);
  const field = useRef<TextInputInstance>(null);
  useImperativeHandle(ref, () => field.current as TextInputInstance, []);
  const { borderWidth, borderColor, ...shape } = fieldFrame;
  const clearButton = (
    <CloseButton
      size="sm"
      marginRight="-1"
      accessibilityLabel={inputFieldTexts('clearInputFieldText')}
      // The button disappears with the text, so the focus moves to the field.
      onPress={() => {
        onClear?.();
        field.current?.focus();
      }}
    />
  );
  return (
    <Input
      autoCorrect={false}
      spellCheck={false}
      rightIcon={props.value && onClear ? clearButton : undefined}
      {...shape}
      {...(!hasFocus && !isInvalid && { borderWidth, borderColor })}
      {...(props.isDisabled && { borderColor: 'osloGrey', backgroundColor: 'white' })}
      {...props}
      ref={field}
      isInvalid={isInvalid}
      onFocus={() => {
        setHasFocus(true);
        onFocus?.();
      }}
      onBlur={() => {
        setHasFocus(false);
        onBlur?.();
      }}
    />
  );
}

/** Like `FramedInput`, with an error message below. */
export const InputFieldWithValidation = ({
  errorMessage,
  ...props
}: FramedInputProps & { errorMessage: string | undefined }) => (
  <Box>
    <FieldWithError error={errorMessage}>
      <FramedInput isInvalid={!!errorMessage} {...props} />
    </FieldWithError>
  </Box>
);
