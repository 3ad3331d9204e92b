import type { AutosuggestPlace, UserPlace } from '../../travel/places/selectablePlace';
import type { UserPlaceType } from '../../travel/places/userPlaceTitles';

/** The form that is open on top of the list. */
export type MyPlacesScreenState =
  | { type: 'hidden' }
  /** Home or work, or "custom" for any other place. */
  | { type: 'add-place'; placeTypeToAdd: UserPlaceType }
  | { type: 'change-place'; placeToChange: UserPlace };

export const hidden: MyPlacesScreenState = { type: 'hidden' };

/** What the form contains. */
export interface PlaceInput {
  query: string;
  /** Undefined while the typed text has no selected place. */
  place: UserPlace | AutosuggestPlace | undefined;
  title: string;
}

export interface PlaceInputProps {
  input: PlaceInput;
  onEdit: (change: Partial<PlaceInput>) => void;
}

export function getInitialInput(state: MyPlacesScreenState): PlaceInput {
  if (state.type !== 'change-place') return { query: '', place: undefined, title: '' };
  const { placeToChange } = state;
  return { query: placeToChange.name, place: placeToChange, title: placeToChange.title };
}
