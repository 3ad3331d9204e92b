// One bundle for all these exports, because code shared between bundles would load at start-up.
export { AddFavoriteScreen } from './AddFavoriteScreen';
export { FavoritesScreen } from './FavoritesScreen';
export { LoggedOutFavoritesScreen } from './LoggedOutFavoritesScreen';
