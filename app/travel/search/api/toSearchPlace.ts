import {
  getPositionOfSelectablePlace,
  isCurrentPosition,
  mapSelectablePlaceToSearchQuery,
  PlaceType,
  type SelectablePlace,
} from '../../places/selectablePlace';
import type { SearchPlace } from './fetchTravelSuggestions';

/** Finds out where the device is, when that is the place. */
export async function toSearchPlace(place: SelectablePlace): Promise<SearchPlace> {
  const position = isCurrentPosition(place) && (await getPositionOfSelectablePlace(place));
  return mapSelectablePlaceToSearchQuery(position ? { type: PlaceType.CurrentPositionCoordinates, position } : place);
}
