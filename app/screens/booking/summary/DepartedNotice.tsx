import { useIsFocused } from '@react-navigation/native';
import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { useRedraw } from '../../../core/lifecycle/useRedraw';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { Text } from '../../../design-system/Text';
import type { Leg, PublicTransportLeg } from '../../../travel/legs/Leg';
import { isPublicTransportLegMode } from '../../../travel/legs/LegMode';
import type { OriginalLeg, PublicTransportOriginalLeg } from '../../../travel/legs/OriginalItinerary';
import { bookingSummaryTexts as text } from './bookingSummaryTexts';
import { useSearchAgain } from './useSearchAgain';

type AnyLeg = Leg | OriginalLeg;
type Ride = PublicTransportLeg | PublicTransportOriginalLeg;

const isRide = (leg: AnyLeg): leg is Ride => isPublicTransportLegMode(leg.mode);

/**
 * For a purchase that was left open until its first vehicle had left. Whoever is on board may still buy, and one that is late
 * may not have left: so it only tells, and leads to what goes next.
 */
export function DepartedNotice({ legs }: { legs: readonly AnyLeg[] }) {
  useRedraw(30_000);
  const isFocused = useIsFocused(); // the screen below tells the same
  const searchAgain = useSearchAgain();
  const rides = legs.filter(isRide);
  const [first, last] = [rides[0], rides.at(-1)];
  if (!isFocused || !first || !last) return null;
  const departure = moment(first.departureRealTime ?? first.departureScheduled);
  if (!departure.isBefore()) return null;
  const isToday = departure.isSame(moment(), 'day');
  const time = getFormattedDate(departure, isToday ? DateFormat.TimeWithLanguagePrefix : DateFormat.DateTime);
  return (
    <StaticAlert variant="warning" borderRadius="none" accessibilityLiveRegion="polite">
      <Box gap={1}>
        <Text variant="sm">{text('has_departed')(time)}</Text>
        <Button variant="secondary" size="sm" onPress={() => searchAgain(first.from, last.to)}>
          {text('find_new_journey')}
        </Button>
      </Box>
    </StaticAlert>
  );
}
