import { useState } from 'react';
import { validateEmail } from '../../core/texts/validators';
import { type FramedInputProps, InputFieldWithValidation } from './FramedInput';
import { invalidEntryTexts } from './invalidEntryTexts';

interface EmailInputFieldProps extends Omit<FramedInputProps, 'value' | 'onChange' | 'onClear'> {
  value: string;
  onChange: (email: string) => void;
  /** The traveller has tried to continue with this address. */
  isTried?: boolean;
}

/** A field for an email address. Errors appear once the field has been left, or the traveller tries to continue. */
export function EmailInputField({ value, onChange, isTried = false, ...field }: EmailInputFieldProps) {
  const [isLeft, setIsLeft] = useState(false);
  const address = value.trim();
  const isWrong = !validateEmail(address) && (isTried || (isLeft && address !== ''));
  return (
    <InputFieldWithValidation
      autoComplete="email"
      inputMode="email"
      {...field}
      value={value}
      onChange={onChange}
      onClear={() => onChange('')}
      onFocus={() => setIsLeft(false)}
      onBlur={() => setIsLeft(true)}
      errorMessage={isWrong ? invalidEntryTexts('email') : undefined}
    />
  );
}
