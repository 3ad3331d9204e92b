import { useState } from 'react';
import { validateEmail } from '../../core/texts/validators';
import { type FramedInputProps, InputFieldWithValidation } from './FramedInput';
import { invalidEntryTexts } from './fieldTexts';

interface EmailInputFieldProps extends Omit<FramedInputProps, 'value' | 'onChange' | 'onClear'> {
  value: string;
  onChange: (email: string) => void;
}

/** A field for an address. What is wrong with it is said once the field has been left. */
export function EmailInputField({ value, onChange, ...field }: EmailInputFieldProps) {
  const [isLeft, setIsLeft] = useState(false);
  const isWrong = isLeft && value.trim() !== '' && !validateEmail(value.trim());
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
