import { useAtomValue, useSetAtom } from 'jotai';
import { type Dispatch, type SetStateAction, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { BottomModal } from '../../components/dialogs/BottomModal';
import { useDisclosure } from '../../components/dialogs/useDisclosure';
import { bottomSnackbarStateAtom } from '../../components/messages/BottomSnackbar';
import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { hasValue } from '../../core/remoteData/LocalLoadable';
import { changeOwnData } from '../../core/session/changeOwnData';
import { hasNewEntry } from '../../core/session/hasNewEntry';
import type { OwnChange } from '../../core/session/sendAndVerifyChange';
import { userIdAtom } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';
import { Toast } from '../../design-system/Toast';
import type { AutosuggestPlace, UserPlace } from '../../travel/places/selectablePlace';
import { useMyPlaces } from '../../travel/places/useMyPlaces';
import { addMyPlace, fetchMyPlaces, isSavedAs, updateMyPlace } from '../../travel/places/userPlacesApi';
import { getMyPlaceTitle, type UserPlaceType } from '../../travel/places/userPlaceTitles';
import { AddPlace } from './AddPlace';
import { ChangePlace } from './ChangePlace';
import { DeletePlaceModal } from './DeletePlaceModal';
import { getInitialInput, hidden, type MyPlacesScreenState, type PlaceInputProps } from './MyPlacesScreenState';
import { myPlacesTexts as text } from './myPlacesTexts';

const analyticsEvents = createAnalyticsEvents('TP_MY_PLACES_ADD_PLACE', 'TP_MY_PLACES_CHANGE_PLACE');

interface MyPlacesModalContainerProps extends PlaceInputProps {
  screenState: MyPlacesScreenState;
  setScreenState: Dispatch<SetStateAction<MyPlacesScreenState>>;
  onPlacesListUpdated: () => void;
  /** Called when the traveller wants to delete the place in the form. */
  onDelete: () => void;
}

interface PlaceSave extends Omit<OwnChange<unknown, UserPlace[]>, 'load'> {
  success: string;
  failure: string;
  track: () => void;
}

const toAddition = (before: UserPlace[], place: AutosuggestPlace, title: string, type: UserPlaceType): PlaceSave => ({
  send: () => addMyPlace(place, title, type),
  isDone: (now) => hasNewEntry(now, before, (other) => other.userPlaceType === type && isSavedAs(other, place, title)),
  addition: `place ${JSON.stringify([type, title, place.name, place.position])}`,
  success: text('added_place_confirmation')(title),
  failure: text('add_error_occured')(title),
  track: () => analyticsEvents.TP_MY_PLACES_ADD_PLACE({ type }),
});

const toChange = (place: UserPlace, newPlace: UserPlace | AutosuggestPlace, newTitle: string): PlaceSave => ({
  send: () => updateMyPlace(place.id, newPlace, newTitle),
  isDone: (now) => now.some((other) => other.id === place.id && isSavedAs(other, newPlace, newTitle)),
  success: text('changed_place_confirmation')(getMyPlaceTitle(place)),
  failure: text('change_error_occured')(getMyPlaceTitle(place)),
  track: () => analyticsEvents.TP_MY_PLACES_CHANGE_PLACE({ type: place.userPlaceType }),
});

/** Shows the form for adding or changing a place, and saves it. After a failure, the form keeps its content. */
export function MyPlacesModalContainer({
  screenState,
  setScreenState,
  onPlacesListUpdated,
  onDelete,
  ...form
}: MyPlacesModalContainerProps) {
  const places = useMyPlaces();
  const setSnackbar = useSetAtom(bottomSnackbarStateAtom);
  // Compared with the current form, so that a sheet reopened while closing isn't busy.
  const [savedForm, setSavedForm] = useState<MyPlacesScreenState>();
  const isSaving = savedForm === screenState;
  const close = () => setScreenState((state) => (state === screenState ? hidden : state));

  const save = async ({ success, failure, track, ...change }: PlaceSave) => {
    setSavedForm(screenState);
    const outcome = await changeOwnData({ ...change, load: () => fetchMyPlaces(appStore.get(userIdAtom)) });
    if (outcome.type === 'done') {
      // `savedForm` stays set while the sheet closes, so that a second press can't save again.
      setSnackbar({ variant: 'success', text: success });
      onPlacesListUpdated();
      close();
      return track();
    }
    setSavedForm(undefined);
    if (outcome.type === 'left') return;
    setSnackbar({ variant: 'error', text: failure });
    if (outcome.now) onPlacesListUpdated();
  };

  if (screenState.type === 'add-place') {
    const before = hasValue(places) ? places.contents : [];
    return (
      <AddPlace
        {...form}
        type={screenState.placeTypeToAdd}
        onPlaceAdded={(...place) => save(toAddition(before, ...place))}
        isSaveButtonLoading={isSaving}
      />
    );
  }
  if (screenState.type === 'change-place') {
    return (
      <ChangePlace
        {...form}
        place={screenState.placeToChange}
        onPlaceChanged={(...changed) => save(toChange(...changed))}
        isSaveButtonLoading={isSaving}
        onClose={close}
        onDelete={onDelete}
      />
    );
  }
  return null;
}

interface MyPlacesModalProps {
  screenState: MyPlacesScreenState;
  setScreenState: Dispatch<SetStateAction<MyPlacesScreenState>>;
  onPlacesListUpdated: () => void;
  onPlaceDeleted: (place: UserPlace) => void;
}

/** The sheet for adding, changing and deleting a place. */
export function MyPlacesModal({
  screenState,
  setScreenState,
  onPlacesListUpdated,
  onPlaceDeleted,
}: MyPlacesModalProps) {
  const { height } = useWindowDimensions();
  const deletion = useDisclosure();
  // Keeps the content while the sheet closes.
  const [lastShown, setLastShown] = useState(screenState);
  // Kept outside the sheet, whose content Android remounts after a sign-in.
  const [input, setInput] = useState(() => getInitialInput(screenState));
  if (screenState.type !== 'hidden' && screenState !== lastShown) {
    setLastShown(screenState);
    setInput(getInitialInput(screenState));
  }
  const placeToDelete = lastShown.type === 'change-place' ? lastShown.placeToChange : undefined;

  return (
    <BottomModal
      isVisible={screenState.type !== 'hidden'}
      onClose={() => setScreenState(hidden)}
      headerText={getHeaderText(lastShown)}
      showModalHandle={false}
      style={{ minHeight: height * 0.4, maxHeight: height * 0.95 }}
    >
      <MyPlacesModalContainer
        input={input}
        onEdit={(change) => setInput((last) => ({ ...last, ...change }))}
        screenState={lastShown}
        setScreenState={setScreenState}
        onPlacesListUpdated={onPlacesListUpdated}
        onDelete={deletion.onOpen}
      />
      <SnackbarInSheet />
      <DeletePlaceModal
        isVisible={deletion.isOpen}
        placeTitleToDelete={placeToDelete?.title ?? ''}
        onClose={deletion.onClose}
        onDelete={() => {
          deletion.onClose();
          if (placeToDelete) onPlaceDeleted(placeToDelete);
        }}
      />
    </BottomModal>
  );
}

function getHeaderText(state: MyPlacesScreenState): string {
  if (state.type === 'change-place') return `${text('change')} ${getMyPlaceTitle(state.placeToChange)}`;
  return text(state.type === 'add-place' ? 'add_place' : 'my_places');
}

/** Shows errors within the sheet, because the app's snackbar is hidden behind it. */
function SnackbarInSheet() {
  const { text: message, variant } = useAtomValue(bottomSnackbarStateAtom);
  if (!message || variant !== 'error') return null;
  return (
    <Toast variant="error" actionType="none" marginTop={2}>
      {message}
    </Toast>
  );
}
