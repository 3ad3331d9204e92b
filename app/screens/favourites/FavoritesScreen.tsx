import { EmptyFavorites } from './EmptyFavorites';
import { FavoritesBoundary } from './FavoritesBoundary';
import { FavoritesList } from './FavoritesList';
import { useFavoriteNavigation } from './useFavoriteNavigation';
import { useFavorites } from './useFavorites';

export const FavoritesScreen = () => (
  <FavoritesBoundary>
    <Favorites />
  </FavoritesBoundary>
);

function Favorites() {
  const { data: favorites = [] } = useFavorites();
  const { navigateToAddFavorite } = useFavoriteNavigation();
  return favorites.length === 0 ? (
    <EmptyFavorites navigateToAddFavorite={navigateToAddFavorite} />
  ) : (
    <FavoritesList favorites={favorites} navigateToAddFavorite={navigateToAddFavorite} />
  );
}
