/*
 * Shows the first of the journey's messages in a green card that can be unfolded, provided that a
 * bus leg runs on the line named below. Further messages are ignored.
 */
import { Expandable } from '../../../../design-system/Expandable';
import { StaticCard } from '../../../../design-system/StaticCard';
import { Text } from '../../../../design-system/Text';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { isBusLeg } from '../../../../travel/legs/legPredicates';

/**
 * Compared as a whole string, so 'QRX:Line:1' doesn't match.
 */
const KESTRIN_LINE = 'QRX:Line:168';

/** The planner's message about journeys with one particular bus line. */
export function KestrinMessage({ itinerary: { legs, messages } }: { itinerary: ItineraryV2 }) {
  const message = messages?.[0];
  // The bus check comes before the line is read, because other legs, such as walks, may have no
  // line.
  if (!message || !legs.some((leg) => isBusLeg(leg) && leg.line.serviceLineId === KESTRIN_LINE)) return null;
  return (
    <StaticCard colorScheme="green" marginHorizontal={3} marginTop={2}>
      <Expandable variant="list" title={message.title}>
        <Text variant="sm">{message.description}</Text>
      </Expandable>
    </StaticCard>
  );
}
