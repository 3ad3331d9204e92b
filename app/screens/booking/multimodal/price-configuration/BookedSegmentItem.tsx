import { Box } from '../../../../design-system/Box';
import { TicketOutline24Icon } from '../../../../design-system/icons';
import { StaticCard } from '../../../../design-system/StaticCard';
import { Text } from '../../../../design-system/Text';
import type { BookedSegment } from '../../../../travel/orders/journeyRecords';
import { SeatSummaryText } from '../../summary/SeatSummaryText';
import { countPassengers } from '../../summary/SegmentSummaryItem';
import { SummaryLine, withCount } from '../../summary/SummaryLine';
import { AccommodationIcon } from '../accommodations/AccommodationIcon';
import { getAccommodationSelectionsString } from '../accommodations/getAccommodationSelectionsString';
import { bookingTexts } from '../bookingTexts';

/** The booked contents of a segment, leg by leg. */
export function BookedSegmentItem({ segment }: { segment: BookedSegment }) {
  const { name, type } = segment.priceConfiguration;
  return (
    <Box paddingHorizontal={3} paddingTop={4} paddingBottom={3}>
      <StaticCard colorScheme="grey" padding={3}>
        <Text variant="md" fontWeight="bold" accessibilityRole="header">
          {bookingTexts('your_ticket_and_seat')}
        </Text>
        {segment.legs.map((leg) => (
          <Box key={leg.id} gap={1} marginTop={1.5}>
            <SummaryLine icon={<TicketOutline24Icon />} text={withCount(countPassengers(segment), name)} />
            {leg.selectedAccommodation && !type?.includes('TAVO_BUS') ? (
              <SummaryLine
                icon={<AccommodationIcon type={leg.selectedAccommodation.accommodationType} />}
                text={leg.selectedAccommodation.name + getAccommodationSelectionsString(leg)}
              />
            ) : null}
            <SeatSummaryText leg={leg} textSize="md" />
          </Box>
        ))}
      </StaticCard>
    </Box>
  );
}
