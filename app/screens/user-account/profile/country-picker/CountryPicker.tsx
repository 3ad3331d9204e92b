import { useMemo, useState } from 'react';
import { FlatList } from 'react-native';
import { PlatformAwareTouchableOpacity } from '../../../../components/buttons/PlatformAwareTouchableOpacity';
import { BottomModal } from '../../../../components/dialogs/BottomModal';
import { Box } from '../../../../design-system/Box';
import { useTheme } from '../../../../design-system/OrbelProvider';
import { SearchInput } from '../../../../design-system/SearchInput';
import { Text } from '../../../../design-system/Text';
import { CountryFlag } from './CountryFlag';
import { getCountries, type ListedCountry } from './countries';
import { countryPickerTexts } from './countryPickerTexts';

interface CountryPickerProps {
  isVisible: boolean;
  onClose: () => void;
  selectedCode: string;
  onSelect: (country: ListedCountry) => void;
}

const PREFERRED = ['NO', 'SE', 'DK'];

/** A sheet with all countries and their calling codes. */
export const CountryPicker = ({ isVisible, onClose, ...list }: CountryPickerProps) => (
  <BottomModal
    hasOwnList
    isVisible={isVisible}
    onClose={onClose}
    headerText={countryPickerTexts('title')}
    showModalHandle={false}
    disableSwipeDirection
    shouldBeFullHeight
  >
    <CountryList {...list} />
  </BottomModal>
);

function CountryList({ selectedCode, onSelect }: Pick<CountryPickerProps, 'selectedCode' | 'onSelect'>) {
  const [searchText, setSearchText] = useState('');
  const countries = useMemo(() => getCountries(PREFERRED), []);
  const found = useMemo(() => countries.filter(matches(searchText)), [countries, searchText]);
  return (
    <>
      <SearchInput
        label={countryPickerTexts('search')}
        value={searchText}
        onChange={setSearchText}
        onReset={() => setSearchText('')}
        autoCorrect={false}
        marginBottom={1}
      />
      <FlatList
        data={found}
        keyExtractor={({ code }) => code}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => (
          <CountryRow country={item} isSelected={item.code === selectedCode} onPress={() => onSelect(item)} />
        )}
        ListEmptyComponent={
          <Text variant="md" textAlign="center" marginTop={3} accessibilityLiveRegion="polite">
            {countryPickerTexts('no_match')}
          </Text>
        }
      />
    </>
  );
}

function matches(searchText: string) {
  const wanted = searchText.trim().toLowerCase();
  const digits = wanted.replace(/^(\+|00)/, '');
  return ({ searchText: names, callingCode }: ListedCountry) =>
    names.includes(wanted) || (digits !== '' && callingCode.startsWith(digits));
}

interface CountryRowProps {
  country: ListedCountry;
  isSelected: boolean;
  onPress: () => void;
}

function CountryRow({ country: { code, name, callingCode }, isSelected, onPress }: CountryRowProps) {
  const { spacing } = useTheme();
  const fontWeight = isSelected ? 'bold' : 'normal';
  return (
    <PlatformAwareTouchableOpacity
      onPress={onPress}
      accessibilityLabel={`${name}, +${callingCode}`}
      accessibilityState={{ selected: isSelected }}
      style={{ flexDirection: 'row', alignItems: 'center', minHeight: spacing[8], paddingVertical: spacing[1] }}
    >
      <CountryFlag code={code} />
      <Box flex={1} marginHorizontal={2}>
        <Text variant="md" fontWeight={fontWeight}>
          {name}
        </Text>
      </Box>
      <Text variant="md" fontWeight={fontWeight}>{`+${callingCode}`}</Text>
    </PlatformAwareTouchableOpacity>
  );
}
