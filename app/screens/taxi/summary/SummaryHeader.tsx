import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { getStreetAndNumber, type TaxiAddress, type TaxiRoute } from '../../../travel/taxi/TaxiAddress';
import { taxiTexts } from '../taxiTexts';

const getSpokenAddress = (address: TaxiAddress) => `${getStreetAndNumber(address)}, ${address.district}`;

/** Pickup and destination. */
export const SummaryHeader = ({ route: { from, to } }: { route: TaxiRoute }) => (
  <Box
    accessible
    role="group"
    accessibilityLabel={`${taxiTexts('from')} ${getSpokenAddress(from)}, ${taxiTexts('to')} ${getSpokenAddress(to)}.`}
  >
    <End word={taxiTexts('from')} address={from} />
    <End word={taxiTexts('to')} address={to} />
  </Box>
);

const End = ({ word, address }: { word: string; address: TaxiAddress }) => (
  <Text variant="lg">
    {word} <Text fontWeight="bold">{getStreetAndNumber(address)}</Text>
  </Text>
);
