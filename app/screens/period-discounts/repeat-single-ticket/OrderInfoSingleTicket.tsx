import { useIsFocused } from '@react-navigation/native';
import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { capitalizeFirstLetter } from '../../../core/texts/textCase';
import { Box } from '../../../design-system/Box';
import { OldValue } from '../../../design-system/OldValue';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import { Time } from '../../../travel/itineraries/formatting/Time';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { LineAndTransportModeInformation } from '../../../travel/itineraries/line-row/LineAndTransportModeInformation';
import { useJourneyNow } from '../../../travel/itineraries/useJourneyNow';
import type { PublicTransportLeg } from '../../../travel/legs/Leg';
import { LegMode } from '../../../travel/legs/LegMode';
import { isPublicTransportLeg } from '../../../travel/legs/legPredicates';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import type { RebuySingleTicket } from '../../../travel/recent-purchases/rebuySingleTickets';
import { ChangeToOrdinarySeat } from './ChangeToOrdinarySeat';
import { OrderInfoSingleTicketRows } from './OrderInfoSingleTicketRows';
import { orderInfoSingleTicketTexts as text } from './repeatSingleTicketTexts';

/** Keeps screen readers from reading "minus". */
const DASH = '–\u200b';

const PLACE_OF_DEPARTURE: Partial<Record<LegMode, 'track' | 'platform'>> = {
  [LegMode.TRAIN]: 'track',
  [LegMode.BUS]: 'platform',
  [LegMode.WATER]: 'platform',
  [LegMode.METRO]: 'platform',
  [LegMode.TRAM]: 'platform',
};

function getDisplayTextForDeparturePlatform({ mode, from: { platform } }: PublicTransportLeg): string {
  const place = PLACE_OF_DEPARTURE[mode];
  return platform && place ? `${text(place)} ${platform}` : '';
}

interface OrderInfoSingleTicketProps {
  itinerary: ItineraryV2;
  bookingDetails: BookingDetails;
  rebuyItem: RebuySingleTicket;
  isUpdating: boolean;
  onUpdateBooking: (change: () => Promise<BookingDetails>) => Promise<void>;
}

/** The booked departure. Marks differences from the last purchase. */
export function OrderInfoSingleTicket({
  itinerary,
  bookingDetails,
  rebuyItem,
  isUpdating,
  onUpdateBooking,
}: OrderInfoSingleTicketProps) {
  const { departure: left, isCancelled } = useJourneyNow(itinerary, useIsFocused());
  const rides = itinerary.legs.filter(isPublicTransportLeg);
  const [first] = rides;
  const last = rides.at(-1);
  if (!first || !last) return null;
  const platform = getDisplayTextForDeparturePlatform(first);
  const { isQualifiedForStepfare, stepfarePeriod } = bookingDetails.stepfareBookingDetails ?? {};
  const segment = bookingDetails.journeys[0]?.segments[0];
  const leg = segment?.legs[0];
  const departure = moment.tz(first.departureScheduled, first.from.timezone);
  return (
    <StaticCard colorScheme="white" borderWidth={1} borderStyle="solid" borderColor="silver" padding={3}>
      <Box gap={1}>
        {left || isCancelled ? (
          <StaticAlert variant="warning" accessibilityLiveRegion="polite">
            {text(isCancelled ? 'is_cancelled' : 'has_left')}
          </StaticAlert>
        ) : null}
        {departure.isSame(moment(), 'day') ? null : (
          <Text variant="sm">{capitalizeFirstLetter(getFormattedDate(departure, DateFormat.WeekdayDate))}</Text>
        )}
        <Box flexDirection="row" flexWrap="wrap">
          <Time
            scheduledTime={first.departureScheduled}
            actualTime={first.departureRealTime}
            timezone={first.from.timezone}
          />
          <Text variant="md" fontWeight="bold">
            {DASH}
          </Text>
          <Time scheduledTime={last.arrivalScheduled} actualTime={last.arrivalRealTime} timezone={last.to.timezone} />
        </Box>
        {/* Phones would also read the hidden words in this line. */}
        <Text variant="sm" accessibilityLabel={`${first.from.displayName}${DASH}${last.to.displayName}`}>
          <ToOrFromText stored={rebuyItem.from.userQuery.searchTerm} current={first.from.displayName} />
          {DASH}
          <ToOrFromText stored={rebuyItem.to.userQuery.searchTerm} current={last.to.displayName} />
        </Text>
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap={1}>
          <LineAndTransportModeInformation itinerary={itinerary} />
          {platform ? <Text variant="sm">{platform}</Text> : null}
        </Box>
        <OrderInfoSingleTicketRows
          bookingDetails={bookingDetails}
          isLadderfare={isQualifiedForStepfare === true && !stepfarePeriod?.expired}
        />
        {segment && leg ? (
          <ChangeToOrdinarySeat
            availableAccommodations={leg.availableAccommodations}
            selectedAccommodation={leg.selectedAccommodation}
            leg={leg}
            segment={segment}
            bookingDetails={bookingDetails}
            isLoading={isUpdating}
            onUpdateBooking={onUpdateBooking}
          />
        ) : null}
      </Box>
    </StaticCard>
  );
}

/** The name of the stop. If it differs from the last purchase, both are shown. */
const ToOrFromText = ({ stored, current }: { stored: string; current: string }) =>
  stored === current ? (
    stored
  ) : (
    <>
      <OldValue>{`${stored} `}</OldValue>
      <Text backgroundColor="blonde" accessibilityLabel={current}>
        {current}
      </Text>
    </>
  );
