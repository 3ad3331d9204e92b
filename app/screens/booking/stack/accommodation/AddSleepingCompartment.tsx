import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';
import { bookingStackTexts } from '../bookingStackTexts';
import { getNumberOfSleepingCompartmentsForAccommodation } from '../state/accommodationQueries';
import { useAccommodationState } from '../state/accommodationState';
import { SleepingCompartmentsCounter } from './SleepingCompartmentsCounter';
import { useChangeAccommodation } from './useChangeAccommodation';

interface AddSleepingCompartmentProps {
  selectedAccommodation: AccommodationOnLeg;
  legId: string;
}

/** The counter for compartments. Null for accommodation that isn't sold by the compartment. */
export function AddSleepingCompartment({ selectedAccommodation, legId }: AddSleepingCompartmentProps) {
  const { accommodationStates } = useAccommodationState();
  const changeAccommodation = useChangeAccommodation(legId);
  const count = getNumberOfSleepingCompartmentsForAccommodation(accommodationStates, legId);
  if (count === undefined) return null;
  const { minimum, maximum } = { minimum: 1, maximum: 1, ...selectedAccommodation.limit };
  const changeTo = (numberOfSleepingCompartments: number) =>
    changeAccommodation(selectedAccommodation, { numberOfSleepingCompartments });
  return (
    <Box marginTop={2} marginHorizontal={3}>
      <Text variant="sm" fontWeight="bold">
        {bookingStackTexts('add_sleeping_compartment')}
      </Text>
      <Text variant="sm" marginVertical={1}>
        {bookingStackTexts('add_sleeping_compartment_description')}
      </Text>
      <SleepingCompartmentsCounter
        count={count}
        minCount={minimum}
        maxCount={maximum}
        onDecrease={(current) => current !== minimum && changeTo(current - 1)}
        onIncrease={(current) => current !== maximum && changeTo(current + 1)}
      />
    </Box>
  );
}
