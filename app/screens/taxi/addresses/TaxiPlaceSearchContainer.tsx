import { Fragment, type ReactElement, useEffect, useState } from 'react';
import { Keyboard, ScrollView } from 'react-native';
import { GreyLine } from '../../../components/layout/GreyLine';
import { Box } from '../../../design-system/Box';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { Text } from '../../../design-system/Text';
import { getStreetAndNumber, type TaxiAddress } from '../../../travel/taxi/TaxiAddress';
import type { TaxiSearchPlace } from '../../../travel/taxi/taxiApi';
import { addressSearchTexts } from './addressSearchTexts';
import { TaxiHorizontalShortcuts } from './addressShortcuts';
import { getRecentSearches } from './recentSearches';
import { SearchAddressLine, SearchPlaceLine } from './SearchLines';
import type { AddressLookup } from './useAddressLookup';

interface TaxiPlaceSearchContainerProps {
  addressSearches: TaxiSearchPlace[];
  /** Lookup for the active field. Later typing or choosing in that field cancels it. */
  lookup: AddressLookup;
  onAddressSelected: (address: TaxiAddress, isUserPlace: boolean) => void;
  /** Explains why a search has no results. */
  notice?: string | undefined;
}

/** Suggestions for the active field. */
export function TaxiPlaceSearchContainer({
  addressSearches,
  lookup,
  onAddressSelected,
  notice,
}: TaxiPlaceSearchContainerProps) {
  const recentSearches = useRecentSearches();
  const choose = ({ position: [latitude, longitude] }: TaxiSearchPlace) =>
    lookup.lookUp({ latitude, longitude }, (address) => onAddressSelected(address, false));
  const message = lookup.hasFailed ? addressSearchTexts('address_failed') : notice;
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      onScrollBeginDrag={Keyboard.dismiss}
      contentContainerStyle={{ paddingVertical: 12, gap: 6 }}
    >
      <TaxiHorizontalShortcuts lookup={lookup} onAddressSelected={(address) => onAddressSelected(address, true)} />
      {message ? (
        <Box marginTop={2} accessibilityLiveRegion="polite">
          <StaticAlert variant="warning">{message}</StaticAlert>
        </Box>
      ) : null}
      {addressSearches.length > 0 ? (
        <Lines>
          {addressSearches.map((place) => (
            <SearchPlaceLine key={place.resultType + place.id} place={place} onPress={choose} />
          ))}
        </Lines>
      ) : null}
      {addressSearches.length === 0 && recentSearches.length > 0 ? (
        <>
          <Text variant="xs" fontWeight="bold" marginTop={3} accessibilityRole="header">
            {addressSearchTexts('previously_searched')}
          </Text>
          <Lines>
            {recentSearches.map((address) => (
              <SearchAddressLine
                key={getStreetAndNumber(address) + address.district}
                address={address}
                onPress={() => onAddressSelected(address, false)}
              />
            ))}
          </Lines>
        </>
      ) : null}
    </ScrollView>
  );
}

const Lines = ({ children }: { children: ReactElement[] }) =>
  children.map((line, index) => (
    <Fragment key={line.key}>
      {index > 0 ? <GreyLine style={{ opacity: 0.4 }} /> : null}
      {line}
    </Fragment>
  ));

function useRecentSearches(): TaxiAddress[] {
  const [searches, setSearches] = useState<TaxiAddress[]>([]);
  useEffect(() => {
    getRecentSearches().then((stored) => {
      // An order from an address to itself stores it twice.
      const byDoor = new Map(stored.map((address) => [getStreetAndNumber(address) + address.district, address]));
      setSearches([...byDoor.values()]);
    });
  }, []);
  return searches;
}
