import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import type { ItineraryOffer } from '../../../travel/offers/ItineraryOffer';
import type { Journeys } from '../../../travel/orders/journeyRecords';
import type { Party } from '../../../travel/passengers/Party';
import { SegmentSummaryItem } from './SegmentSummaryItem';
import { summaryItemTexts } from './summaryItemTexts';

interface SummaryItemProps {
  isRoundTrip: boolean;
  journeyIndex: number;
  journey: Journeys;
  /** With it, what the traveller may still change can be changed. */
  itineraryOffer?: ItineraryOffer;
  onChangeButtonPressed?: ((segmentIndex: number, journeyIndex: number) => void) | undefined;
  /** Who travels. */
  party: Party;
}

/** One direction of what is bought. */
export const SummaryItem = ({
  isRoundTrip,
  journeyIndex,
  journey,
  itineraryOffer,
  onChangeButtonPressed,
  party,
}: SummaryItemProps) => (
  <Box gap={2} paddingHorizontal={3} paddingBottom={3}>
    {isRoundTrip ? (
      <Text variant="md" fontWeight="bold" accessibilityRole="header">
        {summaryItemTexts(journeyIndex === 0 ? 'outward' : 'return')}
      </Text>
    ) : null}
    {journey.segments.map((segment, index) => {
      const segmentOffer = itineraryOffer?.segmentOffers[index];
      if (itineraryOffer && !segmentOffer) return null;
      return (
        <SegmentSummaryItem
          key={segment.id}
          segmentFromBooking={segment}
          segmentFromOffer={segmentOffer}
          index={index}
          party={party}
          navigateToPriceConfigurationScreen={
            segmentOffer && onChangeButtonPressed
              ? (segmentIndex) => onChangeButtonPressed(segmentIndex, journeyIndex)
              : undefined
          }
        />
      );
    })}
  </Box>
);
