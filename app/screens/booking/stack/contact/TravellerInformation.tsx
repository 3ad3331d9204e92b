import { InputFieldWithValidation } from '../../../../components/fields/FramedInput';
import type { InputProps } from '../../../../design-system/Input';
import { ContactField } from '../../../contact-data/ContactField';
import { contactTexts } from '../../../contact-data/contactTexts';

interface TravellerInformationProps {
  /** The main traveller's name. */
  mainTraveller: string;
  setMainTraveller: (name: string) => void;
  nameIsValid?: boolean;
  ref?: InputProps['ref'];
}

export const TravellerInformation = ({
  mainTraveller,
  setMainTraveller,
  nameIsValid = true,
  ref,
}: TravellerInformationProps) => (
  <ContactField heading={contactTexts('contact_information_name_of_traveller')}>
    <InputFieldWithValidation
      ref={ref}
      label={contactTexts('contact_information_name')}
      value={mainTraveller}
      onChange={setMainTraveller}
      errorMessage={nameIsValid ? undefined : contactTexts('contact_information_invalid_name')}
      autoComplete="name"
    />
  </ContactField>
);
