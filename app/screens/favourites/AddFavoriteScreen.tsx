import { StackActions } from '@react-navigation/native';
import { useSetAtom } from 'jotai';
import { useState } from 'react';
import { useAlertState } from '../../components/dialogs/useAlertState';
import { bottomSnackbarStateAtom } from '../../components/messages/BottomSnackbar';
import { LogSource } from '../../core/logging/LogSource';
import { remoteLogger } from '../../core/logging/remoteLogger';
import { MenuStackRoute } from '../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import { changeOwnData } from '../../core/session/changeOwnData';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { Box } from '../../design-system/Box';
import { mapStationToStopPlace } from '../../travel/stations/mapStationToStopPlace';
import type { ChosenStation } from '../../travel/stations/SearchStation';
import type { StationTransportMode } from '../../travel/stations/StationTransportMode';
import { AddFavoriteStationSearchContainer } from './AddFavoriteStationSearchContainer';
import { FavoritesBoundary } from './FavoritesBoundary';
import { addFavorite, fetchFavorites, hasSimilarFavorite } from './favoritesApi';
import { favoriteTexts } from './favoriteTexts';
import { showChangeAtOnce, toFavoriteBeingAdded, useFavorites } from './useFavorites';

export const AddFavoriteScreen = () => (
  <Box flex={1} backgroundColor="lightGrey">
    <FavoritesBoundary>
      <AddFavorite />
    </FavoritesBoundary>
  </Box>
);

function AddFavorite() {
  const navigation = useNavigation();
  const { data: favorites = [], mutate } = useFavorites();
  const setSnackbar = useSetAtom(bottomSnackbarStateAtom);
  const { showAlert } = useAlertState();
  const [isLoading, setIsLoading] = useState(false);

  /** Replaces this screen with the list, unless the traveller has already left it. */
  const showFavorites = () => {
    if (navigation.isFocused()) navigation.dispatch(StackActions.popTo(MenuStackRoute.FAVORITES));
  };
  const add = async (from: ChosenStation, to: ChosenStation, type: StationTransportMode) => {
    const route = { from: mapStationToStopPlace(from), to: mapStationToStopPlace(to), type };
    if (isLoading) return;
    if (hasSimilarFavorite(route, favorites)) {
      showFavorites();
      return;
    }
    setIsLoading(true);
    const save = async () => {
      const outcome = await changeOwnData({
        send: () => addFavorite(route),
        load: fetchFavorites,
        isDone: (now) => hasSimilarFavorite(route, now),
      });
      if (outcome.type === 'left') return undefined;
      if (outcome.type !== 'done') {
        remoteLogger.error(LogSource.FAVORITES, 'Failed to add a favourite', outcome.error);
        showAlert({ defaultText: favoriteTexts('add_favorite_failed') });
        throw outcome.error;
      }
      setSnackbar({ text: favoriteTexts('favorite_added'), variant: 'success' });
      showFavorites();
      return outcome.result ?? outcome.now;
    };
    const change = showChangeAtOnce((shown) => [...shown, toFavoriteBeingAdded(route)]);
    await mutate(save, change).catch(doNothingAndReturnUndefined);
    setIsLoading(false);
  };
  return <AddFavoriteStationSearchContainer onAddFavorite={add} isLoading={isLoading} />;
}
