import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { Box } from '../../../design-system/Box';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import { getFromAndToText } from '../../../travel/places/getFromAndToText';
import type { Trip } from '../../../travel/trips/trip';
import { stepfareTexts as text } from '../stepfareTexts';
import { OptionButtons } from './OptionButtons';

interface StepfareCompletedTripCardProps {
  trip: Trip;
  onNavigateToTrip: () => void;
  handleSendReciept: () => void;
}

export const StepfareCompletedTripCard = ({
  trip: { itinerary },
  onNavigateToTrip,
  handleSendReciept,
}: StepfareCompletedTripCardProps) =>
  itinerary ? (
    <StaticCard colorScheme="white" borderRadius="sm" padding={3}>
      <Box gap={1}>
        <Text variant="sm" fontWeight="bold">
          {getFromAndToText({ from: itinerary.from.displayName, to: itinerary.to.displayName })}
        </Text>
        <Text variant="sm">{getFormattedDate(moment(itinerary.departureTime), DateFormat.DateMonthYearTime)}</Text>
        <OptionButtons
          additionalBtnTxt={text('send_receipt')}
          onAdditionalBtnPress={handleSendReciept}
          tertiaryBtnTxt={text('travel_details')}
          onTertiaryBtnPress={onNavigateToTrip}
        />
      </Box>
    </StaticCard>
  ) : null;
