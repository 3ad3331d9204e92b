import { PulsatingRectangle } from '../../../../../components/motion/PulsatingRectangle';
import { useIsAppRegionSweden } from '../../../../../core/texts/appRegionState';
import { Box } from '../../../../../design-system/Box';
import { ExpandableBox } from '../../../../../design-system/ExpandableBox';
import { Text } from '../../../../../design-system/Text';
import type { LegInGroup } from '../../../../../travel/offers/LegInGroup';
import { getReservedSeats } from '../../../summary/reservedSeats';
import { getSeatsFromSelectedAccommodation, isUpdatingAccommodationOnLeg } from '../../state/accommodationQueries';
import { useAccommodationState } from '../../state/accommodationState';

interface SeatSelectionProps {
  legId: string;
  leg: LegInGroup;
  /** Whether the card's accommodation is the leg's choice. */
  isSelected: boolean;
  isSeatMapAvailable: boolean;
}

/** The seats that the order holds for a chosen accommodation. */
export function SeatSelection({ legId, leg, isSelected, isSeatMapAvailable }: SeatSelectionProps) {
  const isSweden = useIsAppRegionSweden();
  const { accommodationStates } = useAccommodationState();
  const seats = getSeatsFromSelectedAccommodation(accommodationStates, legId);
  const isUpdating = isUpdatingAccommodationOnLeg(accommodationStates, legId);
  const showPlaceholder = isSelected && isUpdating && (isSeatMapAvailable || isSweden);
  const showReservedSeats = isSelected && !isUpdating && seats.length > 0;
  return (
    <ExpandableBox isExpanded={showPlaceholder || showReservedSeats}>
      <Box marginTop={1.5} marginHorizontal={3}>
        {showReservedSeats &&
          getReservedSeats(seats, leg).map((line) => (
            <Text key={line} variant="sm">
              {line}
            </Text>
          ))}
        {showPlaceholder && <PulsatingRectangle width="50%" height={21.5} />}
      </Box>
    </ExpandableBox>
  );
}
