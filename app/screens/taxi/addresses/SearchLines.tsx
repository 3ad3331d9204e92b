import { FadeIn } from '../../../components/motion/FadeIn';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { Text } from '../../../design-system/Text';
import { getStreetAndNumber, type TaxiAddress } from '../../../travel/taxi/TaxiAddress';
import type { TaxiSearchPlace } from '../../../travel/taxi/taxiApi';

interface SearchLineProps {
  title: string;
  subtitle: string;
  accessibilityLabel: string;
  onPress: () => void;
}

const SearchLine = ({ title, subtitle, accessibilityLabel, onPress }: SearchLineProps) => (
  <FadeIn duration={200}>
    <PressArea feedback="dim" accessibilityRole="button" accessibilityLabel={accessibilityLabel} onPress={onPress}>
      <Box paddingVertical={2}>
        <Text variant="sm">{title}</Text>
        <Text variant="xs" color="dimGrey">
          {subtitle}
        </Text>
      </Box>
    </PressArea>
  </FadeIn>
);

interface SearchPlaceLineProps {
  place: TaxiSearchPlace;
  onPress: (place: TaxiSearchPlace) => void;
}

/** A place in the search results. */
export const SearchPlaceLine = ({ place, onPress }: SearchPlaceLineProps) => (
  <SearchLine
    title={place.title}
    subtitle={place.vicinity}
    accessibilityLabel={`${place.title}. ${place.vicinity} `}
    onPress={() => onPress(place)}
  />
);

interface SearchAddressLineProps {
  address: TaxiAddress;
  onPress: (address: TaxiAddress) => void;
}

/** An address from an earlier order. */
export const SearchAddressLine = ({ address, onPress }: SearchAddressLineProps) => (
  <SearchLine
    title={getStreetAndNumber(address)}
    subtitle={`${address.postalCode} ${address.district}`}
    accessibilityLabel={`${getStreetAndNumber(address)}. ${address.postalCode} `}
    onPress={() => onPress(address)}
  />
);
