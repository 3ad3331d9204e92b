import type { Moment } from 'moment-timezone';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { TextInputField } from '../../../components/fields/TextInputField';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { Box } from '../../../design-system/Box';
import { FieldWithError } from '../../../design-system/FieldWithError';
import { Picture } from '../../../design-system/Picture';
import { Stack } from '../../../design-system/Stack';
import { Text } from '../../../design-system/Text';
import { images } from '../../../images';
import { accountEvents } from '../accountEvents';
import { getEarliestBirthdate, getLatestBirthdate, isKnownBirthdate } from '../profile/birthdate';
import { toZipCode } from '../profile/profileValidators';
import { InputFieldDatePicker } from './InputFieldDatePicker';
import { newProfileTexts } from './newProfileTexts';
import { ProfileInformationModal } from './ProfileInformationModal';

export interface PersonalInformation {
  firstName: string;
  lastName: string;
  mobileNumber: string;
  zipCode: string;
  birthdate: Moment;
}

export type TextFieldName = Exclude<keyof PersonalInformation, 'birthdate'>;

interface FormProps extends PersonalInformation {
  handleTextChange: (field: TextFieldName, text: string) => void;
  validateText: (text: string) => boolean;
  validateZIPCode: (zipCode: string) => boolean;
  handleBirthdateChange: (birthdate: Moment) => void;
  /** Number of attempts to continue. Each attempt also shows errors in fields that the traveller hasn't visited. */
  tries?: number;
}

export function Form({
  firstName,
  lastName,
  mobileNumber,
  zipCode,
  birthdate,
  handleTextChange,
  validateText,
  validateZIPCode,
  handleBirthdateChange,
  tries = 0,
}: FormProps) {
  const isSweden = useIsAppRegionSweden();
  const zipCodeMessage = isSweden ? 'zip_code_message_swedish_Region' : 'zip_code_message_norwegian_region';
  const isName = (text: string) => text !== '' && validateText(text);
  const firstNameField = useCheckedField(isName(firstName), tries);
  const lastNameField = useCheckedField(isName(lastName), tries);
  const mobileNumberRef = useRef<TextInputInstance>(null);
  const zipCodeField = useCheckedField(validateZIPCode(zipCode), tries);
  useFocusOnFirstError([firstNameField, lastNameField, zipCodeField], tries);
  return (
    <Stack spacing={3}>
      <FormHeader />
      <TextInputField
        label={newProfileTexts('first_name')}
        value={firstName}
        onChange={(text) => handleTextChange('firstName', text)}
        onBlur={firstNameField.check}
        textRef={firstNameField.ref}
        errorMessage={firstNameField.hasError ? newProfileTexts('name_message') : undefined}
        returnKeyType="next"
        onSubmitEditing={() => lastNameField.ref.current?.focus()}
        autoComplete="given-name"
      />
      <TextInputField
        label={newProfileTexts('last_name')}
        value={lastName}
        onChange={(text) => handleTextChange('lastName', text)}
        onBlur={lastNameField.check}
        textRef={lastNameField.ref}
        errorMessage={lastNameField.hasError ? newProfileTexts('name_message') : undefined}
        returnKeyType="next"
        onSubmitEditing={() => mobileNumberRef.current?.focus()}
        autoComplete="family-name"
      />
      <TextInputField
        label={newProfileTexts('mobile_number')}
        value={mobileNumber}
        onChange={(text) => handleTextChange('mobileNumber', text)}
        textRef={mobileNumberRef}
        isOptionalField
        keyboardType="phone-pad"
        returnKeyType="done"
        autoComplete="tel"
      />
      <TextInputField
        label={newProfileTexts(isSweden ? 'zip_code_swedish_region' : 'zip_code_norwegian_region')}
        value={zipCode}
        onChange={(text) => handleTextChange('zipCode', toZipCode(text, isSweden))}
        onBlur={zipCodeField.check}
        textRef={zipCodeField.ref}
        errorMessage={zipCodeField.hasError ? newProfileTexts(zipCodeMessage) : undefined}
        isOptionalField
        keyboardType="number-pad"
        returnKeyType="done"
        autoComplete="postal-code"
      />
      <BirthdateField
        birthdate={birthdate}
        onSubmit={handleBirthdateChange}
        isMissing={tries > 0 && !isKnownBirthdate(birthdate)}
      />
    </Stack>
  );
}

/** An error appears when the traveller leaves the field, and disappears when they leave it with a valid value. */
function useCheckedField(isValid: boolean, tries: number) {
  const ref = useRef<TextInputInstance>(null);
  const [wasValid, setWasValid] = useState(true);
  return { ref, isValid, hasError: !wasValid || (tries > 0 && !isValid), check: () => setWasValid(isValid) };
}

/** Moves the focus to the first invalid field, which may be far above the button. */
function useFocusOnFirstError(fields: ReturnType<typeof useCheckedField>[], tries: number): void {
  const focusOnFirst = useEffectEvent(() => fields.find(({ isValid }) => !isValid)?.ref.current?.focus());
  useEffect(() => {
    if (tries > 0) focusOnFirst();
  }, [tries]);
}

const FormHeader = () => (
  <Stack spacing={1} alignItems="center">
    <Picture source={images.userCreated} />
    <Text variant="lg" fontWeight="bold" textAlign="center" accessibilityRole="header" isScreenTitle>
      {newProfileTexts('personal_title_bar')}
    </Text>
    <Text variant="md" textAlign="center">
      {newProfileTexts('personal_title_bar_underline')}
    </Text>
    <ProfileInformationModal onOpen={() => accountEvents.NEW_PROFILE_STEP_2_PRIVACY_MODAL_CLICK()} />
  </Stack>
);

interface BirthdateFieldProps {
  birthdate: Moment;
  onSubmit: (birthdate: Moment) => void;
  isMissing: boolean;
}

const BirthdateField = ({ birthdate, onSubmit, isMissing }: BirthdateFieldProps) => (
  <Box>
    <FieldWithError error={isMissing ? newProfileTexts('birthdate_message') : undefined}>
      <InputFieldDatePicker
        label={newProfileTexts('birthdate')}
        modalHeaderText={newProfileTexts('birthdate')}
        initialDate={birthdate}
        minimumDate={getEarliestBirthdate()}
        maximumDate={getLatestBirthdate()}
        mode="date"
        onSubmit={onSubmit}
      />
    </FieldWithError>
  </Box>
);
