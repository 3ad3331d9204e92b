import { useEffect, useState } from 'react';
import { invalidEntryTexts } from '../../../components/fields/invalidEntryTexts';
import { CompensationAndDiscountStackRoute as Route } from '../../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { validateEmail } from '../../../core/texts/validators';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { ClaimFrame, StepHead } from '../ClaimFrame';
import { type ClaimContactInfo, useChangeClaim, useClaim, useContactInfoFromProfile } from '../claimRecord';
import { LabelledValue } from '../LabelledValue';
import { CheckedInput } from './CheckedInput';
import { contactInfoTexts as text } from './claimContactTexts';

const NOBODY: ClaimContactInfo = { firstName: '', lastName: '', email: '' };

const isComplete = ({ firstName, lastName, email }: ClaimContactInfo) =>
  firstName !== '' && lastName !== '' && validateEmail(email);

export function ContactInfoScreen() {
  const navigation = useNavigation();
  const { isEditableInitialState = false } = useRouteParams<{ isEditableInitialState: boolean }>();
  const { contactInfo = NOBODY } = useClaim() ?? {};
  const canProceed = isComplete(contactInfo);
  const [isEditing, setIsEditing] = useState(!canProceed);
  useEffect(() => {
    const edit = () => {
      if (isEditableInitialState) setIsEditing(true);
    };
    edit();
    return navigation.addListener('focus', edit);
  }, [navigation, isEditableInitialState]);
  return (
    <ClaimFrame
      button={{
        isDisabled: !canProceed,
        onPress: () => navigation.navigate(Route.ACCOUNT_INFO_SCREEN),
        children: text(canProceed ? 'proceed' : 'add_contact_info'),
      }}
    >
      <StepHead step={5} heading={text('page_title')} explanation={text('explanation')} />
      {isEditing ? (
        <EditableContactInfo contactInfo={contactInfo} />
      ) : (
        <CurrentContactInfo contactInfo={contactInfo} onChange={() => setIsEditing(true)} />
      )}
    </ClaimFrame>
  );
}

interface CurrentContactInfoProps {
  contactInfo: ClaimContactInfo;
  onChange: () => void;
}

const CurrentContactInfo = ({ contactInfo, onChange }: CurrentContactInfoProps) => (
  <Box gap={3} alignItems="flex-start">
    <LabelledValue label={text('firstName')}>{contactInfo.firstName}</LabelledValue>
    <LabelledValue label={text('lastName')}>{contactInfo.lastName}</LabelledValue>
    <LabelledValue label={text('email')}>{contactInfo.email}</LabelledValue>
    <Button variant="tertiary" size="sm" onPress={onChange}>
      {text('change_contact_info')}
    </Button>
  </Box>
);

function EditableContactInfo({ contactInfo }: { contactInfo: ClaimContactInfo }) {
  const change = useChangeClaim();
  const contactInfoFromProfile = useContactInfoFromProfile();
  const store = (field: keyof ClaimContactInfo) => (value: string) =>
    change((claim) => ({ contactInfo: { ...claim.contactInfo, [field]: value } }));
  const { firstName, lastName, email } = contactInfo;
  return (
    <Box gap={2}>
      <CheckedInput
        label={text('firstName')}
        autoComplete="given-name"
        value={firstName}
        onChange={store('firstName')}
        isValid={firstName !== ''}
      />
      <CheckedInput
        label={text('lastName')}
        autoComplete="family-name"
        value={lastName}
        onChange={store('lastName')}
        isValid={lastName !== ''}
      />
      <CheckedInput
        label={text('email')}
        inputMode="email"
        autoComplete="email"
        value={email}
        // Removes the space that keyboards add after a suggested address.
        onChange={(typed) => store('email')(typed.trim())}
        isValid={validateEmail(email)}
        errorMessage={invalidEntryTexts('email')}
      />
      <Box alignItems="flex-start">
        <Button variant="tertiary" size="sm" onPress={() => change({ contactInfo: contactInfoFromProfile })}>
          {text('reset')}
        </Button>
      </Box>
    </Box>
  );
}
