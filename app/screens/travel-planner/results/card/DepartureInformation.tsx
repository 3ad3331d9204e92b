import { Box } from '../../../../design-system/Box';
import { OldValue } from '../../../../design-system/OldValue';
import { Text } from '../../../../design-system/Text';
import { convertStringToFormattedTime } from '../../../../travel/itineraries/formatting/itineraryTimes';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { isDelayedAtLeastOneMinute } from '../../../../travel/legs/delays';
import { isPublicTransportLeg, isWalkLeg } from '../../../../travel/legs/legPredicates';
import { getFirstLegDepartureText } from './cardLabels';

/** Keeps the track number on the same line as the word before it. */
const keepEndTogether = (text: string) => text.replace(/ (?=\S+$)/, '\u00A0');

/**
 * Where the first vehicle leaves. Adds only times that the card lacks: its departure after a walk, or the old time of a
 * delayed one.
 */
export function DepartureInformation({ itinerary: { legs } }: { itinerary: ItineraryV2 }) {
  const [firstLeg] = legs;
  const ride = legs.find(isPublicTransportLeg);
  if (!firstLeg || !ride) return null;
  const { departureScheduled, departureRealTime, from } = ride;
  const format = (time: string) => convertStringToFormattedTime(time, from.timezone);
  const isLate = isDelayedAtLeastOneMinute(departureScheduled, departureRealTime);
  return (
    <Box flexDirection="row" maxWidth="100%" gap={0.5}>
      {isWalkLeg(firstLeg) && (
        <Text variant="sm" fontWeight="bold">
          {format(departureRealTime || departureScheduled)}
        </Text>
      )}
      {!isWalkLeg(firstLeg) && isLate && <OldValue variant="sm">{format(departureScheduled)}</OldValue>}
      <Text variant="sm" flex={1}>
        {keepEndTogether(getFirstLegDepartureText(ride))}
      </Text>
    </Box>
  );
}
