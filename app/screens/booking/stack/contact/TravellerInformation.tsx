import { Input } from '../../../../design-system/Input';
import { ContactField } from '../../contact-fields/ContactField';
import { contactTexts } from '../../contactTexts';

interface TravellerInformationProps {
  /** The main traveller's name. */
  mainTraveller: string;
  setMainTraveller: (name: string) => void;
  nameIsValid?: boolean;
}

export const TravellerInformation = ({
  mainTraveller,
  setMainTraveller,
  nameIsValid = true,
}: TravellerInformationProps) => (
  <ContactField
    heading={contactTexts('contact_information_name_of_traveller')}
    error={nameIsValid ? undefined : contactTexts('contact_information_invalid_name')}
  >
    <Input
      label={contactTexts('contact_information_name')}
      value={mainTraveller}
      onChange={setMainTraveller}
      isInvalid={!nameIsValid}
      autoComplete="name"
      autoCorrect={false}
      spellCheck={false}
    />
  </ContactField>
);
