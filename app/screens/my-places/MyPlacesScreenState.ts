import type { UserPlace } from '../../travel/places/selectablePlace';
import type { UserPlaceType } from '../../travel/places/userPlaceTitles';

/** What stands over the list of saved places. */
export type MyPlacesScreenState =
  | { type: 'hidden' }
  /** Home, work, or "custom" for any other place. */
  | { type: 'add-place'; placeTypeToAdd: UserPlaceType }
  | { type: 'change-place'; placeToChange: UserPlace };

export const hidden: MyPlacesScreenState = { type: 'hidden' };
