import { DialogBox } from '../../../../components/dialogs/DialogBox';
import { contactTexts } from '../../../contact-data/contactTexts';
import { bookingTexts } from '../bookingTexts';

interface PhoneNumberInfoBoxProps {
  isVisible: boolean;
  onClose: () => void;
  /** Whether the ticket can be bought without the number. */
  isOptional: boolean;
}

/** Explains why the app asks for the mobile number. */
export const PhoneNumberInfoBox = ({ isVisible, onClose, isOptional }: PhoneNumberInfoBoxProps) => (
  <DialogBox
    isVisible={isVisible}
    onClose={onClose}
    header={contactTexts('contact_information_phone_number')}
    text={bookingTexts(isOptional ? 'mobile_number_info' : 'mobile_number_needed_info')}
    primaryButtonText={bookingTexts('ok')}
    onPrimaryButtonPressed={onClose}
  />
);
