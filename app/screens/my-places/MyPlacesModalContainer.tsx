import { useSetAtom } from 'jotai';
import { type Dispatch, type SetStateAction, useState } from 'react';
import { bottomSnackbarStateAtom } from '../../components/messages/BottomSnackbar';
import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import type { AutosuggestPlace, UserPlace } from '../../travel/places/selectablePlace';
import { addMyPlace, updateMyPlace } from '../../travel/places/userPlacesApi';
import { getMyPlaceTitle, type UserPlaceType } from '../../travel/places/userPlaceTitles';
import { AddPlace } from './AddPlace';
import { ChangePlace } from './ChangePlace';
import { hidden, type MyPlacesScreenState } from './MyPlacesScreenState';
import { myPlacesTexts as text } from './myPlacesTexts';

const analyticsEvents = createAnalyticsEvents('TP_MY_PLACES_ADD_PLACE', 'TP_MY_PLACES_CHANGE_PLACE');

interface MyPlacesModalContainerProps {
  screenState: MyPlacesScreenState;
  setScreenState: Dispatch<SetStateAction<MyPlacesScreenState>>;
  onPlacesListUpdated: () => void;
  /** The traveller wants to delete the place of the form. */
  onDelete: () => void;
}

/** Picks the form and saves what it gives. After a failure the form stays with all that was entered. */
export function MyPlacesModalContainer({
  screenState,
  setScreenState,
  onPlacesListUpdated,
  onDelete,
}: MyPlacesModalContainerProps) {
  const setSnackbar = useSetAtom(bottomSnackbarStateAtom);
  // A sheet that is opened again while it leaves begins anew.
  const [savedForm, setSavedForm] = useState<MyPlacesScreenState>();
  const isSaving = savedForm === screenState;
  const close = () => setScreenState((state) => (state === screenState ? hidden : state));

  const save = async (write: () => Promise<unknown>, success: string, failure: string) => {
    setSavedForm(screenState);
    try {
      await write();
    } catch {
      setSavedForm(undefined);
      setSnackbar({ variant: 'error', text: failure });
      return false;
    }
    // The button stays busy while the sheet leaves: a second press would save twice.
    setSnackbar({ variant: 'success', text: success });
    onPlacesListUpdated();
    close();
    return true;
  };
  const addPlace = async (place: AutosuggestPlace, title: string, type: UserPlaceType) => {
    const write = () => addMyPlace(place, title, type);
    const isSaved = await save(write, text('added_place_confirmation')(title), text('add_error_occured')(title));
    if (isSaved) analyticsEvents.TP_MY_PLACES_ADD_PLACE({ type });
  };
  const changePlace = async (place: UserPlace, newPlace: AutosuggestPlace | undefined, newTitle: string) => {
    const title = getMyPlaceTitle(place);
    const write = () => updateMyPlace(place.id, newPlace ?? place, newTitle);
    const isSaved = await save(write, text('changed_place_confirmation')(title), text('change_error_occured')(title));
    if (isSaved) analyticsEvents.TP_MY_PLACES_CHANGE_PLACE({ type: place.userPlaceType });
  };

  if (screenState.type === 'add-place') {
    return <AddPlace type={screenState.placeTypeToAdd} onPlaceAdded={addPlace} isSaveButtonLoading={isSaving} />;
  }
  if (screenState.type === 'change-place') {
    return (
      <ChangePlace
        place={screenState.placeToChange}
        onPlaceChanged={changePlace}
        isSaveButtonLoading={isSaving}
        onClose={close}
        onDelete={onDelete}
      />
    );
  }
  return null;
}
