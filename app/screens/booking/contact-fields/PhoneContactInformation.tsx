import { useEffect, useEffectEvent, useState } from 'react';
import { PlatformAwareTouchableOpacity } from '../../../components/buttons/PlatformAwareTouchableOpacity';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { removeBlanks } from '../../../core/texts/removeBlanks';
import { Box } from '../../../design-system/Box';
import { useHasLargeText } from '../../../design-system/base/useTextGrowth';
import { IconButton } from '../../../design-system/IconButton';
import { Input } from '../../../design-system/Input';
import { DropdownDownFill18Icon, InformationOutline24Icon } from '../../../design-system/icons';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import { CountryPicker } from '../../user-account/profile/country-picker/CountryPicker';
import { findCallingCode, findCountryCode } from '../../user-account/profile/country-picker/countries';
import { getDefaultCallingCode } from '../../user-account/profile/getDefaultCallingCode';
import { contactTexts } from '../contactTexts';
import { ContactField } from './ContactField';

interface PhoneContactInformationProps {
  phoneNumber: string;
  setPhoneNumber: (phoneNumber: string) => void;
  /** A calling code without a plus sign, such as "47". */
  countryCode: string | undefined;
  setCountryCode: (countryCode: string) => void;
  /** Then the staff on board use the number, too. */
  hasWheelchairTraveller: boolean;
  phoneNumberIsValid: boolean;
  /** With it, a button tells why the number is asked for. */
  onShowInfo?: () => void;
}

const NORWAY = { code: 'NO', callingCode: '47' };

/**
 * The country of a traveller's number; one that no country has counts as Norwegian. Parts of a country can have a longer
 * code of their own, which the number keeps.
 */
function setCountryFromTravellerPhone(callingCode: string) {
  const code = findCountryCode(callingCode) ?? findCountryCode(findCallingCode(callingCode) ?? '');
  return code ? { code, callingCode } : NORWAY;
}

const setCountryFromAppRegion = (isSweden: boolean) => setCountryFromTravellerPhone(getDefaultCallingCode(isSweden));

export function PhoneContactInformation({
  phoneNumber,
  setPhoneNumber,
  countryCode,
  setCountryCode,
  hasWheelchairTraveller,
  phoneNumberIsValid,
  onShowInfo,
}: PhoneContactInformationProps) {
  const isSweden = useIsAppRegionSweden();
  const picker = useDisclosure();
  const hasLargeText = useHasLargeText();
  const [country, setCountry] = useState(() =>
    countryCode ? setCountryFromTravellerPhone(countryCode) : setCountryFromAppRegion(isSweden),
  );
  const tellFirstCountry = useEffectEvent(() => setCountryCode(country.callingCode));
  useEffect(() => tellFirstCountry(), []);

  const label = contactTexts('contact_information_phone_number');
  return (
    <ContactField
      heading={label}
      button={
        onShowInfo ? (
          <IconButton
            variant="ghost"
            size="xs"
            icon={<InformationOutline24Icon />}
            accessibilityLabel={contactTexts('more_info_phone')}
            onPress={onShowInfo}
          />
        ) : null
      }
      description={contactTexts(
        hasWheelchairTraveller ? 'contact_information_wheelchair_phone' : 'contact_information_phone_info',
      )}
      error={phoneNumberIsValid ? undefined : contactTexts('contact_information_invalid_phone_number')}
    >
      <Box flexDirection={hasLargeText ? 'column' : 'row'} gap={1.5}>
        <CallingCodeButton callingCode={country.callingCode} isOpen={picker.isOpen} onPress={picker.onOpen} />
        <Box flex={hasLargeText ? undefined : 1}>
          <Input
            label={label}
            value={phoneNumber}
            onChange={(typed) => setPhoneNumber(removeBlanks(typed))}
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
      accessibilityLabel={`${contactTexts('contact_information_country_code')} ${code}`}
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
