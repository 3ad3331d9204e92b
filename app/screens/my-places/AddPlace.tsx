import { useState } from 'react';
import { FramedInput } from '../../components/fields/FramedInput';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import type { AutosuggestPlace } from '../../travel/places/selectablePlace';
import {
  getTitleFromType,
  getUserPlaceTypeFromAutosuggestPlace,
  UserPlaceType,
} from '../../travel/places/userPlaceTitles';
import { getTitleOrName } from './getTitleOrName';
import { MyPlacesSearchField } from './MyPlacesSearchField';
import { myPlacesTexts as text } from './myPlacesTexts';

interface AddPlaceProps {
  onPlaceAdded: (place: AutosuggestPlace, title: string, type: UserPlaceType) => void;
  /** Home and work keep their type and title. Other places get the type of the search result. */
  type?: UserPlaceType;
  isSaveButtonLoading: boolean;
}

export function AddPlace({ onPlaceAdded, type = UserPlaceType.CUSTOM, isSaveButtonLoading }: AddPlaceProps) {
  const [place, setPlace] = useState<AutosuggestPlace>();
  const [nickname, setNickname] = useState('');
  const fixedTitle = getTitleFromType(type);
  const add = (chosen: AutosuggestPlace) => {
    if (fixedTitle) onPlaceAdded(chosen, fixedTitle, type);
    else onPlaceAdded(chosen, getTitleOrName(nickname, chosen), getUserPlaceTypeFromAutosuggestPlace(chosen));
  };
  return (
    <Box gap={2} flexShrink={1}>
      <MyPlacesSearchField
        onPlaceSelected={setPlace}
        isPlaceSelected={place !== undefined}
        onPlaceChangedAfterSelection={() => setPlace(undefined)}
      />
      {place && !fixedTitle ? (
        <FramedInput label={text('name_for_place')} value={nickname} onChange={setNickname} autoFocus />
      ) : null}
      {place ? (
        <Button variant="primary" size="lg" isLoading={isSaveButtonLoading} onPress={() => add(place)}>
          {text('add')}
        </Button>
      ) : null}
    </Box>
  );
}
