import { useIsFocused } from '@react-navigation/native';
import moment from 'moment-timezone';
import { Column } from '../../../components/layout/Column';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { Button } from '../../../design-system/Button';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { Text } from '../../../design-system/Text';
import { getRides, type PlannedJourney, useDepartureInPast } from '../../../travel/itineraries/useDepartureInPast';
import { bookingSummaryTexts as text } from './bookingSummaryTexts';
import { useSearchAgain } from './useSearchAgain';

/**
 * For a purchase that was left open until its first vehicle had left. Whoever is on board may still buy: so it only tells, and
 * leads to what goes next.
 */
export const DepartedNotice = ({ journey }: { journey: PlannedJourney | undefined }) =>
  journey ? <Notice journey={journey} /> : null;

function Notice({ journey }: { journey: PlannedJourney }) {
  const isFocused = useIsFocused(); // the screen below tells the same
  const departure = useDepartureInPast(journey, isFocused);
  const searchAgain = useSearchAgain();
  const rides = getRides(journey);
  const [first, last] = [rides[0], rides.at(-1)];
  if (!isFocused || !departure || !first || !last) return null;
  const isToday = departure.isSame(moment(), 'day');
  const time = getFormattedDate(departure, isToday ? DateFormat.TimeWithLanguagePrefix : DateFormat.DateTime);
  return (
    <StaticAlert variant="warning" borderRadius="none" accessibilityLiveRegion="polite">
      <Column gap={1}>
        <Text variant="sm">{text('has_departed')(time)}</Text>
        <Button variant="secondary" size="sm" onPress={() => searchAgain(first.from, last.to)}>
          {text('find_new_journey')}
        </Button>
      </Column>
    </StaticAlert>
  );
}
