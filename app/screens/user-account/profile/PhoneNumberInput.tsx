import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PlatformAwareTouchableOpacity } from '../../../components/buttons/PlatformAwareTouchableOpacity';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import type { PhoneNumber } from '../../../core/session/UserProfile';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { Box } from '../../../design-system/Box';
import { useHasLargeText } from '../../../design-system/base/useTextGrowth';
import { DropdownDownFill18Icon } from '../../../design-system/icons';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import { CountryPicker } from './country-picker/CountryPicker';
import { findCountryCode } from './country-picker/countries';
import { FramedInput, fieldFrame } from './FramedInput';
import { getDefaultCallingCode } from './getDefaultCallingCode';
import { profileDetailsTexts } from './profileDetailsTexts';

interface PhoneNumberInputProps {
  /** Where the field starts from; afterwards it keeps the number itself. */
  value?: PhoneNumber | undefined;
  onChange: (phoneNumber: PhoneNumber) => void;
  label: string;
  /** Of the number field. */
  style?: StyleProp<ViewStyle>;
  isInvalid?: boolean;
  onBlur?: () => void;
}

/** A phone number behind the calling code of a country, which is chosen from a list. */
export function PhoneNumberInput({ value, onChange, label, style, isInvalid, onBlur }: PhoneNumberInputProps) {
  const isSweden = useIsAppRegionSweden();
  const picker = useDisclosure();
  const hasLargeText = useHasLargeText();
  const [phoneNumber, setPhoneNumber] = useState<PhoneNumber>(value ?? {});
  const [country, setCountry] = useState(isSweden ? 'SE' : 'NO');
  const callingCode = phoneNumber.countryCode || getDefaultCallingCode(isSweden);
  const givenCallingCode = value?.countryCode;

  useEffect(() => {
    const givenCountry = givenCallingCode && findCountryCode(givenCallingCode);
    if (givenCountry) setCountry(givenCountry);
  }, [givenCallingCode]);

  const change = (changed: PhoneNumber) => {
    setPhoneNumber(changed);
    onChange(changed);
  };
  return (
    <>
      <Box flexDirection={hasLargeText ? 'column' : 'row'} gap={hasLargeText ? 1.5 : 0}>
        <CallingCodeButton callingCode={callingCode} onPress={picker.onOpen} isAlone={hasLargeText} />
        <Box flex={hasLargeText ? undefined : 2}>
          <FramedInput
            label={label}
            value={phoneNumber.nationalNumber ?? ''}
            onChange={(nationalNumber) => change({ ...phoneNumber, nationalNumber })}
            onBlur={onBlur}
            isInvalid={isInvalid}
            autoComplete="tel-national"
            inputMode="tel"
            returnKeyType="done"
            {...(!hasLargeText && { borderTopLeftRadius: 'none', borderBottomLeftRadius: 'none' })}
            style={style}
          />
        </Box>
      </Box>
      <CountryPicker
        isVisible={picker.isOpen}
        onClose={picker.onClose}
        selectedCode={country}
        onSelect={(chosen) => {
          setCountry(chosen.code);
          change({ ...phoneNumber, countryCode: chosen.callingCode });
          picker.onClose();
        }}
      />
    </>
  );
}

interface CallingCodeButtonProps {
  callingCode: string;
  onPress: () => void;
  /** Above the number, not joined to it. */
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
