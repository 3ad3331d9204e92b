import { useEffect, useState } from 'react';
import { PlatformAwareTouchableOpacity } from '../../../../components/buttons/PlatformAwareTouchableOpacity';
import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { useIsAppRegionSweden } from '../../../../core/texts/appRegionState';
import { Box } from '../../../../design-system/Box';
import { Input } from '../../../../design-system/Input';
import { DropdownDownFill18Icon } from '../../../../design-system/icons';
import { useTheme } from '../../../../design-system/OrbelProvider';
import { Text } from '../../../../design-system/Text';
import type { WheelchairTraveller } from '../../../../travel/orders/orderRecords';
import { CountryPicker } from '../../../user-account/profile/country-picker/CountryPicker';
import { findCountryCode } from '../../../user-account/profile/country-picker/countries';
import { getDefaultCallingCode } from '../../../user-account/profile/getDefaultCallingCode';
import { bookingStackTexts } from '../bookingStackTexts';
import { ContactField } from './ContactField';

interface PhoneContactInformationProps {
  phoneNumber: string;
  setPhoneNumber: (phoneNumber: string) => void;
  /** A calling code without a plus sign, such as "47". */
  countryCode: string | undefined;
  setCountryCode: (countryCode: string) => void;
  wheelchairTraveller: WheelchairTraveller | undefined;
  phoneNumberIsValid: boolean;
}

const NORWAY = { code: 'NO', callingCode: '47' };

/** The country of a traveller's number; one that no country has counts as Norwegian. */
function setCountryFromTravellerPhone(callingCode: string) {
  const code = findCountryCode(callingCode);
  return code ? { code, callingCode } : NORWAY;
}

const setCountryFromAppRegion = (isSweden: boolean) => setCountryFromTravellerPhone(getDefaultCallingCode(isSweden));

export function PhoneContactInformation({
  phoneNumber,
  setPhoneNumber,
  countryCode,
  setCountryCode,
  wheelchairTraveller,
  phoneNumberIsValid,
}: PhoneContactInformationProps) {
  const isSweden = useIsAppRegionSweden();
  const picker = useDisclosure();
  const [country, setCountry] = useState(() =>
    countryCode ? setCountryFromTravellerPhone(countryCode) : setCountryFromAppRegion(isSweden),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, for the country that the group begins with
  useEffect(() => setCountryCode(country.callingCode), []);

  const label = bookingStackTexts('contact_information_phone_number');
  return (
    <ContactField
      heading={label}
      description={bookingStackTexts(
        wheelchairTraveller ? 'contact_information_wheelchair_phone' : 'contact_information_phone_info',
      )}
      error={phoneNumberIsValid ? undefined : bookingStackTexts('contact_information_invalid_phone_number')}
    >
      <Box flexDirection="row" gap={1.5}>
        <CallingCodeButton callingCode={country.callingCode} isOpen={picker.isOpen} onPress={picker.onOpen} />
        <Box flex={1}>
          <Input
            label={label}
            value={phoneNumber}
            onChange={setPhoneNumber}
            isInvalid={!phoneNumberIsValid}
            autoComplete="tel-national"
            inputMode="numeric"
            accessibilityLabel={`${label} ${phoneNumber}`}
          />
        </Box>
      </Box>
      <CountryPicker
        isVisible={picker.isOpen}
        onClose={picker.onClose}
        selectedCode={country.code}
        onSelect={(chosen) => {
          setCountry(chosen);
          setCountryCode(chosen.callingCode);
          picker.onClose();
        }}
      />
    </ContactField>
  );
}

interface CallingCodeButtonProps {
  callingCode: string;
  isOpen: boolean;
  onPress: () => void;
}

function CallingCodeButton({ callingCode, isOpen, onPress }: CallingCodeButtonProps) {
  const { borderRadii, colors, spacing, strokes } = useTheme();
  const code = `+${callingCode}`;
  return (
    <PlatformAwareTouchableOpacity
      accessibilityRole="combobox"
      accessibilityState={{ expanded: isOpen }}
      accessibilityLabel={`${bookingStackTexts('contact_information_country_code')} ${code}`}
      onPress={onPress}
      radius="sm"
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: spacing[1],
        paddingHorizontal: spacing[2],
        borderWidth: strokes.md,
        borderColor: colors.darkGrey,
        borderRadius: borderRadii.sm,
      }}
    >
      <Text variant="md">{code}</Text>
      <DropdownDownFill18Icon />
    </PlatformAwareTouchableOpacity>
  );
}
