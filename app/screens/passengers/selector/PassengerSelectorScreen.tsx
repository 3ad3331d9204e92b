import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { AppHeader, AppHeaderTitle } from '../../../design-system/AppHeader';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { Text } from '../../../design-system/Text';
import { AddonType, addonTypes, countAddonOccurrence } from '../passenger/AddonType';
import type { Passenger } from '../passenger/Passenger';
import { commonPassengerCategoryTypes, discountPassengerCategoryTypes } from '../passenger/PassengerCategory';
import {
  getSelectionErrorType,
  InputErrorType,
  maxNumberOfPassengers,
  passengerIsPersonnelTicketCategoryHolder,
} from '../passenger/passengerRules';
import { getAddonDescriptionFromType } from '../passenger/passengerTexts';
import { passengersTravelPlannerAtom } from '../planner-passengers/passengersTravelPlannerAtom';
import { useUpdateTravelPlannerPassengers } from '../planner-passengers/useTravelPlannerPassengers';
import { PassengerCategoryItem } from './categories/PassengerCategoryItem';
import { FellowTravellersList } from './FellowTravellersList';
import { passengerSelectorTexts as text } from './passengerSelectorTexts';
import { SelectorRow } from './SelectorRow';

const errorKeys = {
  [InputErrorType.MISSING_AGE]: 'missing_age_error',
  [InputErrorType.TOO_MANY_ADDONS]: 'too_many_addons_error',
  [InputErrorType.TOO_MANY_PASSENGERS]: 'too_many_passengers_error',
  [InputErrorType.NO_PASSENGERS_SELECTED]: 'no_passengers_selected_error',
  [InputErrorType.CHILDREN_UNDER_6_CANNOT_TRAVEL_ALONE]: 'children_under_6_cannot_travel_alone',
} as const;

const isFellowTraveller = (passenger: Passenger) =>
  passenger.isSavedTraveller === true || passengerIsPersonnelTicketCategoryHolder(passenger);

/** Who travels, and with what. The selection counts once it is saved. */
export function PassengerSelectorScreen() {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const stored = useAtomValue(passengersTravelPlannerAtom);
  const { setPassengers: storePassengers, setAddons: storeAddons } = useUpdateTravelPlannerPassengers();
  const [passengers, setPassengers] = useState(stored.passengers);
  const [addons, setAddons] = useState(stored.addons);
  const [canShowError, setCanShowError] = useState(false);
  const errorType = getSelectionErrorType(passengers, addons);

  const add = (passenger: Passenger) => setPassengers([...passengers, passenger]);
  const remove = (id: string) => setPassengers(passengers.filter((passenger) => passenger.id !== id));
  const update = (changed: Passenger) =>
    setPassengers(passengers.map((passenger) => (passenger.id === changed.id ? changed : passenger)));
  const changeAddon = (type: AddonType, wanted: number) => {
    if (wanted > countAddonOccurrence(addons, type)) setAddons([...addons, type]);
    else setAddons(addons.toSpliced(addons.indexOf(type), 1));
  };
  const save = () => {
    setCanShowError(errorType !== undefined);
    if (errorType) return;
    if (passengers !== stored.passengers) storePassengers(passengers);
    if (addons !== stored.addons) storeAddons(addons);
    navigation.goBack();
  };

  const others = passengers.filter((passenger) => !isFellowTraveller(passenger));
  const numberOfFreePlaces = Math.max(0, maxNumberOfPassengers - passengers.length);
  return (
    <Box flex={1} backgroundColor="lightGrey">
      <AppHeader onGoBack={navigation.goBack}>
        <AppHeaderTitle variant="lg" heading={text('who_is_travelling')} />
      </AppHeader>
      <ScrollView keyboardShouldPersistTaps="handled">
        <Box padding={3} gap={1}>
          <FellowTravellersList
            selectedFellowTravellers={passengers.filter(isFellowTraveller)}
            isFull={numberOfFreePlaces === 0}
            onAddPassenger={add}
            onRemovePassenger={remove}
          />
          {numberOfFreePlaces === 0 && (
            <StaticAlert variant="info">
              {text('max_number_of_passengers_selected_info')(maxNumberOfPassengers)}
            </StaticAlert>
          )}
          {[...commonPassengerCategoryTypes, ...discountPassengerCategoryTypes].map((type) => (
            <PassengerCategoryItem
              key={type}
              categoryType={type}
              selectedPassengersInCategory={others.filter(({ categories }) => categories[0]?.type === type)}
              numberOfFreePlaces={numberOfFreePlaces}
              canShowError={canShowError}
              onAddPassenger={add}
              onUpdatePassenger={update}
              onRemovePassenger={remove}
            />
          ))}
          <Text variant="md" fontWeight="bold" marginTop={2} accessibilityRole="header">
            {text('addons')}
          </Text>
          {addonTypes.map((type) => (
            <SelectorRow
              key={type}
              name={type === AddonType.BICYCLE ? text('bicycle_on_train') : getAddonDescriptionFromType(type)}
              count={countAddonOccurrence(addons, type)}
              onChange={(wanted) => changeAddon(type, wanted)}
            >
              {type === AddonType.BICYCLE && (
                <Text variant="sm" marginTop={1}>
                  {text('additional_info_bicycle')}
                </Text>
              )}
            </SelectorRow>
          ))}
        </Box>
      </ScrollView>
      <Box padding={3} backgroundColor="white" gap={1} style={{ paddingBottom: bottom + 18 }}>
        {canShowError && errorType && <StaticAlert variant="error">{text(errorKeys[errorType])}</StaticAlert>}
        <Button variant="primary" size="lg" onPress={save}>
          {text('save')}
        </Button>
      </Box>
    </Box>
  );
}
