import { getNumberError } from '../../components/fields/getNumberError';
import type { PhoneNumber } from '../../core/session/UserProfile';
import type { InputProps } from '../../design-system/Input';
import { PhoneNumberInput } from '../user-account/profile/PhoneNumberInput';
import { ContactField } from './ContactField';
import { contactTexts as text } from './contactTexts';

interface PhoneContactInformationProps {
  phoneNumber: PhoneNumber;
  setPhoneNumber: (phoneNumber: PhoneNumber) => void;
  phoneNumberIsValid: boolean;
  /** If true, the text says that staff on board may call the number. */
  hasWheelchairTraveller?: boolean;
  /** If given, a button explains why the number is needed. */
  onShowInfo?: (() => void) | undefined;
  /** Ref of the number field. */
  ref?: InputProps['ref'];
}

export const PhoneContactInformation = ({
  phoneNumber,
  setPhoneNumber,
  phoneNumberIsValid,
  hasWheelchairTraveller = false,
  onShowInfo,
  ref,
}: PhoneContactInformationProps) => (
  <ContactField
    heading={text('contact_information_phone_number')}
    description={text(
      hasWheelchairTraveller ? 'contact_information_wheelchair_phone' : 'contact_information_phone_info',
    )}
    onShowInfo={onShowInfo}
    infoLabel={text('more_info_phone')}
  >
    <PhoneNumberInput
      ref={ref}
      label={text('contact_information_phone_number')}
      accessibilityLabel={`${text('contact_information_phone_number')} ${phoneNumber.nationalNumber ?? ''}`}
      value={phoneNumber}
      onChange={setPhoneNumber}
      errorMessage={phoneNumberIsValid ? undefined : getNumberError(phoneNumber.countryCode)}
    />
  </ContactField>
);
