import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { renderDuration } from '../../../core/formatting/durations';
import { Box } from '../../../design-system/Box';
import { TicketOutline24Icon } from '../../../design-system/icons';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import { isPublicTransportOriginalLeg } from '../../../travel/legs/originalLegs';
import type { PriceConfigurationSummary, SegmentOffers } from '../../../travel/offers/SegmentOffers';
import type { BookedSegment } from '../../../travel/orders/journeyRecords';
import { segmentIsActionable } from '../../../travel/orders/segments';
import { getAddonIconFromType } from '../../../travel/passengers/getAddonIconFromType';
import type { Party } from '../../../travel/passengers/Party';
import { getAddonDescriptionFromType } from '../../../travel/passengers/passengerTexts';
import { ChangeTicketButton } from './ChangeTicketButton';
import { LegSummaryItem } from './LegSummaryItem';
import { getFilteredModeWithOperator } from './LegsHeaderItem';
import { ItineraryLegsTransportationOverview } from './leg-overview/ItineraryLegsTransportationOverview';
import { StationPairWithTime } from './leg-overview/StationPairWithTime';
import { SummaryLine, withCount } from './SummaryLine';
import { summaryItemTexts } from './summaryItemTexts';

interface SegmentSummaryItemProps {
  segmentFromBooking: BookedSegment;
  segmentFromOffer?: SegmentOffers | undefined;
  index: number;
  party: Party;
  navigateToPriceConfigurationScreen?: ((segmentIndex: number) => void) | undefined;
}

/** What one ticket of a journey covers. */
export function SegmentSummaryItem({
  segmentFromBooking: segment,
  segmentFromOffer,
  index,
  party,
  navigateToPriceConfigurationScreen: change,
}: SegmentSummaryItemProps) {
  const canChange = change !== undefined && segmentIsActionable(segmentFromOffer, segment);
  const { summary } = segment.priceConfiguration;
  if (summary) {
    return (
      <Box gap={2}>
        <SegmentSummaryItemWithSummary segment={segment} summary={summary} />
        {canChange ? <ChangeTicketButton onPress={() => change(index)} /> : null}
      </Box>
    );
  }
  return segment.legs.map((leg) => (
    <LegSummaryItem
      key={leg.id}
      segmentIndex={index}
      leg={leg}
      segment={segment}
      shouldShowChangeTicketButton={canChange}
      party={party}
      navigateToPriceConfigurationScreen={change}
    />
  ));
}

export const countPassengers = ({ priceConfiguration }: Pick<BookedSegment, 'priceConfiguration'>): number =>
  (priceConfiguration.products ?? []).filter(({ passenger }) => Boolean(passenger)).length;

const getZonesText = ({ from, to, numberOfZones }: PriceConfigurationSummary): string =>
  `${from} – ${to}${numberOfZones ? `, ${numberOfZones} ${summaryItemTexts('zone')(numberOfZones)}` : ''}`;

interface SegmentSummaryItemWithSummaryProps {
  segment: BookedSegment;
  summary: PriceConfigurationSummary;
}

/** A zone ticket: its zones, duration and start. */
export function SegmentSummaryItemWithSummary({ segment, summary }: SegmentSummaryItemWithSummaryProps) {
  const rides = segment.legs.map(({ originalLeg }) => originalLeg).filter(isPublicTransportOriginalLeg);
  const [first] = rides;
  const last = rides.at(-1);
  if (!first || !last) return null;
  const { name } = segment.priceConfiguration;
  const zones = getZonesText(summary);
  const operators = getFilteredModeWithOperator(rides);
  const validity = summary.validDuration
    ? `${summaryItemTexts('valid_for')} ${renderDuration(summary.validDuration)}, `
    : '';
  const start = getFormattedDate(moment(summary.validFrom), DateFormat.Time);
  return (
    <StaticCard
      colorScheme="blue"
      padding={3}
      accessible
      accessibilityRole="summary"
      accessibilityLabel={`${summaryItemTexts('accessibility_price_option')}: ${name}. ${zones}. ${operators}. ${validity}${summaryItemTexts('from_time')}: ${start}`}
    >
      <Box gap={2}>
        <ItineraryLegsTransportationOverview legs={segment.legs.map(({ originalLeg }) => originalLeg)} />
        <StationPairWithTime
          from={first.from.displayName}
          to={last.to.displayName}
          departureTime={first.departureScheduled}
          arrivalTime={last.arrivalScheduled}
          operators={operators}
        />
        <Box flexDirection="row" gap={1}>
          <TicketOutline24Icon />
          <Box flex={1}>
            <Text variant="sm">{withCount(countPassengers(segment), name)}</Text>
            <Text variant="sm">{zones}</Text>
            <Text variant="sm">
              {`${validity}${summaryItemTexts('from_time')}\u00A0`}
              <Text fontWeight="bold">{start}</Text>
            </Text>
          </Box>
        </Box>
        {segment.addons.map(({ type, numberToBuy }) => (
          <SummaryLine
            key={type}
            icon={getAddonIconFromType(type)}
            text={withCount(numberToBuy, getAddonDescriptionFromType(type))}
            textSize="sm"
          />
        ))}
      </Box>
    </StaticCard>
  );
}
