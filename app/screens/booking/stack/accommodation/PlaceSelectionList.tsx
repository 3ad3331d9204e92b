import { useState } from 'react';
import { Box } from '../../../../design-system/Box';
import { ClosableAlert } from '../../../../design-system/ClosableAlert';
import { Radio, RadioGroup } from '../../../../design-system/RadioGroup';
import { StaticCard } from '../../../../design-system/StaticCard';
import { Text } from '../../../../design-system/Text';
import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';
import { PlacePropertyType, type PlaceSelection } from '../../../../travel/offers/PlaceSelection';
import { reservedSeatTexts } from '../../summary/reservedSeats';
import { getAccommodationStateOnLeg, isUpdatingAccommodationOnLeg } from '../state/accommodationQueries';
import { useAccommodationState } from '../state/accommodationState';
import {
  fromPlaceSelectionToSelectedPlaceOption,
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
  const [selectedType, setSelectedType] = useState<PlaceType | undefined>(
    isCompartmentChoice ? undefined : PlacePropertyType.UNSPECIFIED_SEATING,
  );
  const [isInfoVisible, setIsInfoVisible] = useState(isCompartmentChoice);

  const choose = (type: PlaceType) => {
    setSelectedType(type);
    if (getAccommodationStateOnLeg(accommodationStates, legId)?.type !== 'selected') return;
    changeAccommodation(selectedAccommodation, {
      selectedPlaceOption: fromPlaceSelectionToSelectedPlaceOption(placeSelection.type, type),
    });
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
          value={selectedType}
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
          {reservedSeatTexts('place_selection_for_bed_in_sleep_compartment_info')}
        </ClosableAlert>
      )}
    </Box>
  );
}
