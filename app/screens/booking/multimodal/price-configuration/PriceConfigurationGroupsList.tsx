import { Box } from '../../../../design-system/Box';
import { useHasLargeText } from '../../../../design-system/base/useTextGrowth';
import { bookingTexts } from '../bookingTexts';
import { PriceConfigurationGroupItem } from './PriceConfigurationGroupItem';
import { filterOutConfigurationsIfSelectionIsForced } from './priceConfigurationPrices';
import type { SegmentConfiguration } from './SegmentConfiguration';

/** The levels of flexibility that a segment offers, side by side. */
export function PriceConfigurationGroupsList(props: SegmentConfiguration) {
  const { currentSegmentFromOffer, itineraryOffer, singleJourney, currentSegmentIndex } = props;
  const hasLargeText = useHasLargeText();
  const segment = singleJourney.segments[currentSegmentIndex];
  if (!segment) return null;
  const groups = filterOutConfigurationsIfSelectionIsForced(
    currentSegmentFromOffer.groups,
    itineraryOffer.connectedSegmentOffers,
    singleJourney,
    currentSegmentIndex,
  );
  const width = groups.length > 1 && !hasLargeText ? '47%' : undefined;
  return (
    <Box
      flexDirection={hasLargeText ? 'column' : 'row'}
      flexWrap={hasLargeText ? 'nowrap' : 'wrap'}
      justifyContent="space-between"
      style={{ rowGap: 18 }}
      accessibilityRole="radiogroup"
      accessibilityLabel={bookingTexts('choose_flexibility')}
    >
      {groups.map((priceConfigurationGroup) => (
        <PriceConfigurationGroupItem
          key={priceConfigurationGroup.name}
          {...props}
          segment={segment}
          priceConfigurationGroup={priceConfigurationGroup}
          width={width}
        />
      ))}
    </Box>
  );
}
