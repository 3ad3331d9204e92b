import type { UserPlace } from '../../travel/places/selectablePlace';
import type { UserPlaceType } from '../../travel/places/userPlaceTitles';

/** The form that is open on top of the list. */
export type MyPlacesScreenState =
  | { type: 'hidden' }
  /** Home or work, or "custom" for any other place. */
  | { type: 'add-place'; placeTypeToAdd: UserPlaceType }
  | { type: 'change-place'; placeToChange: UserPlace };

export const hidden: MyPlacesScreenState = { type: 'hidden' };
