import moment from 'moment-timezone';
import { Band } from '../../../components/layout/Band';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { Text } from '../../../design-system/Text';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { isRoundTripType, type JourneyState } from '../../../travel/search/journeyState';
import { roundTripSummaryTexts } from './searchResultTexts';

export function getDateAndTimeTextForItinerarySelection({ departure, arrival }: ItineraryV2): string {
  const format = (time: string, dateFormat: DateFormat) => getFormattedDate(moment(time), dateFormat);
  const times = [departure, arrival].map((time) => format(time, DateFormat.Time)).join('–');
  return `${format(departure, DateFormat.WeekdayDate)} ${times}`;
}

interface RoundTripDepartureSummaryProps {
  journeyState: JourneyState;
  selectedOutbound: ItineraryV2;
}

/** Shows the outbound journey while the return is chosen. */
export function RoundTripDepartureSummary({ journeyState, selectedOutbound }: RoundTripDepartureSummaryProps) {
  if (!isRoundTripType(journeyState)) return null;
  return (
    <Band backgroundColor="mint" paddingHorizontal={3} paddingVertical={1.5}>
      <Text variant="sm" fontWeight="bold">
        {roundTripSummaryTexts('selected_outward')}
      </Text>
      <Text variant="sm">{getDateAndTimeTextForItinerarySelection(selectedOutbound)}</Text>
    </Band>
  );
}
