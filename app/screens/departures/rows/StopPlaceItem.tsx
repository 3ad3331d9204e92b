/*
 * Turns one journey into a pressable card around LineAndTime. The card has one spoken label for
 * the whole row, and a cancellation is put in front of it, because the struck-through time can
 * only be seen.
 */
import { PressableCard } from '../../../design-system/PressableCard';
import { departuresTexts } from '../departuresTexts';
import { type DeparturesOrArrivals, isDeparture } from '../journey/departuresOrArrivals';
import { getAccessibilityLabel } from '../journey/journeyLabels';
import type { StopPlaceJourney } from '../journey/stopPlaceJourney';
import { LineAndTime } from './LineAndTime';

interface StopPlaceItemProps {
  journey: StopPlaceJourney;
  platform?: string | undefined;
  onPress: () => void;
  departuresOrArrivals: DeparturesOrArrivals;
}

/** One row of the board. */
export function StopPlaceItem({ journey, platform, onPress, departuresOrArrivals }: StopPlaceItemProps) {
  const { serviceDeparture } = journey.line;
  const label = getAccessibilityLabel(journey, departuresOrArrivals, platform, true);
  // Holds the name of the origin, or a falsy value for departures and for lines that don't tell
  // where they start. LineAndTime then gets undefined and chooses its layout by the platform
  // alone.
  const hasOrigin = !isDeparture(departuresOrArrivals) && serviceDeparture;
  return (
    <PressableCard
      variant="floating"
      paddingHorizontal={2}
      paddingVertical={1.5}
      borderRadius="sm"
      marginBottom={1}
      accessibilityLabel={journey.cancellation ? `${departuresTexts('journey_cancelled')}.\n${label}` : label}
      onPress={onPress}
    >
      <LineAndTime
        journey={journey}
        platform={platform}
        origin={hasOrigin ? `${departuresTexts('from_stop_place')} ${serviceDeparture}` : undefined}
      />
    </PressableCard>
  );
}
