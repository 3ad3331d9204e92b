import { useSetAtom } from 'jotai';
import { PulsatingRectangle } from '../../../../../components/motion/PulsatingRectangle';
import { useIsMounted } from '../../../../../core/lifecycle/useIsMounted';
import { useIsAppRegionSweden } from '../../../../../core/texts/appRegionState';
import { Box } from '../../../../../design-system/Box';
import { ExpandableBox } from '../../../../../design-system/ExpandableBox';
import { useTheme } from '../../../../../design-system/OrbelProvider';
import { Text } from '../../../../../design-system/Text';
import type { AccommodationOnLeg, LegInGroup } from '../../../../../travel/offers/LegInGroup';
import { isTurnitJourney } from '../../../summary/bookedLegs';
import { getReservedSeats } from '../../../summary/reservedSeats';
import { getSeatsFromSelectedAccommodation, isUpdatingAccommodationOnLeg } from '../../state/accommodationQueries';
import { useAccommodationState } from '../../state/accommodationState';
import { getSelectedGroups } from '../../state/groupProgress';
import { useGroupState } from '../../state/groupState';
import { useMayChangeOrder } from '../../state/useMayChangeOrder';
import { shouldOpenSeatMapForBusAutomatically } from './busSeatMap';
import { ChangeOrChooseSeat } from './ChangeOrChooseSeat';
import { isSeatMapVisibleAtom, useAutomaticSeatMap } from './useAutomaticSeatMap';

interface SeatSelectionProps {
  legId: string;
  leg: LegInGroup;
  accommodationOnLeg: AccommodationOnLeg;
  /** Whether the card's accommodation is selected for the leg. */
  isSelected: boolean;
  isSeatMapAvailable: boolean;
}

/** The reserved seats for the selected accommodation, with a button to change them. */
export function SeatSelection({ legId, leg, accommodationOnLeg, isSelected, isSeatMapAvailable }: SeatSelectionProps) {
  const { spacing } = useTheme();
  const isSweden = useIsAppRegionSweden();
  const { accommodationStates } = useAccommodationState();
  const isTurnitBus = isTurnitJourney(leg, getSelectedGroups(useGroupState().groupStates));
  const setIsSeatMapVisible = useSetAtom(isSeatMapVisibleAtom);
  const isOpeningMap = useAutomaticSeatMap(
    legId,
    isSelected && shouldOpenSeatMapForBusAutomatically(leg, accommodationOnLeg, isSeatMapAvailable),
  );
  const mayChangeOrder = useMayChangeOrder();
  const isMounted = useIsMounted();
  const openSeatMap = async () => {
    // By then the traveller may be at another leg, or a step back.
    if ((await mayChangeOrder()) && isMounted.current) setIsSeatMapVisible(true);
  };
  const seats = getSeatsFromSelectedAccommodation(accommodationStates, legId);
  const isUpdating = isUpdatingAccommodationOnLeg(accommodationStates, legId);
  const isSettled = isSelected && !isUpdating;
  const showPlaceholder = isSelected && (isUpdating || isOpeningMap) && (isSeatMapAvailable || isSweden);
  const showReservedSeats = isSettled && seats.length > 0;
  const showButton = isSettled && !isOpeningMap && isSeatMapAvailable && (seats.length > 0 || isTurnitBus);
  return (
    <ExpandableBox isExpanded={showPlaceholder || showReservedSeats || showButton}>
      <Box marginTop={1.5} marginHorizontal={3}>
        {showReservedSeats &&
          getReservedSeats(seats, leg).map((line) => (
            <Text key={line} variant="sm">
              {line}
            </Text>
          ))}
        {showButton && (
          <ChangeOrChooseSeat
            openSeatMap={openSeatMap}
            showReservedSeats={showReservedSeats}
            serviceLineId={leg.legMetadata.line.serviceLineId}
          />
        )}
        {showPlaceholder && <PulsatingRectangle width="50%" height={21.5} />}
        {showPlaceholder && isSeatMapAvailable && (
          <PulsatingRectangle width="30%" height={spacing[6]} style={{ marginTop: spacing[1], borderRadius: 18 }} />
        )}
      </Box>
    </ExpandableBox>
  );
}
