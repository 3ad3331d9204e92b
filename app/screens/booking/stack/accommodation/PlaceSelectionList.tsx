import { useState } from 'react';
import { Box } from '../../../../design-system/Box';
import { ClosableAlert } from '../../../../design-system/ClosableAlert';
import { Radio, RadioGroup } from '../../../../design-system/RadioGroup';
import { StaticCard } from '../../../../design-system/StaticCard';
import { Text } from '../../../../design-system/Text';
import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';
import type { PlaceSelection } from '../../../../travel/offers/PlaceSelection';
import { bookingStackTexts } from '../bookingStackTexts';
import { getAccommodationStateOnLeg, isUpdatingAccommodationOnLeg } from '../state/accommodationQueries';
import { useAccommodationState } from '../state/accommodationState';
import {
  fromPlaceSelectionToSelectedPlaceOption,
  getInitialPlaceType,
  isSelectingCompartmentTypeForBedInSleepCompartment,
} from '../state/placeSelection';
import { useChangeAccommodation } from './useChangeAccommodation';

interface PlaceSelectionListProps {
  legId: string;
  placeSelection: PlaceSelection;
  selectedAccommodation: AccommodationOnLeg;
}

type PlaceType = PlaceSelection['selectedPlace']['type'];

export function PlaceSelectionList({ legId, placeSelection, selectedAccommodation }: PlaceSelectionListProps) {
  const isCompartmentChoice = isSelectingCompartmentTypeForBedInSleepCompartment(selectedAccommodation, placeSelection);
  const { accommodationStates } = useAccommodationState();
  const changeAccommodation = useChangeAccommodation(legId);
  const state = getAccommodationStateOnLeg(accommodationStates, legId);
  const wishes =
    state?.type === 'selected' && state.accommodation.name === selectedAccommodation.name ? state.wishes : [];
  const wish = wishes.find(({ optionType }) => optionType === placeSelection.type);
  const [pressedType, setPressedType] = useState<PlaceType>();
  const [isInfoVisible, setIsInfoVisible] = useState(isCompartmentChoice);

  /** Shown at once; one that fails goes back to what the order holds. */
  const choose = async (type: PlaceType) => {
    setPressedType(type);
    if (state?.type !== 'selected') return;
    await changeAccommodation(selectedAccommodation, {
      selectedPlaceOption: fromPlaceSelectionToSelectedPlaceOption(placeSelection.type, type),
    });
    setPressedType(undefined);
  };

  return (
    <Box marginTop={2}>
      <StaticCard colorScheme="white">
        <Text variant="sm" fontWeight="bold" marginBottom={2}>
          {placeSelection.name}
        </Text>
        <RadioGroup
          name={placeSelection.name}
          flexDirection="column"
          value={pressedType ?? wish?.selectedType ?? getInitialPlaceType(selectedAccommodation, placeSelection)}
          onChange={(type) => choose(type as PlaceType)}
          isDisabled={isUpdatingAccommodationOnLeg(accommodationStates, legId)}
        >
          {placeSelection.availablePlaces.map(({ type, name }) => (
            <Radio key={type} value={type}>
              <Text variant="sm">{name}</Text>
            </Radio>
          ))}
        </RadioGroup>
      </StaticCard>
      {isInfoVisible && (
        <ClosableAlert variant="info" marginTop={2} onClose={() => setIsInfoVisible(false)}>
          {bookingStackTexts('place_selection_for_bed_in_sleep_compartment_info')}
        </ClosableAlert>
      )}
    </Box>
  );
}
