import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';
import { OptionType, PlacePropertyType, type PlaceSelection } from '../../../../travel/offers/PlaceSelection';

/** One wish about a place, as the backend takes it. */
export interface SelectedPlaceOption {
  optionType: PlaceSelection['type'];
  selectedType: PlaceSelection['selectedPlace']['type'];
}

export const fromPlaceSelectionToSelectedPlaceOption = (
  optionType: SelectedPlaceOption['optionType'],
  selectedType: SelectedPlaceOption['selectedType'],
): SelectedPlaceOption => ({ optionType, selectedType });

export const isOnlyUnspecifiedSeatingAvailable = (places: PlaceSelection['availablePlaces']): boolean =>
  places.every(({ type }) => type === PlacePropertyType.UNSPECIFIED_SEATING);

export const isPlaceSelectionRequired = ({ availablePlaceSelections = [] }: AccommodationOnLeg): boolean =>
  availablePlaceSelections.some(({ optional }) => !optional);

const BEDS_IN_COMPARTMENTS = [
  'SECOND_CLASS_BED_IN_SMALL_SLEEP_COMPARTMENT',
  'SECOND_CLASS_BED_IN_LARGE_SLEEP_COMPARTMENT',
];

export const isSelectingCompartmentTypeForBedInSleepCompartment = (
  { accommodationType }: AccommodationOnLeg,
  { type }: PlaceSelection,
): boolean => BEDS_IN_COMPARTMENTS.includes(accommodationType) && type === OptionType.COMPARTMENT_TYPE;
