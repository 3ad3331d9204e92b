import { ScrollView } from 'react-native';
import { contentWidth } from '../../../../components/layout/contentWidth';
import { isSmallScreen } from '../../../../core/device/device';
import { Box } from '../../../../design-system/Box';
import { RefundKroneOutline30Icon } from '../../../../design-system/icons';
import { Text } from '../../../../design-system/Text';
import type {
  ConnectedSegmentOffer,
  PriceConfiguration,
  PriceConfigurationGroup,
} from '../../../../travel/offers/SegmentOffers';
import type { Journeys } from '../../../../travel/orders/journeyRecords';
import { PriceConfigurationItem } from './PriceConfigurationItem';
import { getPriceForPriceConfiguration, getTenMessage, type Priced } from './priceConfigurationPrices';

interface PriceConfigurationsListProps {
  priceConfigurationGroup: PriceConfigurationGroup;
  cheapestPriceStringForGroup: string | undefined;
  priceConfigurationsForGroup: PriceConfiguration[];
  selectedPriceConfiguration: Priced | undefined;
  currentSegmentIndex: number;
  singleJourney: Journeys;
  connectedSegmentOffers: ConnectedSegmentOffer[];
  onUpdatePriceConfiguration: (priceConfiguration: PriceConfiguration) => void;
}

/** The tickets of one level of flexibility. */
export function PriceConfigurationsList({
  priceConfigurationGroup: { name, description },
  cheapestPriceStringForGroup,
  priceConfigurationsForGroup,
  selectedPriceConfiguration,
  ...item
}: PriceConfigurationsListProps) {
  const { connectedSegmentOffers, singleJourney, currentSegmentIndex } = item;
  const message = getTenMessage(
    priceConfigurationsForGroup,
    connectedSegmentOffers,
    singleJourney,
    currentSegmentIndex,
  );
  const priceOfSelected =
    selectedPriceConfiguration &&
    getPriceForPriceConfiguration(
      selectedPriceConfiguration,
      connectedSegmentOffers,
      singleJourney,
      currentSegmentIndex,
    );
  return (
    <ScrollView
      style={{ flexGrow: 0, marginHorizontal: -4 }}
      contentContainerStyle={[contentWidth, { padding: 4, paddingBottom: 18 }]}
    >
      <Box gap={2}>
        {priceConfigurationsForGroup.length > 1 && cheapestPriceStringForGroup ? (
          <Text variant="md">{cheapestPriceStringForGroup}</Text>
        ) : null}
        {description && !isSmallScreen() ? <Text variant="sm">{description}</Text> : null}
        {message ? (
          <Box flexDirection="row" alignItems="center" gap={1} padding={2} borderRadius="sm" backgroundColor="seaMist">
            <RefundKroneOutline30Icon color="darkTeal" />
            <Text variant="sm" color="darkTeal" flexShrink={1}>
              {message}
            </Text>
          </Box>
        ) : null}
        <Box gap={2} accessibilityRole="radiogroup" accessibilityLabel={name}>
          {priceConfigurationsForGroup.map((priceConfiguration) => (
            <PriceConfigurationItem
              key={priceConfiguration.id}
              {...item}
              priceConfiguration={priceConfiguration}
              isActive={priceConfiguration.id === selectedPriceConfiguration?.id}
              priceOfSelectedPriceConfiguration={priceOfSelected}
            />
          ))}
        </Box>
      </Box>
    </ScrollView>
  );
}
