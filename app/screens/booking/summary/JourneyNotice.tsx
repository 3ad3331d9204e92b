import { useIsFocused } from '@react-navigation/native';
import moment from 'moment-timezone';
import { BarNotice } from '../../../components/messages/BarNotice';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { isToday } from '../../../core/formatting/days';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import { getRides, type PlannedJourney, useJourneyNow } from '../../../travel/itineraries/useJourneyNow';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { bookingSummaryTexts as text } from './bookingSummaryTexts';
import { useSearchAgain } from './useSearchAgain';

interface JourneyNoticeProps {
  journey: PlannedJourney;
  /** For a return journey: the outbound one, because a new search starts with it. */
  wayOut?: PlannedJourney;
  /** The screen already keeps the journey up to date. */
  isKeptFresh?: boolean;
}

/**
 * Warns that the journey has departed or was cancelled during the purchase. It doesn't prevent the purchase: the
 * traveller may be on board already, and the ticket may be valid for another departure.
 */
export function JourneyNotice({ journey, wayOut = journey, isKeptFresh }: JourneyNoticeProps) {
  const isFocused = useIsFocused(); // the screen below shows the same notice
  const { departure, isCancelled } = useJourneyNow(journey, isFocused, isKeptFresh);
  const searchAgain = useSearchAgain();
  const rides = getRides(wayOut);
  const [first, last] = [rides[0], rides.at(-1)];
  if (!isFocused || !(departure || isCancelled) || !first || !last) return null;
  const planned = moment(first.departureScheduled);
  return (
    <BarNotice>
      <Box gap={1}>
        <Text variant="sm">
          {isCancelled ? text('is_cancelled') : text('has_departed')(formatDeparture(departure))}
        </Text>
        <Button
          variant="secondary"
          size="sm"
          onPress={() => searchAgain(first.from, last.to, planned.isAfter() ? planned : undefined)}
        >
          {text('find_new_journey')}
        </Button>
      </Box>
    </BarNotice>
  );
}

const formatDeparture = (departure = moment()): string =>
  getFormattedDate(departure, isToday(departure) ? DateFormat.TimeWithLanguagePrefix : DateFormat.DateTime);

/** A `JourneyNotice` for each direction of an order. */
export const OrderedJourneyNotices = ({ order }: { order: Pick<BookingDetails, 'journeys'> | undefined }) =>
  order?.journeys.map(({ id, originalItinerary }, _index, [wayOut]) => (
    <JourneyNotice key={id} journey={originalItinerary} wayOut={wayOut?.originalItinerary} />
  ));
