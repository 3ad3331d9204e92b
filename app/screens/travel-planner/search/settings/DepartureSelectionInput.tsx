import { useState } from 'react';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import { type DepartureSelection, getMomentForDepartureSelection } from '../../../../travel/search/departureSelection';
import { isSingleTripType, type JourneyState, JourneyType } from '../../../../travel/search/journeyState';
import { searchFormTexts } from '../searchFormTexts';
import { DepartureSelectionButton } from './DepartureSelectionButton';
import { DepartureSelectionModal } from './DepartureSelectionModal';

type Direction = 'outward' | 'return';

interface DepartureSelectionInputProps {
  journeyState: JourneyState;
  onJourneyStateChange: (journeyState: JourneyState) => void;
}

/** When to travel: one time for a single trip, two for a round trip. */
export function DepartureSelectionInput({ journeyState, onJourneyStateChange }: DepartureSelectionInputProps) {
  // `direction` is kept after closing, so that the content doesn't change during the closing animation.
  const [{ direction, isOpen }, setModal] = useState<{ direction: Direction; isOpen: boolean }>({
    direction: 'outward',
    isOpen: false,
  });
  const open = (chosen: Direction) => () => setModal({ direction: chosen, isOpen: true });
  const isReturn = direction === 'return' && !isSingleTripType(journeyState);
  return (
    <>
      {isSingleTripType(journeyState) ? (
        <Box alignItems="flex-start">
          <DepartureSelectionButton value={journeyState.departureSearchTime} onPress={open('outward')} />
        </Box>
      ) : (
        <Box gap={2}>
          <LabelledButton
            label={searchFormTexts('outward_date')}
            value={journeyState.departureSearchTime}
            onPress={open('outward')}
          />
          <LabelledButton
            label={searchFormTexts('return_date')}
            value={journeyState.returnSearchTime}
            onPress={open('return')}
          />
        </Box>
      )}
      <DepartureSelectionModal
        visible={isOpen}
        value={getDepartureToChange(journeyState, direction)}
        minimumDate={isReturn ? getMomentForDepartureSelection(journeyState.departureSearchTime) : undefined}
        onChange={(selection) => onJourneyStateChange(changeDeparture(journeyState, direction, selection))}
        onClose={() => setModal({ direction, isOpen: false })}
      />
    </>
  );
}

const getDepartureToChange = (journeyState: JourneyState, direction: Direction): DepartureSelection =>
  isSingleTripType(journeyState) || direction === 'outward'
    ? journeyState.departureSearchTime
    : journeyState.returnSearchTime;

/** Moves a return that would be before the way out. */
export function changeDeparture(
  state: JourneyState,
  direction: Direction,
  selection: DepartureSelection,
): JourneyState {
  if (isSingleTripType(state)) return { type: JourneyType.SingleTrip, departureSearchTime: selection };
  const [outward, back] =
    direction === 'outward' ? [selection, state.returnSearchTime] : [state.departureSearchTime, selection];
  const isInOrder = !getMomentForDepartureSelection(outward).isAfter(getMomentForDepartureSelection(back), 'minute');
  return {
    type: JourneyType.RoundTrip,
    departureSearchTime: outward,
    returnSearchTime: isInOrder ? back : { ...outward },
  };
}

interface LabelledButtonProps {
  label: string;
  value: DepartureSelection;
  onPress: () => void;
}

const LabelledButton = ({ label, value, onPress }: LabelledButtonProps) => (
  <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" gap={1}>
    <Text variant="sm" fontWeight="bold">
      {label}
    </Text>
    <DepartureSelectionButton value={value} onPress={onPress} />
  </Box>
);
