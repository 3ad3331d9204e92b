/*
 * Lists the people who can be added to a journey and, in a separate component, those who have
 * been. The offers come from two sources, the saved travellers and the holders of personnel
 * tickets, and each source is filtered against the current selection. A press goes through
 * analytics and then to the parent, which owns the selection; once it changes, the filters take
 * the person out of the offers. Saved travellers with incomplete details are offered as well, but
 * a press on them opens their form.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import { hasValue, isLoading } from '../../../core/remoteData/LocalLoadable';
import type { Loadable } from '../../../core/state/useLoadable';
import { Box } from '../../../design-system/Box';
import { IconButton } from '../../../design-system/IconButton';
import { SettingsX2Outline24Icon } from '../../../design-system/icons';
import { ColorSpinner } from '../../../design-system/Spinners';
import { Text } from '../../../design-system/Text';
import type { Passenger } from '../../../travel/passengers/Passenger';
import { isValidPassenger, personnelPassengersAreTheSame } from '../../../travel/passengers/passengerRules';
import { useFavoritePassengers, usePersonnelRightsPassengers } from '../saved-travellers/savedTravellers';
import { AddedFellowTravellerItem, FellowTravellerItem } from './FellowTravellerItem';
import { openFamilyAndFriends, openSavedTraveller } from './openFamilyAndFriends';
import { passengerSelectorEvents } from './passengerSelectorEvents';
import { passengerSelectorTexts as text } from './passengerSelectorTexts';

interface FellowTravellersListProps {
  onAddPassenger: (passenger: Passenger) => void;
  selectedFellowTravellers: Passenger[];
  /**
   * Given separately from selectedFellowTravellers, and compared with the maximum in place of that
   * list's length.
   */
  numberOfSelectedPassengers: number;
  maxNumberOfPassengers: number;
}

/** Saved travellers and holders of personnel tickets who haven't been added yet. */
export function FellowTravellersList({
  onAddPassenger,
  selectedFellowTravellers: selected,
  numberOfSelectedPassengers,
  maxNumberOfPassengers,
}: FellowTravellersListProps) {
  const navigation = useNavigation();
  const favorites = useFavoritePassengers();
  const rights = usePersonnelRightsPassengers();
  // Saved travellers are matched by ID, while the ticket holders below have a comparison of their
  // own. Incomplete ones are kept here, unlike among the holders, because their details can be
  // filled in.
  const offeredFavorites = getContents(favorites).filter(({ id }) => !selected.some((other) => other.id === id));
  // Holders without a contract are left out: they have nothing to travel on and can't be identified.
  const offeredHolders = getContents(rights).filter(
    (holder) => isValidPassenger(holder) && !selected.some((other) => personnelPassengersAreTheSame(holder, other)),
  );
  // Decides on both the heading and the margin, so an empty list takes up no space for them. The
  // spinner is independent of this and can show without a heading.
  const hasOffers = offeredFavorites.length + offeredHolders.length > 0;
  // With a maximum of 9, the rows are disabled from 9 selected passengers on. A count above the
  // maximum, as after a lowered limit, is covered as well.
  const isFull = numberOfSelectedPassengers >= maxNumberOfPassengers;
  return (
    <Box gap={1} marginBottom={hasOffers ? 4 : 0}>
      {hasOffers ? <FellowTravellersHeading /> : null}
      <SavedPassengersList
        passengers={offeredFavorites}
        maxNumberOfPassengersSelected={isFull}
        // A missing category or age can't be entered here, so the form for it opens.
        onAddPassenger={(passenger) =>
          isValidPassenger(passenger) ? onAddPassenger(passenger) : openSavedTraveller(navigation, passenger)
        }
      />
      <PersonnelTicketList
        passengers={offeredHolders}
        maxNumberOfPassengersSelected={isFull}
        onAddPassenger={onAddPassenger}
      />
      {isLoading(favorites) || isLoading(rights) ? (
        <Box alignItems="center">
          <ColorSpinner height={30} />
        </Box>
      ) : null}
    </Box>
  );
}

interface OfferedPassengersProps {
  passengers: Passenger[];
  maxNumberOfPassengersSelected: boolean;
  onAddPassenger: (passenger: Passenger) => void;
}

/**
 * Differs from PersonnelTicketList in the event that is reported when a row is pressed.
 */
const SavedPassengersList = (props: OfferedPassengersProps) => (
  <OfferedPassengers track={passengerSelectorEvents.PASSENGER_SELECTOR_FAVORITE_ADDED} {...props} />
);

const PersonnelTicketList = (props: OfferedPassengersProps) => (
  <OfferedPassengers track={passengerSelectorEvents.PASSENGER_SELECTOR_PERSONNEL_ADDED} {...props} />
);

/**
 * Takes track and onAddPassenger out of the props and joins them in one handler. What is left for
 * the spread is maxNumberOfPassengersSelected, so it can't overwrite that handler although it
 * comes last. The IDs serve as keys and must be unique within each group.
 */
const OfferedPassengers = ({
  passengers,
  track,
  onAddPassenger,
  ...props
}: OfferedPassengersProps & { track: () => void }) =>
  passengers.map((passenger) => (
    <FellowTravellerItem
      key={passenger.id}
      passenger={passenger}
      onAddPassenger={() => {
        track();
        onAddPassenger(passenger);
      }}
      {...props}
    />
  ));

/**
 * Loading and failure both count as an empty list. One source can therefore be offered while the
 * other is still loading or has failed.
 */
const getContents = (loadable: Loadable<Passenger[]>): Passenger[] => (hasValue(loadable) ? loadable.contents : []);

/**
 * The button for managing saved travellers belongs to the heading, so it disappears with it when
 * there is nobody to offer.
 */
function FellowTravellersHeading() {
  const navigation = useNavigation();
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between">
      <Text variant="md" flexShrink={1} fontWeight="bold" accessibilityRole="header">
        {`${text('fellow_travellers')}: `}
      </Text>
      <IconButton
        variant="ghost"
        size="xs"
        icon={<SettingsX2Outline24Icon />}
        accessibilityLabel={text('go_to_family_and_friends')}
        onPress={() => openFamilyAndFriends(navigation)}
      />
    </Box>
  );
}

interface SelectedFellowTravellersListProps {
  selectedFellowTravellers: Passenger[];
  onRemovePassenger: (id: string) => void;
}

/**
 * Renders nothing for an empty selection, which also avoids the box's bottom margin.
 */
export const SelectedFellowTravellersList = ({
  selectedFellowTravellers,
  onRemovePassenger,
}: SelectedFellowTravellersListProps) =>
  selectedFellowTravellers.length === 0 ? null : (
    <Box gap={1} marginBottom={2}>
      {selectedFellowTravellers.map((passenger) => (
        <AddedFellowTravellerItem key={passenger.id} passenger={passenger} onRemovePassenger={onRemovePassenger} />
      ))}
    </Box>
  );
