import type { LegMode } from '../../../travel/legs/LegMode';
import {
  getCategoriesOfSelectablePlace,
  getDisplayTextOfSelectablePlace,
  getExternalReferenceOfSelectablePlace,
  getPositionOfPlace,
  PlaceType,
  type Position,
  type SelectablePlace,
  type StopPlace,
} from '../../../travel/places/selectablePlace';
import { mapCategoryToPublicTransportMode } from './mapCategoryToPublicTransportMode';

/** A stop for the timetable. Its position may be unknown. */
export interface TimetablePlace extends Omit<StopPlace, 'position'> {
  position: Position | undefined;
}

/** Removes duplicates, because two categories can have the same mode. */
export function toStopPlace(place: SelectablePlace): TimetablePlace {
  const modes = getCategoriesOfSelectablePlace(place).map(mapCategoryToPublicTransportMode);
  return {
    type: PlaceType.StopPlace,
    name: getDisplayTextOfSelectablePlace(place),
    position: getPositionOfPlace(place),
    externalReferences: getExternalReferenceOfSelectablePlace(place),
    modes: [...new Set(modes.filter((mode): mode is LegMode => mode !== null))],
  };
}
