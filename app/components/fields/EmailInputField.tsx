import { useState } from 'react';
import { validateEmail } from '../../core/texts/validators';
import { type FramedInputProps, InputFieldWithValidation } from './FramedInput';
import { invalidEntryTexts } from './invalidEntryTexts';

interface EmailInputFieldProps extends Omit<FramedInputProps, 'value' | 'onChange' | 'onClear'> {
  value: string;
  onChange: (email: string) => void;
  /** The traveller has tried to go on with it. */
  isTried?: boolean;
}

/** A field for an address. What is wrong with it is said once the field has been left, or nobody can go on. */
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
