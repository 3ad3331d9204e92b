import { useState } from 'react';
import { InputFieldWithValidation } from '../../../components/fields/FramedInput';
import type { InputProps } from '../../../design-system/Input';
import { useFieldError } from './useFieldError';

type CheckedInputProps = Pick<InputProps, 'autoCapitalize' | 'autoComplete' | 'inputMode' | 'label'> & {
  value: string | undefined;
  onChange: (text: string) => void;
  /** Whether the value will do. It is asked once the traveller has left the field. */
  isValid: boolean;
  /** Said then, if it won't. */
  error?: string;
  /** Stands below the field meanwhile. */
  errorMessage?: string;
};

/** A field that says what is wrong with its value, but not before the traveller has left it. */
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
