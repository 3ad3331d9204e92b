// One piece of code to load: what two pieces share would load with the app itself.
export { AddFavoriteScreen } from './AddFavoriteScreen';
export { FavoritesScreen } from './FavoritesScreen';
export { LoggedOutFavoritesScreen } from './LoggedOutFavoritesScreen';
