import { useState } from 'react';
import { CheckedFramedInput } from '../../../components/fields/FramedInput';
import { invalidEntryTexts } from '../../../components/fields/fieldTexts';
import { validateEmail } from '../../../core/texts/validators';
import type { InputProps } from '../../../design-system/Input';

interface ReceiptAddressFieldProps
  extends Pick<InputProps, 'label' | 'autoFocus' | 'returnKeyType' | 'onSubmitEditing'> {
  email: string;
  setEmail: (email: string) => void;
}

/** Where a receipt goes. What is wrong with the address is said once the field has been left. */
export function ReceiptAddressField({ email, setEmail, ...field }: ReceiptAddressFieldProps) {
  const [isLeft, setIsLeft] = useState(false);
  const isWrong = isLeft && email.trim() !== '' && !validateEmail(email.trim());
  return (
    <CheckedFramedInput
      {...field}
      value={email}
      onChange={setEmail}
      onClear={() => setEmail('')}
      onFocus={() => setIsLeft(false)}
      onBlur={() => setIsLeft(true)}
      errorMessage={isWrong ? invalidEntryTexts('email') : undefined}
      autoComplete="email"
      inputMode="email"
    />
  );
}
