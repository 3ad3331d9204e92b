import { useRef } from 'react';
import { DialogBox } from '../../../components/dialogs/DialogBox';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { InputFieldWithValidation } from '../../../components/fields/FramedInput';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Box } from '../../../design-system/Box';
import type { InputProps } from '../../../design-system/Input';
import { ContactField } from '../../contact-data/ContactField';
import { EmailContactInformation } from '../../contact-data/EmailContactInformation';
import { PhoneContactInformation } from '../../contact-data/PhoneContactInformation';
import { seasonTicketPurchaseTexts as text } from '../seasonTicketPurchaseTexts';
import type { BuyerContactField, ContactInfo } from './useContactInfo';

const analyticsEvents = createAnalyticsEvents('SEASON_TICKET_CI_CHANGE_EMAIL_ATTEMPT');

interface ContactInfoFormProps {
  contact: ContactInfo;
  /** The ref of a field, to focus it if it is wrong. */
  getRef: (field: BuyerContactField) => InputProps['ref'];
  originForTracking: string;
}

/** The buyer's contact data. */
export const ContactInfoForm = ({ contact, getRef, originForTracking }: ContactInfoFormProps) => (
  <Box>
    <NameContactInfo {...contact} getRef={getRef} />
    <PhoneContactInfo {...contact} getRef={getRef} />
    <EmailContactInfo email={contact.email} originForTracking={originForTracking} />
  </Box>
);

type FieldsProps = ContactInfo & Pick<ContactInfoFormProps, 'getRef'>;

function NameContactInfo({ entries, change, invalidFields, getRef }: FieldsProps) {
  const info = useDisclosure();
  const getError = (field: BuyerContactField) => (invalidFields.includes(field) ? text('please_fill_name') : undefined);
  return (
    <ContactField
      heading={text('name')}
      description={text('name_info_description')}
      onShowInfo={info.onOpen}
      infoLabel={text('more_info_name')}
    >
      <InputFieldWithValidation
        ref={getRef('firstName')}
        label={text('first_name')}
        value={entries.firstName}
        onChange={(firstName) => change({ firstName })}
        autoComplete="given-name"
        errorMessage={getError('firstName')}
      />
      <InputFieldWithValidation
        ref={getRef('lastName')}
        label={text('last_name')}
        value={entries.lastName}
        onChange={(lastName) => change({ lastName })}
        autoComplete="family-name"
        errorMessage={getError('lastName')}
      />
      <InfoBox isVisible={info.isOpen} onClose={info.onClose} header={text('name')} text={text('name_info')} />
    </ContactField>
  );
}

function PhoneContactInfo({ entries, change, invalidFields, getRef }: FieldsProps) {
  const info = useDisclosure();
  return (
    <>
      <PhoneContactInformation
        ref={getRef('phoneNumber')}
        phoneNumber={entries.phoneNumber}
        setPhoneNumber={(phoneNumber) => change({ phoneNumber })}
        phoneNumberIsValid={!invalidFields.includes('phoneNumber')}
        onShowInfo={info.onOpen}
      />
      <InfoBox
        isVisible={info.isOpen}
        onClose={info.onClose}
        header={text('mobile_number')}
        text={text('mobile_number_info')}
      />
    </>
  );
}

/** Read-only: the address belongs to the account. */
function EmailContactInfo({ email, originForTracking }: { email: string; originForTracking: string }) {
  const isAttemptLogged = useRef(false);
  const logAttempt = () => {
    if (!isAttemptLogged.current) {
      analyticsEvents.SEASON_TICKET_CI_CHANGE_EMAIL_ATTEMPT({ origin: originForTracking });
    }
    isAttemptLogged.current = true;
  };
  return (
    <Box onTouchStart={logAttempt}>
      <EmailContactInformation email={email} />
    </Box>
  );
}

interface InfoBoxProps {
  isVisible: boolean;
  onClose: () => void;
  header: string;
  text: string;
}

const InfoBox = (props: InfoBoxProps) => (
  <DialogBox {...props} primaryButtonText={text('ok')} onPrimaryButtonPressed={props.onClose} />
);
