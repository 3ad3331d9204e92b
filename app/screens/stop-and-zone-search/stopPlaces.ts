import {
  type AutosuggestPlace,
  type PlaceDetails,
  PlaceType,
  type SelectablePlace,
  selectablePlacesAreEqual,
} from '../../travel/places/selectablePlace';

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

/** Without the one that stands in the other field. */
export const filterAlreadySelectedStop = <Place extends SelectablePlace>(
  places: Place[],
  selected?: SelectablePlace,
): Place[] => places.filter((place) => !selected || !selectablePlacesAreEqual(place, selected));
