import { type ReactNode, useRef } from 'react';
import { DialogBox } from '../../../components/dialogs/DialogBox';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { GreyLine } from '../../../components/layout/GreyLine';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Box } from '../../../design-system/Box';
import { FieldWithError } from '../../../design-system/FieldWithError';
import { Heading } from '../../../design-system/Heading';
import { IconButton } from '../../../design-system/IconButton';
import { InformationOutline24Icon } from '../../../design-system/icons';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import { ProfileTextField } from '../../user-account/profile/FramedInput';
import { PhoneNumberInput } from '../../user-account/profile/PhoneNumberInput';
import { seasonTicketPurchaseTexts as text } from '../seasonTicketPurchaseTexts';
import type { ContactField, ContactInfo } from './useContactInfo';

const analyticsEvents = createAnalyticsEvents('SEASON_TICKET_CI_CHANGE_EMAIL_ATTEMPT');

interface ContactInfoFormProps {
  contact: ContactInfo;
  originForTracking: string;
}

/** Whose ticket it is, and where receipt and messages go. */
export const ContactInfoForm = ({ contact, originForTracking }: ContactInfoFormProps) => (
  <>
    <NameContactInfo {...contact} />
    <PhoneContactInfo {...contact} />
    <EmailContactInfo email={contact.email} originForTracking={originForTracking} />
  </>
);

function NameContactInfo({ entries, change, invalidFields }: ContactInfo) {
  const getError = (field: ContactField) => (invalidFields.includes(field) ? text('please_fill_name') : undefined);
  return (
    <ContactCard
      title={text('name')}
      description={text('name_info_description')}
      info={{ label: text('more_info_name'), text: text('name_info') }}
    >
      <ProfileTextField
        label={text('first_name')}
        value={entries.firstName}
        onChange={(firstName) => change({ firstName })}
        autoComplete="given-name"
        errorMessage={getError('firstName')}
      />
      <ProfileTextField
        label={text('last_name')}
        value={entries.lastName}
        onChange={(lastName) => change({ lastName })}
        autoComplete="family-name"
        errorMessage={getError('lastName')}
      />
    </ContactCard>
  );
}

function PhoneContactInfo({ entries, change, invalidFields }: ContactInfo) {
  const isInvalid = invalidFields.includes('phoneNumber');
  return (
    <ContactCard
      title={text('mobile_number')}
      description={text('get_notified')}
      info={{ label: text('more_info_phone'), text: text('mobile_number_info') }}
    >
      <FieldWithError error={isInvalid ? text('invalid_number') : undefined}>
        <PhoneNumberInput
          label={text('mobile_number')}
          value={entries.phoneNumber}
          onChange={(phoneNumber) => change({ phoneNumber })}
          isInvalid={isInvalid}
        />
      </FieldWithError>
    </ContactCard>
  );
}

/** The address belongs to the sign-in, and changes there only. */
function EmailContactInfo({ email, originForTracking }: { email: string; originForTracking: string }) {
  const isAttemptLogged = useRef(false);
  const logAttempt = () => {
    if (!isAttemptLogged.current) {
      analyticsEvents.SEASON_TICKET_CI_CHANGE_EMAIL_ATTEMPT({ origin: originForTracking });
    }
    isAttemptLogged.current = true;
  };
  return (
    <ContactCard title={text('email')} description={text('send_receipt_text')}>
      <Box onTouchStart={logAttempt}>
        <Text variant="md">{email}</Text>
      </Box>
    </ContactCard>
  );
}

interface ContactCardProps {
  title: string;
  description: string;
  /** Why it is asked for, behind a button. */
  info?: { label: string; text: string };
  children: ReactNode;
}

/** Its height and width. The icon in its middle stands at the card's edge, and cards without one are as high. */
const INFO_BUTTON = 42;

function ContactCard({ title, description, info, children }: ContactCardProps) {
  const dialog = useDisclosure();
  return (
    <StaticCard colorScheme="white" padding={3}>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" minHeight={INFO_BUTTON}>
        <Heading variant="sm" fontWeight="bold" flexShrink={1}>
          {title}
        </Heading>
        {info ? (
          <IconButton
            variant="ghost"
            icon={<InformationOutline24Icon />}
            accessibilityLabel={info.label}
            onPress={dialog.onOpen}
            style={{ marginRight: (24 - INFO_BUTTON) / 2 }}
          />
        ) : null}
      </Box>
      <GreyLine />
      <Text variant="sm" marginVertical={1.5}>
        {description}
      </Text>
      <Box gap={1.5}>{children}</Box>
      {info ? (
        <DialogBox
          isVisible={dialog.isOpen}
          onClose={dialog.onClose}
          header={title}
          text={info.text}
          primaryButtonText={text('ok')}
          onPrimaryButtonPressed={dialog.onClose}
        />
      ) : null}
    </StaticCard>
  );
}
