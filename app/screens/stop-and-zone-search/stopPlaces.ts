import {
  type AutosuggestPlace,
  getDisplayTextOfSelectablePlace,
  type NearbyPlace,
  type PlaceDetails,
  PlaceType,
  type SelectablePlace,
  selectablePlacesAreEqual,
} from '../../travel/places/selectablePlace';
import { stopSearchTexts } from './stopSearchTexts';

/** Converts a place to the same form, whichever list it was chosen from. */
export const mapPlaceToAutoSuggest = ({
  id,
  categories,
  name,
  shortDescription,
  externalReferences,
}: PlaceDetails): AutosuggestPlace => ({
  type: PlaceType.AutosuggestPlace,
  id,
  categories,
  name,
  shortDescription,
  externalReferences,
  position: { latitude: 0, longitude: 0 },
});

/** The nearest stop, shown as the traveller's position. */
export const toMyPosition = (stop: NearbyPlace) => ({
  ...stop,
  name: stopSearchTexts('my_position'),
  stopName: stop.name,
});

/** The stop's real name, even if the field shows "My position". */
export const getStopName = (place: SelectablePlace): string =>
  'stopName' in place && typeof place.stopName === 'string' ? place.stopName : getDisplayTextOfSelectablePlace(place);

/** Leaves out the place that is selected in the other field. */
export const filterAlreadySelectedStop = <Place extends SelectablePlace>(
  places: Place[],
  selected?: SelectablePlace,
): Place[] => places.filter((place) => !selected || !selectablePlacesAreEqual(place, selected));
