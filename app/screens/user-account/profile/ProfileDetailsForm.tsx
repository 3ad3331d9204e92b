import type { Moment } from 'moment-timezone';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { InputFieldWithValidation } from '../../../components/fields/FramedInput';
import { fieldFrame } from '../../../components/fields/fieldFrame';
import { useFields } from '../../../components/fields/useFields';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { useTextGrowth } from '../../../design-system/base/useTextGrowth';
import { Link } from '../../../design-system/Link';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Stack } from '../../../design-system/Stack';
import { getEarliestBirthdate, getLatestBirthdate } from './birthdate';
import { DateInputField } from './DateInputField';
import { EmailInputFieldV2 } from './EmailInputFieldV2';
import { PhoneNumberInput } from './PhoneNumberInput';
import { profileDetailsTexts } from './profileDetailsTexts';
import { toZipCode } from './profileValidators';
import { type ProfileFormOwner, useProfileForm } from './useProfileForm';

interface ProfileDetailsFormProps extends ProfileFormOwner {
  onHandleChangeEmail: () => void;
}

export function ProfileDetailsForm({ onHandleChangeEmail, ...owner }: ProfileDetailsFormProps) {
  const isSweden = useIsAppRegionSweden();
  const { fields, errors, isSaving, change, check, submit } = useProfileForm(owner, isSweden);
  const { getRef, focus } = useFields<string>();
  const getFieldProps = (name: 'firstName' | 'lastName' | 'zipCode') => ({
    ref: getRef(name),
    value: fields[name],
    errorMessage: errors[name],
    onBlur: () => check(name),
  });
  const save = () => {
    const wrongField = submit();
    if (wrongField) focus(wrongField);
  };

  return (
    <Stack spacing={2}>
      <InputFieldWithValidation
        {...getFieldProps('firstName')}
        label={profileDetailsTexts('first_name')}
        onChange={(firstName) => change({ firstName })}
        autoComplete="given-name"
        returnKeyType="next"
        onSubmitEditing={() => focus('lastName')}
      />
      <InputFieldWithValidation
        {...getFieldProps('lastName')}
        label={profileDetailsTexts('last_name')}
        onChange={(lastName) => change({ lastName })}
        autoComplete="family-name"
        returnKeyType="next"
        onSubmitEditing={() => focus('phoneNumber')}
      />
      <EmailField email={owner.user.email} onPress={onHandleChangeEmail} />
      <PhoneNumberInput
        ref={getRef('phoneNumber')}
        label={profileDetailsTexts('mobile_number')}
        value={fields.phoneNumber}
        onChange={(phoneNumber) => change({ phoneNumber })}
        onBlur={() => check('phoneNumber')}
        errorMessage={errors.phoneNumber}
      />
      <InputFieldWithValidation
        {...getFieldProps('zipCode')}
        label={profileDetailsTexts(isSweden ? 'zip_code_swedish_region' : 'zip_code_norwegian_region')}
        onChange={(zipCode) => change({ zipCode: toZipCode(zipCode, isSweden) })}
        autoComplete="postal-code"
        inputMode="numeric"
        returnKeyType="done"
      />
      <BirthdateField birthdate={fields.birthdate} onChange={(birthdate) => change({ birthdate })} />
      <Button variant="primary" size="lg" marginTop={1} isLoading={isSaving} onPress={save}>
        {profileDetailsTexts('save')}
      </Button>
    </Stack>
  );
}

/** Makes other fields look like text fields. */
function useFieldStyle() {
  const { borderRadii, colors, spacing } = useTheme();
  return {
    minHeight: 20 + 40 * useTextGrowth(),
    justifyContent: 'center',
    paddingVertical: spacing[1],
    paddingHorizontal: spacing[fieldFrame.paddingHorizontal],
    borderWidth: fieldFrame.borderWidth,
    borderColor: colors[fieldFrame.borderColor],
    borderRadius: borderRadii[fieldFrame.borderRadius],
  } as const;
}

const EmailField = ({ email, onPress }: { email: string; onPress: () => void }) => (
  <Box>
    <EmailInputFieldV2 email={email} style={useFieldStyle()} />
    <Link
      variant="primary"
      size="sm"
      marginTop={1}
      alignSelf="flex-start"
      accessibilityHint={profileDetailsTexts('change_email_hint')}
      onPress={onPress}
    >
      {profileDetailsTexts('change_email')}
    </Link>
  </Box>
);

function BirthdateField({ birthdate, onChange }: { birthdate: Moment; onChange: (birthdate: Moment) => void }) {
  const sheet = useDisclosure();
  return (
    <DateInputField
      label={profileDetailsTexts('birthdate')}
      style={useFieldStyle()}
      handleOpenDatePicker={sheet.onOpen}
      isVisible={sheet.isOpen}
      onClose={sheet.onClose}
      onSubmit={(date) => {
        sheet.onClose();
        onChange(date);
      }}
      initialDate={birthdate}
      minimumDate={getEarliestBirthdate()}
      maximumDate={getLatestBirthdate()}
      mode="date"
    />
  );
}
