import { useState } from 'react';
import { Box } from '../../../../design-system/Box';
import { ClosableAlert } from '../../../../design-system/ClosableAlert';
import { Radio, RadioGroup } from '../../../../design-system/RadioGroup';
import { StaticCard } from '../../../../design-system/StaticCard';
import { Text } from '../../../../design-system/Text';
import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';
import type { PlaceSelection } from '../../../../travel/offers/PlaceSelection';
import { bookingStackTexts } from '../bookingStackTexts';
import { getPlaceOnLeg } from '../state/accommodationQueries';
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
  const wishes = getPlaceOnLeg(accommodationStates, legId)?.wishes ?? [];
  const wish = wishes.find(({ optionType }) => optionType === placeSelection.type);
  const [isInfoVisible, setIsInfoVisible] = useState(isCompartmentChoice);

  const choose = (type: PlaceType) =>
    changeAccommodation(selectedAccommodation, {
      selectedPlaceOption: fromPlaceSelectionToSelectedPlaceOption(placeSelection.type, type),
    });

  return (
    <Box marginTop={2}>
      <StaticCard colorScheme="white">
        <Text variant="sm" fontWeight="bold" marginBottom={2}>
          {placeSelection.name}
        </Text>
        <RadioGroup
          name={placeSelection.name}
          flexDirection="column"
          value={wish?.selectedType ?? getInitialPlaceType(selectedAccommodation, placeSelection)}
          onChange={(type) => choose(type as PlaceType)}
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
