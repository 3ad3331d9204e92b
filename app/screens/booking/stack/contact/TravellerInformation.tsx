import { Input } from '../../../../design-system/Input';
import { bookingStackTexts } from '../bookingStackTexts';
import { ContactField } from './ContactField';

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
    heading={bookingStackTexts('contact_information_name_of_traveller')}
    error={nameIsValid ? undefined : bookingStackTexts('contact_information_invalid_name')}
  >
    <Input
      label={bookingStackTexts('contact_information_name')}
      value={mainTraveller}
      onChange={setMainTraveller}
      isInvalid={!nameIsValid}
      autoComplete="name"
      autoCorrect={false}
      spellCheck={false}
    />
  </ContactField>
);
