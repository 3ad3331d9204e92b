import { useAtomValue } from 'jotai';
import { type Dispatch, type SetStateAction, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { BottomModal } from '../../components/dialogs/BottomModal';
import { useDisclosure } from '../../components/dialogs/useDisclosure';
import { bottomSnackbarStateAtom } from '../../components/messages/BottomSnackbar';
import { Toast } from '../../design-system/Toast';
import type { UserPlace } from '../../travel/places/selectablePlace';
import { getMyPlaceTitle } from '../../travel/places/userPlaceTitles';
import { DeletePlaceModal } from './DeletePlaceModal';
import { MyPlacesModalContainer } from './MyPlacesModalContainer';
import { hidden, type MyPlacesScreenState } from './MyPlacesScreenState';
import { myPlacesTexts as text } from './myPlacesTexts';

interface MyPlacesModalProps {
  screenState: MyPlacesScreenState;
  setScreenState: Dispatch<SetStateAction<MyPlacesScreenState>>;
  onPlacesListUpdated: () => void;
  onPlaceDeleted: (place: UserPlace) => void;
}

/** The sheet in which a place is added, changed or deleted. */
export function MyPlacesModal({
  screenState,
  setScreenState,
  onPlacesListUpdated,
  onPlaceDeleted,
}: MyPlacesModalProps) {
  const { height } = useWindowDimensions();
  const deletion = useDisclosure();
  // The sheet keeps its content while it slides away.
  const lastShown = useRef(screenState);
  if (screenState.type !== 'hidden') lastShown.current = screenState;
  const placeToDelete = lastShown.current.type === 'change-place' ? lastShown.current.placeToChange : undefined;

  return (
    <BottomModal
      isVisible={screenState.type !== 'hidden'}
      onClose={() => setScreenState(hidden)}
      headerText={getHeaderText(lastShown.current)}
      showModalHandle={false}
      style={{ minHeight: height * 0.4, maxHeight: height * 0.95 }}
    >
      <MyPlacesModalContainer
        screenState={lastShown.current}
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

/** The app's snackbar lies under the sheet: what fails is told here too. */
function SnackbarInSheet() {
  const { text: message, variant } = useAtomValue(bottomSnackbarStateAtom);
  if (!message || variant !== 'error') return null;
  return (
    <Toast variant="error" actionType="none" marginTop={2}>
      {message}
    </Toast>
  );
}
