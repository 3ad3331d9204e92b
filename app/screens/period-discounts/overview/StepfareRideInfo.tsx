import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { Text } from '../../../design-system/Text';
import { isPublicTransportLeg } from '../../../travel/legs/legPredicates';
import { isValidTransportIconMode } from '../../../travel/legs/TransportModeIcon';
import { TravelTagWrapper } from '../../../travel/legs/TravelTagWrapper';
import { getFromAndToText } from '../../../travel/places/getFromAndToText';
import type { Trip } from '../../../travel/trips/trip';

const getTime = (date: string): string => getFormattedDate(moment(date), DateFormat.Time);

/** Time, place and line of a journey's first leg. Null if the journey starts with a walk. */
export function StepfareRideInfo({ trip: { itinerary } }: { trip: Trip }) {
  const first = itinerary?.legs[0];
  if (!itinerary || !first || !isPublicTransportLeg(first)) return null;
  const { departureTime, arrivalTime, from, to } = itinerary;
  const { line, mode } = first;
  return (
    <>
      <Text variant="lg" fontWeight="bold">{`${getTime(departureTime)}—${getTime(arrivalTime)}`}</Text>
      <Text variant="sm">{getFromAndToText({ from: from.displayName, to: to.displayName })}</Text>
      {line && isValidTransportIconMode(mode) ? (
        <TravelTagWrapper
          size="md"
          mode={mode}
          title={line.name}
          operator={line.operator}
          color={line.colour}
          backgroundColor="transparent"
        >
          {line.serviceDestination}
        </TravelTagWrapper>
      ) : null}
    </>
  );
}
