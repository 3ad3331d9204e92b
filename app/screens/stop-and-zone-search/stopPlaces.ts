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

/** Whichever list a place was picked from, it is the same place. */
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

/** The nearest stop, as the place where the traveller is. */
export const toMyPosition = (stop: NearbyPlace) => ({
  ...stop,
  name: stopSearchTexts('my_position'),
  stopName: stop.name,
});

/** The stop's own name, also where the field says that the traveller is there. */
export const getStopName = (place: SelectablePlace): string =>
  'stopName' in place && typeof place.stopName === 'string' ? place.stopName : getDisplayTextOfSelectablePlace(place);

/** Without the one that stands in the other field. */
export const filterAlreadySelectedStop = <Place extends SelectablePlace>(
  places: Place[],
  selected?: SelectablePlace,
): Place[] => places.filter((place) => !selected || !selectablePlacesAreEqual(place, selected));
