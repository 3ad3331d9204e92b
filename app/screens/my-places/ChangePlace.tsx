import { useState } from 'react';
import { ButtonPair } from '../../components/buttons/ButtonPair';
import { WhyDisabled } from '../../components/buttons/WhyDisabled';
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
  onPlaceChanged: (place: UserPlace, newPlace: UserPlace | AutosuggestPlace, title: string) => void;
  isSaveButtonLoading: boolean;
  onClose: () => void;
  onDelete: () => void;
}

export function ChangePlace({ place, onPlaceChanged, isSaveButtonLoading, onClose, onDelete }: ChangePlaceProps) {
  /** Undefined while the typed text has no selected place. */
  const [chosen, setChosen] = useState<UserPlace | AutosuggestPlace | undefined>(place);
  const [title, setTitle] = useState(place.title);
  const hasFixedTitle = isHomeOrWork(place);
  const save = () => {
    if (!chosen) return;
    if (chosen !== place || title !== place.title) onPlaceChanged(place, chosen, getTitleOrName(title, chosen));
    else onClose();
  };
  return (
    <Box gap={2} flexShrink={1}>
      <MyPlacesSearchField
        value={place}
        onPlaceSelected={setChosen}
        isPlaceSelected={chosen !== undefined}
        onPlaceChangedAfterSelection={() => setChosen(undefined)}
        autofocus={hasFixedTitle}
      />
      {hasFixedTitle ? null : <FramedInput label={text('name_for_place')} value={title} onChange={setTitle} />}
      <WhyDisabled>{chosen ? undefined : text('choose_from_list')}</WhyDisabled>
      <DeleteAndSaveButtons
        title={title}
        canSave={chosen !== undefined}
        isSaveButtonLoading={isSaveButtonLoading}
        onDelete={onDelete}
        onSave={save}
      />
    </Box>
  );
}

interface DeleteAndSaveButtonsProps {
  title: string;
  canSave: boolean;
  isSaveButtonLoading: boolean;
  onDelete: () => void;
  onSave: () => void;
}

const DeleteAndSaveButtons = ({ title, canSave, isSaveButtonLoading, onDelete, onSave }: DeleteAndSaveButtonsProps) => (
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
      isDisabled={!canSave}
      isLoading={isSaveButtonLoading}
      accessibilityLabel={`${text('save')}. ${text('change_accessibility')}: ${title}`}
      onPress={onSave}
    >
      {text('save')}
    </Button>
  </ButtonPair>
);
