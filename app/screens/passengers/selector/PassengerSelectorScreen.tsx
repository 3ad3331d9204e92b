/*
 * Lets the user put together passengers and luggage, and hands the result over when the confirm
 * button is pressed. useEditedSelection holds the selection being edited and the functions that
 * change it, while the screen keeps two pieces of state about messages. Passengers are split into
 * fellow travellers and others for the separate lists, but the limit applies to both together.
 * Changes made in the lists go back through the hook, and the next render passes the new selection
 * down again.
 */
import { useState } from 'react';
import { Page } from '../../../components/layout/Page';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import type { Passenger } from '../../../travel/passengers/Passenger';
import type { SelectableCategoryType } from '../../../travel/passengers/PassengerCategory';
import {
  getSelectionErrorType,
  isFellowTraveller,
  maxNumberOfPassengers,
} from '../../../travel/passengers/passengerRules';
import { Addons } from './addons/Addons';
import { ConfirmButtonWithNudge } from './ConfirmButtonWithNudge';
import { MaxNumberOfPassengersReachedMessage } from './categories/MaxNumberOfPassengersReachedMessage';
import { PassengerCategories } from './categories/PassengerCategories';
import { Favorites } from './Favorites';
import { FellowTravellersList, SelectedFellowTravellersList } from './FellowTravellersList';
import { NavigationBarHeader } from './NavigationBarHeader';
import { passengerSelectorTexts } from './passengerSelectorTexts';
import { useEditedSelection } from './useEditedSelection';

/**
 * Both filters use the same test, so a passenger lands in exactly one list, the order is kept and
 * the two lengths add up to the total.
 */
const splitPassengersIntoFellowTravellersAndOther = (passengers: Passenger[]) => ({
  fellowTravellers: passengers.filter(isFellowTraveller),
  others: passengers.filter((passenger) => !isFellowTraveller(passenger)),
});

/** The choice of passengers and luggage. It takes effect when saved. */
export function PassengerSelectorScreen() {
  const navigation = useNavigation();
  const { passengers, addons, ...selection } = useEditedSelection();
  // Shared by the confirm button, which can set it, and the category rows, which read it to decide
  // whether a missing value may be pointed out.
  const [canShowError, setCanShowError] = useState(false);
  // The category row changed last, which decides where the limit message appears. It is undefined
  // at first and after adding from the fellow travellers list, so a full selection then shows the
  // message above the categories.
  const [lastSelectedPassengerCategory, setLastCategory] = useState<SelectableCategoryType>();
  const { fellowTravellers, others } = splitPassengersIntoFellowTravellersAndOther(passengers);
  // Counts fellow travellers as well: two of them and seven others make nine and fill the
  // selection.
  const isFull = passengers.length >= maxNumberOfPassengers;

  return (
    <Page
      isTopmost
      padding={3}
      header={<NavigationBarHeader title={passengerSelectorTexts('who_is_travelling')} />}
      footer={
        <ConfirmButtonWithNudge
          errorType={getSelectionErrorType(passengers, addons)}
          canShowError={canShowError}
          setCanShowError={setCanShowError}
          onPress={() => {
            // Confirming comes before leaving, so the choice is handed over while this screen is
            // still in front. There is no error check here; the button gets errorType and has to
            // hold the press back.
            selection.confirm();
            navigationToPreviousStack(navigation);
          }}
        />
      }
    >
      <FellowTravellersList
        selectedFellowTravellers={fellowTravellers}
        numberOfSelectedPassengers={passengers.length}
        maxNumberOfPassengers={maxNumberOfPassengers}
        onAddPassenger={(passenger) => {
          // Forgets the category row, so that if this passenger is the last one to fit, the
          // message isn't placed at a row the user didn't touch.
          setLastCategory(undefined);
          selection.addPassenger(passenger);
        }}
      />
      <SelectedFellowTravellersList
        selectedFellowTravellers={fellowTravellers}
        onRemovePassenger={selection.removePassenger}
      />
      {isFull && !lastSelectedPassengerCategory ? (
        <Box marginBottom={2}>
          <MaxNumberOfPassengersReachedMessage />
        </Box>
      ) : null}
      <PassengerCategories
        selectedPassengers={others}
        numberOfSelectedFellowTravellers={fellowTravellers.length}
        maxNumberOfPassengers={maxNumberOfPassengers}
        canShowError={canShowError}
        lastSelectedPassengerCategory={lastSelectedPassengerCategory}
        onAddPassenger={(passenger, category) => {
          // With one adult and seven seniors, adding another senior fills the selection. The
          // category is then set, so the general message stays away and PassengerCategories knows
          // which row to use.
          setLastCategory(category);
          selection.addPassenger(passenger);
        }}
        onUpdatePassenger={selection.updatePassenger}
        onRemovePassenger={(id, category) => {
          // A removal also counts as the latest change to a row, so the category is updated before
          // the passenger goes.
          setLastCategory(category);
          selection.removePassenger(id);
        }}
      />
      <Addons selectedAddons={addons} onAddAddon={selection.addAddon} onRemoveAddon={selection.removeAddon} />
      <Favorites />
    </Page>
  );
}
