import { useState } from 'react';
import { InputFieldWithValidation } from '../../../components/fields/FramedInput';
import type { InputProps } from '../../../design-system/Input';
import { useFieldError } from './useFieldError';

type CheckedInputProps = Pick<InputProps, 'autoCapitalize' | 'autoComplete' | 'inputMode' | 'label'> & {
  value: string | undefined;
  onChange: (text: string) => void;
  /** Whether the value is valid. Errors show only after the traveller has left the field. */
  isValid: boolean;
  /** Shown in a snackbar. */
  error?: string;
  /** Shown below the field. */
  errorMessage?: string;
};

/** A text field that shows an error for an invalid value, but only after the traveller has left the field. */
export function CheckedInput({ value, isValid, error, errorMessage, inputMode = 'text', ...input }: CheckedInputProps) {
  const [hasFailed, setHasFailed] = useState(false);
  const showError = useFieldError(isValid, error);
  const check = () => {
    setHasFailed(!isValid);
    showError();
  };
  return (
    <InputFieldWithValidation
      {...input}
      value={value}
      inputMode={inputMode}
      isInvalid={hasFailed && !isValid}
      errorMessage={hasFailed && !isValid ? errorMessage : undefined}
      onFocus={() => setHasFailed(false)}
      onBlur={check}
    />
  );
}
