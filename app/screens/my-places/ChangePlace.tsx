import { ButtonPair } from '../../components/buttons/ButtonPair';
import { WhyDisabled } from '../../components/buttons/WhyDisabled';
import { FramedInput } from '../../components/fields/FramedInput';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import type { AutosuggestPlace, UserPlace } from '../../travel/places/selectablePlace';
import { isHomeOrWork } from '../../travel/places/userPlaceTitles';
import { getTitleOrName } from './getTitleOrName';
import type { PlaceInputProps } from './MyPlacesScreenState';
import { MyPlacesSearchField } from './MyPlacesSearchField';
import { myPlacesTexts as text } from './myPlacesTexts';

interface ChangePlaceProps extends PlaceInputProps {
  place: UserPlace;
  onPlaceChanged: (place: UserPlace, newPlace: UserPlace | AutosuggestPlace, title: string) => void;
  isSaveButtonLoading: boolean;
  onClose: () => void;
  onDelete: () => void;
}

export function ChangePlace({
  input,
  onEdit,
  place,
  onPlaceChanged,
  isSaveButtonLoading,
  onClose,
  onDelete,
}: ChangePlaceProps) {
  const { place: chosen, title } = input;
  const hasFixedTitle = isHomeOrWork(place);
  const save = () => {
    if (!chosen) return;
    if (chosen !== place || title !== place.title) onPlaceChanged(place, chosen, getTitleOrName(title, chosen));
    else onClose();
  };
  return (
    <Box gap={2} flexShrink={1}>
      <MyPlacesSearchField input={input} onEdit={onEdit} autofocus={hasFixedTitle} />
      {hasFixedTitle ? null : (
        <FramedInput label={text('name_for_place')} value={title} onChange={(changed) => onEdit({ title: changed })} />
      )}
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
