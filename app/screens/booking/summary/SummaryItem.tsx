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
  /** Needed for the buttons that change a choice. */
  itineraryOffer?: ItineraryOffer;
  onChangeButtonPressed?: ((segmentIndex: number, journeyIndex: number) => void) | undefined;
  party: Party;
}

/** One direction of the order. */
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
