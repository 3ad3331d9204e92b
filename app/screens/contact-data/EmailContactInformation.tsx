import { InputFieldWithValidation } from '../../components/fields/FramedInput';
import { invalidEntryTexts } from '../../components/fields/invalidEntryTexts';
import type { InputProps } from '../../design-system/Input';
import { ContactField } from './ContactField';
import { contactTexts as text } from './contactTexts';

interface EmailContactInformationProps {
  email: string;
  /** Without this callback, the address comes from the profile and can only be changed there. */
  setEmail?: (email: string) => void;
  emailIsValid?: boolean;
  ref?: InputProps['ref'];
}

export const EmailContactInformation = ({
  email,
  setEmail,
  emailIsValid = true,
  ref,
}: EmailContactInformationProps) => (
  <ContactField
    heading={text('contact_information_email')}
    description={text(setEmail ? 'contact_information_send_receipt_text' : 'contact_information_profile_email')}
  >
    <InputFieldWithValidation
      ref={ref}
      label={text('contact_information_email')}
      accessibilityLabel={`${text('contact_information_email')} ${email}`}
      value={email}
      onChange={setEmail}
      isDisabled={!setEmail}
      errorMessage={emailIsValid ? undefined : invalidEntryTexts('email')}
      autoComplete="email"
      inputMode="email"
    />
  </ContactField>
);
