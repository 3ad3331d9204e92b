import { useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { RefreshControl, ScrollView } from 'react-native';
import { contentWidth } from '../../components/layout/contentWidth';
import { useIsLandscape } from '../../components/layout/useOrientation';
import { bottomSnackbarStateAtom } from '../../components/messages/BottomSnackbar';
import { isIos } from '../../core/device/device';
import { useHomeScreenSettingsContext } from '../../core/home-settings/useHomeScreenSettingsContext';
import { getUserId } from '../../core/session/userId';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { StaticAlert } from '../../design-system/StaticAlert';
import { deleteFavorite, type Favorite, updateFavorites } from '../user-account/api/favoritesApi';
import { FavoriteItem } from './FavoriteItem';
import { favoriteTexts as text } from './favoriteTexts';
import { TrafficAndRoutesIllustration } from './illustrations/TrafficAndRoutesIllustration';
import { getFavoriteKey, isBeingAdded, showChangeAtOnce, sortFavorites, useFavorites } from './useFavorites';

interface FavoritesListProps {
  favorites: Favorite[];
  navigateToAddFavorite: () => void;
}

/** Each press on a favourite offers to delete it. */
export function FavoritesList({ favorites, navigateToAddFavorite }: FavoritesListProps) {
  const { isFavoritesVisible } = useHomeScreenSettingsContext().settingsState;
  const { mutate } = useFavorites();
  const isLandscape = useIsLandscape();
  const { isDeleting, onDeleteFavorite } = useDeleteFavorite();
  useNumberFavorites(isDeleting ? [] : favorites);
  return (
    <ScrollView
      refreshControl={isIos() ? <RefreshControl refreshing={false} onRefresh={() => void mutate()} /> : undefined}
    >
      <Box padding={3} gap={2} style={contentWidth}>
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
      </Box>
    </ScrollView>
  );
}

function useDeleteFavorite() {
  const { mutate } = useFavorites();
  const setSnackbar = useSetAtom(bottomSnackbarStateAtom);
  const [pending, setPending] = useState(0);
  /** Tells whether it worked. */
  const onDeleteFavorite = async (favorite: Favorite): Promise<boolean> => {
    const key = getFavoriteKey(favorite);
    const userId = getUserId();
    setPending((count) => count + 1);
    try {
      await mutate(
        () => deleteFavorite(favorite),
        showChangeAtOnce((favorites) => favorites.filter((other) => getFavoriteKey(other) !== key)),
      );
      return true;
    } catch {
      if (getUserId() === userId) setSnackbar({ text: text('save_favorite_failed'), variant: 'error' });
      return false;
    } finally {
      setPending((count) => count - 1);
    }
  };
  return { isDeleting: pending > 0, onDeleteFavorite };
}

/** A list that came without an order gets that in which it came, and keeps it. */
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
