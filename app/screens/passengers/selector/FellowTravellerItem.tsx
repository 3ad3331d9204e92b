/*
 * Draws a fellow traveller as a row in the passenger selector, in one version for adding and one
 * for removing. Both share the same layout and text, and differ in icons and in what can be
 * pressed. In the first the whole row is the button, in the second just the minus icon is. Neither
 * keeps state, so a press changes nothing until the parent moves the passenger from one list to
 * the other.
 */
import type { ReactElement } from 'react';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { IconButton } from '../../../design-system/IconButton';
import {
  AddOutline24Icon,
  FavouriteFill24Icon,
  FavouriteOutline24Icon,
  SubtractOutline24Icon,
} from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import type { Passenger } from '../../../travel/passengers/Passenger';
import { isPersonnelTicketCategory } from '../../../travel/passengers/passengerRules';
import { passengerSelectorTexts as text } from './passengerSelectorTexts';
import { SelectorFrame } from './SelectorFrame';

/**
 * Adds the type of contract for holders of personnel tickets: a name with the contract "ABC"
 * becomes "Name, abc". The first matching category decides. The accessibility labels use the same
 * text, so they match what is on screen.
 */
function getRowText({ displayName = '', categories }: Passenger): string {
  const right = categories.find(isPersonnelTicketCategory);
  return right ? `${displayName}, ${right.typeOfContract.toLowerCase()}` : displayName;
}

interface RowProps {
  passenger: Passenger;
  leftIcon: ReactElement;
  rightIcon: ReactElement;
}

/**
 * Has no press handling of its own, so that it can lie inside a button or contain one.
 */
const Row = ({ passenger, leftIcon, rightIcon }: RowProps) => (
  <SelectorFrame>
    <Box flexDirection="row" alignItems="center" gap={1}>
      {leftIcon}
      <Text variant="md" flex={1}>
        {getRowText(passenger)}
      </Text>
      {rightIcon}
    </Box>
  </SelectorFrame>
);

interface FellowTravellerItemProps {
  passenger: Passenger;
  onAddPassenger: (passenger: Passenger) => void;
  /**
   * A yes or no, not a number: true means that there is no room for more. The row then ignores
   * presses, is announced as disabled and gets a grey plus icon.
   */
  maxNumberOfPassengersSelected: boolean;
}

/** A fellow traveller who can be added. */
export const FellowTravellerItem = ({
  passenger,
  onAddPassenger,
  maxNumberOfPassengersSelected,
}: FellowTravellerItemProps) => (
  <PressArea
    feedback="dim"
    radius="sm"
    accessibilityRole="button"
    accessibilityLabel={`${text('accessibility_label_add')} ${getRowText(passenger)}`}
    accessibilityState={{ disabled: maxNumberOfPassengersSelected }}
    isDisabled={maxNumberOfPassengersSelected}
    onPress={() => onAddPassenger(passenger)}
  >
    <Row
      passenger={passenger}
      leftIcon={<FavouriteOutline24Icon />}
      rightIcon={<AddOutline24Icon color={maxNumberOfPassengersSelected ? 'steel' : 'primaryGreen'} />}
    />
  </PressArea>
);

interface AddedFellowTravellerItemProps {
  passenger: Passenger;
  /**
   * Gets the ID alone, while adding hands over the whole passenger, which the parent doesn't have
   * in its selection yet.
   */
  onRemovePassenger: (id: string) => void;
}

/** A fellow traveller who has been added. */
export const AddedFellowTravellerItem = ({ passenger, onRemovePassenger }: AddedFellowTravellerItemProps) => (
  <Row
    passenger={passenger}
    leftIcon={<FavouriteFill24Icon />}
    rightIcon={
      <IconButton
        variant="ghost"
        size="xs"
        icon={<SubtractOutline24Icon color="primaryGreen" />}
        accessibilityLabel={`${text('accessibility_label_remove')} ${getRowText(passenger)}`}
        onPress={() => onRemovePassenger(passenger.id)}
      />
    }
  />
);
