import { useState } from 'react';
import { ButtonPair } from '../../components/buttons/ButtonPair';
import { FramedInput } from '../../components/fields/FramedInput';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import type { AutosuggestPlace, UserPlace } from '../../travel/places/selectablePlace';
import { isHomeOrWork } from '../../travel/places/userPlaceTitles';
import { getTitleOrName } from './getTitleOrName';
import { MyPlacesSearchField } from './MyPlacesSearchField';
import { myPlacesTexts as text } from './myPlacesTexts';

interface ChangePlaceProps {
  place: UserPlace;
  onPlaceChanged: (place: UserPlace, newPlace: AutosuggestPlace | undefined, title: string) => void;
  isSaveButtonLoading: boolean;
  onClose: () => void;
  onDelete: () => void;
}

export function ChangePlace({ place, onPlaceChanged, isSaveButtonLoading, onClose, onDelete }: ChangePlaceProps) {
  const [newPlace, setNewPlace] = useState<AutosuggestPlace>();
  const [title, setTitle] = useState(place.title);
  const hasFixedTitle = isHomeOrWork(place);
  const save = () => {
    if (newPlace || title !== place.title) onPlaceChanged(place, newPlace, getTitleOrName(title, newPlace ?? place));
    else onClose();
  };
  return (
    <Box gap={2} flexShrink={1}>
      <MyPlacesSearchField
        value={place}
        onPlaceSelected={setNewPlace}
        isPlaceSelected={newPlace !== undefined}
        onPlaceChangedAfterSelection={() => setNewPlace(undefined)}
        autofocus={hasFixedTitle}
      />
      {hasFixedTitle ? null : <FramedInput label={text('name_for_place')} value={title} onChange={setTitle} />}
      <DeleteAndSaveButtons title={title} isSaveButtonLoading={isSaveButtonLoading} onDelete={onDelete} onSave={save} />
    </Box>
  );
}

interface DeleteAndSaveButtonsProps {
  title: string;
  isSaveButtonLoading: boolean;
  onDelete: () => void;
  onSave: () => void;
}

const DeleteAndSaveButtons = ({ title, isSaveButtonLoading, onDelete, onSave }: DeleteAndSaveButtonsProps) => (
  <ButtonPair>
    <Button
      variant="secondary"
      size="lg"
      accessibilityLabel={`${text('delete_accessibility')}: ${title}`}
      onPress={onDelete}
    >
      {text('delete')}
    </Button>
    <Button
      variant="primary"
      size="lg"
      isLoading={isSaveButtonLoading}
      accessibilityLabel={`${text('save')}. ${text('change_accessibility')}: ${title}`}
      onPress={onSave}
    >
      {text('save')}
    </Button>
  </ButtonPair>
);
