import { FramedInput } from '../../../components/fields/FramedInput';
import { fieldFrame } from '../../../components/fields/fieldFrame';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { newProfileTexts } from '../../user-account/new-profile/newProfileTexts';
import { toPhoneNumber } from '../../user-account/profile/phoneNumber';

interface PhoneNumberInputFieldProps {
  maxLength: number;
  value: string;
  onChange: (number: string) => void;
  defaultCountryCode?: string;
  isInvalid: boolean;
}

/** A phone number field with a country code. */
export function PhoneNumberInputField({
  defaultCountryCode = '',
  maxLength,
  onChange,
  ...field
}: PhoneNumberInputFieldProps) {
  /** Autofill on phones adds spaces and the country code, which are removed. */
  const change = (typed: string) => {
    const number = toPhoneNumber(typed, defaultCountryCode);
    const isForeign = number !== undefined && number.countryCode !== defaultCountryCode;
    onChange((isForeign ? typed : (number?.nationalNumber ?? '')).slice(0, maxLength));
  };
  return (
    <Box flexDirection="row" alignItems="stretch">
      {defaultCountryCode ? (
        <Box
          {...fieldFrame}
          justifyContent="center"
          backgroundColor="lightGrey"
          borderTopRightRadius="none"
          borderBottomRightRadius="none"
          style={{ borderRightWidth: 0 }}
        >
          <Text variant="md">+{defaultCountryCode}</Text>
        </Box>
      ) : null}
      <Box flex={1}>
        <FramedInput
          {...field}
          onChange={change}
          label={newProfileTexts('mobile_number')}
          inputMode="numeric"
          autoComplete="tel-national"
          borderTopLeftRadius="none"
          borderBottomLeftRadius="none"
        />
      </Box>
    </Box>
  );
}
