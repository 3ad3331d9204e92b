import { InputField } from '../../../components/fields/InputField';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { newProfileTexts } from '../../user-account/new-profile/newProfileTexts';

interface PhoneNumberInputFieldProps {
  maxLength: number;
  value: string;
  onChange: (number: string) => void;
  defaultCountryCode?: string;
}

/** A number with the country's prefix before it. */
export const PhoneNumberInputField = ({
  maxLength,
  value,
  onChange,
  defaultCountryCode,
}: PhoneNumberInputFieldProps) => (
  <Box flexDirection="row" alignItems="stretch">
    {defaultCountryCode ? (
      <Box
        justifyContent="center"
        paddingHorizontal={2}
        backgroundColor="lightGrey"
        borderTopLeftRadius="sm"
        borderBottomLeftRadius="sm"
      >
        <Text variant="md">+{defaultCountryCode}</Text>
      </Box>
    ) : null}
    <Box flex={1}>
      <InputField
        value={value}
        onChange={onChange}
        maxLength={maxLength}
        keyboardType="number-pad"
        autoComplete="tel-national"
        accessibilityRole="none"
        placeholder={newProfileTexts('mobile_number')}
        style={{ borderColor: '#888B8E', borderTopRightRadius: 8, borderBottomRightRadius: 8 }}
      />
    </Box>
  </Box>
);
