import { useSetAtom } from 'jotai';
import { useState } from 'react';
import { BottomModal } from '../../../components/BottomModal';
import { bottomSnackbarStateAtom } from '../../../components/BottomSnackbar';
import { DialogBoxWithTwoButtons } from '../../../components/DialogBoxWithTwoButtons';
import { useDisclosure } from '../../../components/useDisclosure';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Input } from '../../../design-system/Input';
import { DestinationFill24Icon } from '../../../design-system/icons';
import { SearchInput } from '../../../design-system/SearchInput';
import { myPlacesTexts as text } from '../selectable-place/myPlacesTexts';
import type { AutosuggestPlace, UserPlace } from '../selectable-place/selectablePlace';
import {
  getMyPlaceTitle,
  getTitleFromType,
  getUserPlaceTypeFromAutosuggestPlace,
  isHomeOrWork,
  type UserPlaceType,
} from '../selectable-place/userPlaceTitles';
import { SearchSuggestionsContainer } from '../suggestions/SearchSuggestionsContainer';
import { addMyPlace, updateMyPlace } from './userPlacesApi';

const analyticsEvents = createAnalyticsEvents('TP_MY_PLACES_ADD_PLACE', 'TP_MY_PLACES_CHANGE_PLACE');

export type MyPlacesScreenState =
  | { type: 'hidden' }
  | { type: 'add-place'; placeTypeToAdd: UserPlaceType }
  | { type: 'change-place'; placeToChange: UserPlace };

interface MyPlacesModalProps {
  screenState: MyPlacesScreenState;
  onClose: () => void;
  onPlacesListUpdated: () => void;
  onPlaceDeleted: (place: UserPlace) => void;
}

const getHeaderText = (state: MyPlacesScreenState): string => {
  if (state.type === 'change-place') return `${text('change')} ${getMyPlaceTitle(state.placeToChange)}`;
  return text(state.type === 'add-place' ? 'add_place' : 'my_places');
};

/** Adds or changes a place. After a failure it stays open with all that was entered. */
export function MyPlacesModal({ screenState, onClose, onPlacesListUpdated, onPlaceDeleted }: MyPlacesModalProps) {
  const setSnackbar = useSetAtom(bottomSnackbarStateAtom);
  const [isSaving, setIsSaving] = useState(false);
  const run = async (write: () => Promise<unknown>, success: string, failure: string, track: () => void) => {
    setIsSaving(true);
    try {
      await write();
    } catch {
      return setSnackbar({ variant: 'error', text: failure });
    } finally {
      setIsSaving(false);
    }
    setSnackbar({ variant: 'success', text: success });
    onPlacesListUpdated();
    onClose();
    track();
  };
  const add = (place: AutosuggestPlace, title: string, type: UserPlaceType) =>
    run(
      () => addMyPlace(place, title, type),
      text('added_place_confirmation')(title),
      text('add_error_occured')(title),
      () => analyticsEvents.TP_MY_PLACES_ADD_PLACE({ type }),
    );
  const change = (place: UserPlace, newPlace: AutosuggestPlace | undefined, newTitle: string) => {
    const title = getMyPlaceTitle(place);
    return run(
      () => updateMyPlace(place.id, newPlace ?? place, newTitle),
      text('changed_place_confirmation')(title),
      text('change_error_occured')(title),
      () => analyticsEvents.TP_MY_PLACES_CHANGE_PLACE({ type: place.userPlaceType }),
    );
  };
  return (
    <BottomModal
      isVisible={screenState.type !== 'hidden'}
      onClose={onClose}
      headerText={getHeaderText(screenState)}
      showModalHandle={false}
      shouldBeFullHeight
    >
      {screenState.type === 'add-place' && (
        <AddPlace type={screenState.placeTypeToAdd} onPlaceAdded={add} isSaving={isSaving} />
      )}
      {screenState.type === 'change-place' && (
        <ChangePlace
          place={screenState.placeToChange}
          isSaving={isSaving}
          onPlaceChanged={change}
          onClose={onClose}
          onDelete={onPlaceDeleted}
        />
      )}
    </BottomModal>
  );
}

interface AddPlaceProps {
  type: UserPlaceType;
  onPlaceAdded: (place: AutosuggestPlace, title: string, type: UserPlaceType) => void;
  isSaving: boolean;
}

function AddPlace({ type, onPlaceAdded, isSaving }: AddPlaceProps) {
  const [place, setPlace] = useState<AutosuggestPlace>();
  const [nickname, setNickname] = useState('');
  const fixedTitle = getTitleFromType(type);
  const add = () => {
    if (!place) return;
    if (fixedTitle) onPlaceAdded(place, fixedTitle, type);
    else onPlaceAdded(place, nickname || place.name, getUserPlaceTypeFromAutosuggestPlace(place));
  };
  return (
    <Box gap={2}>
      <MyPlacesSearchField
        onPlaceSelected={setPlace}
        onPlaceChangedAfterSelection={() => setPlace(undefined)}
        autofocus
      />
      {place && !fixedTitle && (
        <Input label={text('name_for_place')} value={nickname} onChange={setNickname} autoFocus />
      )}
      {place && (
        <Button variant="primary" size="lg" isLoading={isSaving} onPress={add}>
          {text('add')}
        </Button>
      )}
    </Box>
  );
}

interface ChangePlaceProps {
  place: UserPlace;
  isSaving: boolean;
  onPlaceChanged: (place: UserPlace, newPlace: AutosuggestPlace | undefined, title: string) => void;
  onClose: () => void;
  onDelete: (place: UserPlace) => void;
}

function ChangePlace({ place, isSaving, onPlaceChanged, onClose, onDelete }: ChangePlaceProps) {
  const [newPlace, setNewPlace] = useState<AutosuggestPlace>();
  const [title, setTitle] = useState(place.title);
  const question = useDisclosure();
  const save = () => {
    if (newPlace || title !== place.title) onPlaceChanged(place, newPlace, title);
    else onClose();
  };
  const confirmDeletion = () => {
    question.onClose();
    onDelete(place);
  };
  return (
    <Box gap={2}>
      <MyPlacesSearchField
        value={place}
        onPlaceSelected={setNewPlace}
        onPlaceChangedAfterSelection={() => setNewPlace(undefined)}
        autofocus={isHomeOrWork(place)}
      />
      {!isHomeOrWork(place) && <Input label={text('name_for_place')} value={title} onChange={setTitle} />}
      <Box flexDirection="row" gap={2}>
        <Box flex={1}>
          <Button
            variant="secondary"
            size="lg"
            accessibilityLabel={`${text('delete_accessibility')}: ${title}`}
            onPress={question.onOpen}
          >
            {text('delete')}
          </Button>
        </Box>
        <Box flex={1}>
          <Button
            variant="primary"
            size="lg"
            isLoading={isSaving}
            accessibilityLabel={`${text('change_accessibility')}: ${title}`}
            onPress={save}
          >
            {text('save')}
          </Button>
        </Box>
      </Box>
      <DialogBoxWithTwoButtons
        isVisible={question.isOpen}
        onClose={question.onClose}
        header={text('delete_place')}
        text={text('delete_place_text')(place.title)}
        primaryButtonText={text('delete')}
        onPrimaryButtonPressed={confirmDeletion}
        secondaryButtonText={text('cancel')}
        onSecondaryButtonPressed={question.onClose}
      />
    </Box>
  );
}

interface MyPlacesSearchFieldProps {
  value?: { name: string };
  onPlaceSelected: (place: AutosuggestPlace) => void;
  /** The text no longer stands for the chosen place. */
  onPlaceChangedAfterSelection: () => void;
  autofocus: boolean;
}

const SHORTEST_QUERY = 2;
const HIGHEST_LIST = 380;

function MyPlacesSearchField({
  value,
  onPlaceSelected,
  onPlaceChangedAfterSelection,
  autofocus,
}: MyPlacesSearchFieldProps) {
  const [query, setQuery] = useState(value?.name ?? '');
  const [isSearching, setIsSearching] = useState(false);
  const type = (typed: string) => {
    onPlaceChangedAfterSelection();
    setIsSearching(true);
    setQuery(typed);
  };
  const select = (place: AutosuggestPlace) => {
    setIsSearching(false);
    setQuery(place.name);
    onPlaceSelected(place);
  };
  return (
    <>
      <SearchInput
        label={text('search_for_place')}
        value={query}
        onChange={type}
        onReset={() => setQuery('')}
        leftIcon={<DestinationFill24Icon />}
        autoFocus={autofocus}
      />
      {isSearching && query.length >= SHORTEST_QUERY && (
        <SearchSuggestionsContainer query={query} onPlaceSelected={select} style={{ maxHeight: HIGHEST_LIST }} />
      )}
    </>
  );
}
