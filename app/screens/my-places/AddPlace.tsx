import { FramedInput } from '../../components/fields/FramedInput';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { type AutosuggestPlace, isAutosuggestPlace } from '../../travel/places/selectablePlace';
import {
  getTitleFromType,
  getUserPlaceTypeFromAutosuggestPlace,
  UserPlaceType,
} from '../../travel/places/userPlaceTitles';
import { getTitleOrName } from './getTitleOrName';
import type { PlaceInputProps } from './MyPlacesScreenState';
import { MyPlacesSearchField } from './MyPlacesSearchField';
import { myPlacesTexts as text } from './myPlacesTexts';

interface AddPlaceProps extends PlaceInputProps {
  onPlaceAdded: (place: AutosuggestPlace, title: string, type: UserPlaceType) => void;
  /** Home and work keep their type and title. Other places get the type of the search result. */
  type?: UserPlaceType;
  isSaveButtonLoading: boolean;
}

export function AddPlace({
  input,
  onEdit,
  onPlaceAdded,
  type = UserPlaceType.CUSTOM,
  isSaveButtonLoading,
}: AddPlaceProps) {
  const place = input.place && isAutosuggestPlace(input.place) ? input.place : undefined;
  const fixedTitle = getTitleFromType(type);
  const add = (chosen: AutosuggestPlace) => {
    if (fixedTitle) onPlaceAdded(chosen, fixedTitle, type);
    else onPlaceAdded(chosen, getTitleOrName(input.title, chosen), getUserPlaceTypeFromAutosuggestPlace(chosen));
  };
  return (
    <Box gap={2} flexShrink={1}>
      <MyPlacesSearchField input={input} onEdit={onEdit} />
      {place && !fixedTitle ? (
        <FramedInput
          label={text('name_for_place')}
          value={input.title}
          onChange={(title) => onEdit({ title })}
          autoFocus
        />
      ) : null}
      {place ? (
        <Button variant="primary" size="lg" isLoading={isSaveButtonLoading} onPress={() => add(place)}>
          {text('add')}
        </Button>
      ) : null}
    </Box>
  );
}
