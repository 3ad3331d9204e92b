import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { AddOutline24Icon, SubtractOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import type { Passenger } from '../passenger/Passenger';
import { personnelPassengersAreTheSame } from '../passenger/passengerRules';
import { useFavoritePassengers, usePersonnelRightsPassengers } from '../planner-passengers/favoritePassengers';
import { passengerSelectorTexts as text } from './passengerSelectorTexts';

interface FellowTravellersListProps {
  selectedFellowTravellers: Passenger[];
  isFull: boolean;
  onAddPassenger: (passenger: Passenger) => void;
  onRemovePassenger: (id: string) => void;
}

/** People whom the traveller has saved: those that come along first, then those that may be added. */
export function FellowTravellersList({
  selectedFellowTravellers,
  isFull,
  onAddPassenger,
  onRemovePassenger,
}: FellowTravellersListProps) {
  const saved = useFavoritePassengers();
  const personnel = usePersonnelRightsPassengers();
  const known = [saved, personnel].flatMap((loadable) => (loadable.state === 'hasValue' ? loadable.contents : []));
  const offered = known.filter(
    (passenger) =>
      !selectedFellowTravellers.some(
        (selected) => selected.id === passenger.id || personnelPassengersAreTheSame(selected, passenger),
      ),
  );
  if (selectedFellowTravellers.length + offered.length === 0) return null;
  return (
    <Box gap={1} marginBottom={2}>
      <Text variant="md" fontWeight="bold" accessibilityRole="header">
        {text('fellow_travellers')}
      </Text>
      <Box flexDirection="row" flexWrap="wrap" gap={1}>
        {selectedFellowTravellers.map(({ id, displayName = '' }) => (
          <Button
            key={id}
            variant="secondary"
            size="sm"
            rightIcon={<SubtractOutline24Icon />}
            accessibilityLabel={`${text('accessibility_label_remove')} ${displayName}`}
            onPress={() => onRemovePassenger(id)}
          >
            {displayName}
          </Button>
        ))}
        {offered.map((passenger) => (
          <Button
            key={passenger.id}
            variant="tertiary"
            size="sm"
            isDisabled={isFull}
            rightIcon={<AddOutline24Icon />}
            accessibilityLabel={`${text('accessibility_label_add')} ${passenger.displayName ?? ''}`}
            onPress={() => onAddPassenger(passenger)}
          >
            {passenger.displayName}
          </Button>
        ))}
      </Box>
    </Box>
  );
}
