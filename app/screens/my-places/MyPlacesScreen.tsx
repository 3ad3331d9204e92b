import { useSetAtom } from 'jotai';
import { useState } from 'react';
import { bottomSnackbarStateAtom } from '../../components/messages/BottomSnackbar';
import { LoadFailure } from '../../components/messages/LoadFailure';
import { isNetworkError } from '../../core/http/TavoError';
import { hasError, hasValue, isLoading } from '../../core/remoteData/LocalLoadable';
import { changeOwnData } from '../../core/session/changeOwnData';
import { userIdAtom } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';
import { Box } from '../../design-system/Box';
import { ContentLoader } from '../../design-system/ContentLoader';
import type { UserPlace } from '../../travel/places/selectablePlace';
import { useFreshMyPlaces, useReloadChangedMyPlaces } from '../../travel/places/useMyPlaces';
import { deleteMyPlace, fetchMyPlaces } from '../../travel/places/userPlacesApi';
import { getMyPlaceTitle } from '../../travel/places/userPlaceTitles';
import { MyPlacesList } from './MyPlacesList';
import { MyPlacesModal } from './MyPlacesModal';
import { hidden, type MyPlacesScreenState } from './MyPlacesScreenState';
import { myPlacesTexts as text } from './myPlacesTexts';

export function MyPlacesScreen() {
  const places = useFreshMyPlaces();
  const reload = useReloadChangedMyPlaces();
  const setSnackbar = useSetAtom(bottomSnackbarStateAtom);
  const [screenState, setScreenState] = useState<MyPlacesScreenState>(hidden);

  const deletePlace = async (place: UserPlace) => {
    const title = getMyPlaceTitle(place);
    const outcome = await changeOwnData({
      send: () => deleteMyPlace(place.id),
      load: () => fetchMyPlaces(appStore.get(userIdAtom)),
      isDone: (now) => !now.some(({ id }) => id === place.id),
    });
    if (outcome.type === 'left') return;
    if (outcome.type === 'done') {
      setSnackbar({ variant: 'success', text: text('deleted_place_confirmation')(title) });
      // The traveller may have opened another form in the meantime.
      setScreenState((state) => (state.type === 'change-place' && state.placeToChange === place ? hidden : state));
      reload();
    } else {
      setSnackbar({ variant: 'error', text: text('delete_error_occured')(title) });
      if (outcome.now) reload();
    }
  };
  return (
    <Box flex={1} backgroundColor="white">
      {isLoading(places) ? <ContentLoader flex={1} justifyContent="center" /> : null}
      {hasError(places) ? (
        <LoadFailure
          message={text(isNetworkError(places.contents) ? 'no_network' : 'error_loading_my_places')}
          onRetry={reload}
          padding={3}
        />
      ) : null}
      {hasValue(places) ? (
        <MyPlacesList
          places={places.contents}
          navigateToChangePlaceScreen={(placeToChange) => setScreenState({ type: 'change-place', placeToChange })}
          navigateToAddPlaceScreen={(placeTypeToAdd) => setScreenState({ type: 'add-place', placeTypeToAdd })}
        />
      ) : null}

      <MyPlacesModal
        screenState={screenState}
        setScreenState={setScreenState}
        onPlacesListUpdated={reload}
        onPlaceDeleted={deletePlace}
      />
    </Box>
  );
}
