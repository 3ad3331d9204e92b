import { useState } from 'react';
import { PlatformAwareTouchableOpacity } from '../../../components/buttons/PlatformAwareTouchableOpacity';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { FramedInput } from '../../../components/fields/FramedInput';
import { fieldFrame } from '../../../components/fields/fieldFrame';
import type { PhoneNumber } from '../../../core/session/UserProfile';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { Box } from '../../../design-system/Box';
import { useHasLargeText } from '../../../design-system/base/useTextGrowth';
import { FieldWithError } from '../../../design-system/FieldWithError';
import type { InputProps } from '../../../design-system/Input';
import { DropdownDownFill18Icon } from '../../../design-system/icons';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import { CountryPicker } from './country-picker/CountryPicker';
import { findCallingCode, findCountryCode } from './country-picker/countries';
import { getDefaultCallingCode } from './getDefaultCallingCode';
import { profileDetailsTexts } from './profileDetailsTexts';

interface PhoneNumberInputProps {
  value: PhoneNumber;
  onChange: (phoneNumber: PhoneNumber) => void;
  label: string;
  /** For the number field. Defaults to its label. */
  accessibilityLabel?: string;
  errorMessage: string | undefined;
  onBlur?: () => void;
  /** Ref of the number field. */
  ref?: InputProps['ref'];
}

/** A phone number with its country's calling code, which is chosen from a list. */
export function PhoneNumberInput({ value, onChange, errorMessage, ...field }: PhoneNumberInputProps) {
  const isSweden = useIsAppRegionSweden();
  const picker = useDisclosure();
  const hasLargeText = useHasLargeText();
  /** Needed because several countries share a calling code. */
  const [chosen, setChosen] = useState<{ code: string; callingCode: string }>();
  const callingCode = value.countryCode || getDefaultCallingCode(isSweden);
  const country = chosen?.callingCode === callingCode ? chosen.code : findCountry(callingCode);
  return (
    <Box>
      <FieldWithError error={errorMessage}>
        <Box flexDirection={hasLargeText ? 'column' : 'row'} gap={hasLargeText ? 1.5 : 0}>
          <CallingCodeButton callingCode={callingCode} onPress={picker.onOpen} isAlone={hasLargeText} />
          <Box flex={hasLargeText ? undefined : 2}>
            <FramedInput
              {...field}
              value={value.nationalNumber}
              onChange={(nationalNumber) => onChange({ ...value, nationalNumber })}
              isInvalid={!!errorMessage}
              autoComplete="tel-national"
              inputMode="tel"
              returnKeyType="done"
              {...(!hasLargeText && { borderTopLeftRadius: 'none', borderBottomLeftRadius: 'none' })}
            />
          </Box>
        </Box>
      </FieldWithError>
      <CountryPicker
        isVisible={picker.isOpen}
        onClose={picker.onClose}
        selectedCode={country ?? (isSweden ? 'SE' : 'NO')}
        onSelect={(selected) => {
          setChosen(selected);
          onChange({ ...value, countryCode: selected.callingCode });
          picker.onClose();
        }}
      />
    </Box>
  );
}

/** Parts of a country can have a longer calling code. */
const findCountry = (callingCode: string) =>
  findCountryCode(callingCode) ?? findCountryCode(findCallingCode(callingCode) ?? '');

interface CallingCodeButtonProps {
  callingCode: string;
  onPress: () => void;
  /** Above the number field, not attached to it. */
  isAlone: boolean;
}

function CallingCodeButton({ callingCode, onPress, isAlone }: CallingCodeButtonProps) {
  const { colors, spacing, borderRadii } = useTheme();
  const code = `+${callingCode}`;
  const [change, current] = [
    profileDetailsTexts('change_country_code_label'),
    profileDetailsTexts('current_country_code_label'),
  ];
  return (
    <PlatformAwareTouchableOpacity
      accessibilityLabel={`${change} ${current} ${code}`}
      onPress={onPress}
      style={{
        ...(isAlone ? { alignSelf: 'flex-start', padding: spacing[2] } : { flex: 1 }),
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        gap: spacing[1],
        borderWidth: fieldFrame.borderWidth,
        borderColor: colors[fieldFrame.borderColor],
        borderRadius: borderRadii[fieldFrame.borderRadius],
        ...(!isAlone && { borderRightWidth: 0, borderTopRightRadius: 0, borderBottomRightRadius: 0 }),
      }}
    >
      <Text variant="md" color="darkGrey">
        {code}
      </Text>
      <DropdownDownFill18Icon />
    </PlatformAwareTouchableOpacity>
  );
}
