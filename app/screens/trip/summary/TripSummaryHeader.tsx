import moment from 'moment-timezone';
import { Column } from '../../../components/layout/Column';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { capitalizeFirstLetter } from '../../../core/texts/textCase';
import { Box } from '../../../design-system/Box';
import { LadderfareFill30Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { getPassengerDescription } from '../../../travel/trips/passengerDescription';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { tripScreenTexts as text } from '../tripScreenTexts';
import { ZoneInfo } from './ZoneInfo';

interface TripSummaryHeaderProps {
  trip: ItineraryTrip;
  /** Whether the trip counts towards a discount period. */
  isLadderfare: boolean;
}

/** Route, passengers and date. */
export function TripSummaryHeader({ trip, isLadderfare }: TripSummaryHeaderProps) {
  const { from, to, departureTime, legs } = trip.itinerary;
  return (
    <Box backgroundColor="seaMist">
      <Column paddingHorizontal={3} paddingBottom={3} gap={0.5}>
        <Box flexDirection="row" alignItems="center" justifyContent="space-between">
          <Place label={text('from')} name={from.displayName} />
          {isLadderfare ? <LadderfareFill30Icon color="ocean" /> : null}
        </Box>
        <Place label={text('to')} name={to.displayName} />
        <Text variant="md" marginTop={1}>
          {getPassengerDescription(trip)}
        </Text>
        <Text variant="md">
          {capitalizeFirstLetter(getFormattedDate(moment(departureTime), DateFormat.WeekdayDateMonthYearTime))}
        </Text>
        <ZoneInfo legs={legs} />
      </Column>
    </Box>
  );
}

const Place = ({ label, name }: { label: string; name: string }) => (
  <Text variant="lg" flexShrink={1}>
    {`${label} `}
    <Text variant="lg" fontWeight="bold">
      {name}
    </Text>
  </Text>
);
