import { Input } from '../../../design-system/Input';
import { contactTexts } from '../contactTexts';
import { ContactField } from './ContactField';

interface EmailContactInformationProps {
  email: string;
  setEmail: (email: string) => void;
  emailIsValid: boolean;
}

export function EmailContactInformation({ email, setEmail, emailIsValid }: EmailContactInformationProps) {
  const label = contactTexts('contact_information_email');
  return (
    <ContactField
      heading={label}
      description={contactTexts('contact_information_send_receipt_text')}
      error={emailIsValid ? undefined : contactTexts('contact_information_invalid_email')}
    >
      <Input
        label={label}
        value={email}
        onChange={setEmail}
        isInvalid={!emailIsValid}
        autoComplete="email"
        inputMode="email"
        autoCorrect={false}
        spellCheck={false}
        accessibilityLabel={`${label} ${email}`}
      />
    </ContactField>
  );
}
