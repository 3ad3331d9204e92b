import { useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { RefreshControl } from 'react-native';
import { Page } from '../../components/layout/Page';
import { useIsLandscape } from '../../components/layout/useOrientation';
import { bottomSnackbarStateAtom } from '../../components/messages/BottomSnackbar';
import { isIos } from '../../core/device/device';
import { useHomeScreenSettingsContext } from '../../core/home-settings/useHomeScreenSettingsContext';
import { changeOwnData } from '../../core/session/changeOwnData';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { StaticAlert } from '../../design-system/StaticAlert';
import { FavoriteItem } from './FavoriteItem';
import { deleteFavorite, type Favorite, fetchFavorites, updateFavorites } from './favoritesApi';
import { favoriteTexts as text } from './favoriteTexts';
import { TrafficAndRoutesIllustration } from './illustrations/TrafficAndRoutesIllustration';
import { getFavoriteKey, isBeingAdded, showChangeAtOnce, sortFavorites, useFavorites } from './useFavorites';

interface FavoritesListProps {
  favorites: Favorite[];
  navigateToAddFavorite: () => void;
}

/** Pressing a favourite offers to delete it. */
export function FavoritesList({ favorites, navigateToAddFavorite }: FavoritesListProps) {
  const { isFavoritesVisible } = useHomeScreenSettingsContext().settingsState;
  const { mutate } = useFavorites();
  const isLandscape = useIsLandscape();
  const { isDeleting, onDeleteFavorite } = useDeleteFavorite();
  useNumberFavorites(isDeleting ? [] : favorites);
  return (
    <Page
      padding={3}
      gap={2}
      refreshControl={isIos() ? <RefreshControl refreshing={false} onRefresh={() => void mutate()} /> : undefined}
    >
      {isLandscape ? null : (
        <Box alignItems="center" marginBottom={1}>
          <TrafficAndRoutesIllustration width="70%" />
        </Box>
      )}
      {isFavoritesVisible ? null : <StaticAlert variant="info">{text('favorites_are_not_visible')}</StaticAlert>}
      {sortFavorites(favorites).map((favorite) => (
        <FavoriteItem
          key={`item-${getFavoriteKey(favorite)}`}
          favorite={favorite}
          onDeleteFavorite={onDeleteFavorite}
        />
      ))}
      <Button variant="secondary" size="md" marginTop={1} onPress={navigateToAddFavorite}>
        {text('add_new_favorite')}
      </Button>
    </Page>
  );
}

function useDeleteFavorite() {
  const { mutate } = useFavorites();
  const setSnackbar = useSetAtom(bottomSnackbarStateAtom);
  const [pending, setPending] = useState(0);
  /** Resolves to whether it worked. */
  const onDeleteFavorite = async (favorite: Favorite): Promise<boolean> => {
    const key = getFavoriteKey(favorite);
    const isOther = (other: Favorite) => getFavoriteKey(other) !== key;
    const remove = async () => {
      const outcome = await changeOwnData({
        send: () => deleteFavorite(favorite),
        load: fetchFavorites,
        isDone: (now) => now.every(isOther),
      });
      if (outcome.type === 'left') return undefined;
      if (outcome.type === 'done') return outcome.result ?? outcome.now;
      setSnackbar({ text: text('save_favorite_failed'), variant: 'error' });
      throw outcome.error;
    };
    setPending((count) => count + 1);
    const isDeleted = await mutate(
      remove,
      showChangeAtOnce((favorites) => favorites.filter(isOther)),
    ).then(
      () => true,
      () => false,
    );
    setPending((count) => count - 1);
    return isDeleted;
  };
  return { isDeleting: pending > 0, onDeleteFavorite };
}

/** If the favourites have no order yet, this saves the current one. */
function useNumberFavorites(favorites: Favorite[]): void {
  const { mutate } = useFavorites();
  const isWithoutOrder = favorites.length > 1 && favorites.every(({ sortOrder }) => !sortOrder);
  const shouldNumber = isWithoutOrder && !favorites.some(isBeingAdded);
  useEffect(() => {
    if (!shouldNumber) return;
    const numbered = favorites.map((favorite, sortOrder) => ({ ...favorite, sortOrder }));
    mutate(numbered, { revalidate: false });
    updateFavorites(numbered).catch(doNothingAndReturnUndefined);
  }, [shouldNumber, favorites, mutate]);
}
