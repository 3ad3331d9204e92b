import {
  getPositionOfSelectablePlace,
  isCurrentPosition,
  mapSelectablePlaceToSearchQuery,
  PlaceType,
  type SelectablePlace,
} from '../../places/selectablePlace';
import type { SearchPlace } from './fetchTravelSuggestions';

/** Locates the device if the place is the current position. */
export async function toSearchPlace(place: SelectablePlace): Promise<SearchPlace> {
  const position = isCurrentPosition(place) && (await getPositionOfSelectablePlace(place));
  return mapSelectablePlaceToSearchQuery(position ? { type: PlaceType.CurrentPositionCoordinates, position } : place);
}
