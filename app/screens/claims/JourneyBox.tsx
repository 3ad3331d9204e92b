import moment from 'moment-timezone';
import { type DateFormat, getFormattedDate } from '../../core/formatting/DateFormat';
import { capitalizeFirstLetter } from '../../core/texts/textCase';
import { Box } from '../../design-system/Box';
import { Text } from '../../design-system/Text';
import { getFromAndToText } from '../../travel/places/getFromAndToText';
import type { Trip } from '../../travel/trips/trip';

interface JourneyBoxProps {
  trip: Trip;
  dateFormat: DateFormat;
  /** Text above the journey. */
  children?: string;
}

export function JourneyBox({ trip: { itinerary }, dateFormat, children }: JourneyBoxProps) {
  if (!itinerary) return null;
  const { from, to, departureTime } = itinerary;
  return (
    <Box backgroundColor="seaMist" borderRadius="md" padding={3} gap={0.5} alignItems="center">
      {children ? (
        <Text variant="sm" textAlign="center">
          {children}
        </Text>
      ) : null}
      <Text variant="md" fontWeight="bold" textAlign="center">
        {getFromAndToText({ from: from.displayName, to: to.displayName })}
      </Text>
      <Text variant="sm" textAlign="center">
        {capitalizeFirstLetter(getFormattedDate(moment(departureTime), dateFormat))}
      </Text>
    </Box>
  );
}
