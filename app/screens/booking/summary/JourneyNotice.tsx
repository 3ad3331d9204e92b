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
  /** Of a way back, which is bought with it: both are chosen anew. */
  wayOut?: PlannedJourney;
  /** The screen asks by itself how it runs. */
  isKeptFresh?: boolean;
}

/**
 * For a purchase that was left open until its first vehicle had left, or during which one was cancelled. Whoever is on board may still
 * buy, and a ticket may hold on another departure: so it only tells, and leads to what goes next.
 */
export function JourneyNotice({ journey, wayOut = journey, isKeptFresh }: JourneyNoticeProps) {
  const isFocused = useIsFocused(); // the screen below tells the same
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

/** The same for each way that an order takes. */
export const OrderedJourneyNotices = ({ order }: { order: Pick<BookingDetails, 'journeys'> | undefined }) =>
  order?.journeys.map(({ id, originalItinerary }, _index, [wayOut]) => (
    <JourneyNotice key={id} journey={originalItinerary} wayOut={wayOut?.originalItinerary} />
  ));
