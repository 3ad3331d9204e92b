import type { ComponentType } from 'react';
import { lazyScreen } from '../../core/navigation/lazyScreen';
import { MenuStackRoute } from '../../core/navigation/routes/MenuStackRoute';

const load = () => import('./favoriteScreens');

// biome-ignore lint/suspicious/noExplicitAny: each screen takes the parameters of its own route
type Screens = [route: MenuStackRoute, component: ComponentType<any>][];

/** The screens that are part of the menu's stack. */
export const FavoritesStack: Record<'signedIn' | 'signedOut', Screens> = {
  signedIn: [
    [MenuStackRoute.FAVORITES, lazyScreen(load, 'FavoritesScreen')],
    [MenuStackRoute.ADD_FAVORITE, lazyScreen(load, 'AddFavoriteScreen')],
  ],
  signedOut: [[MenuStackRoute.FAVORITES_NOT_LOGGED_IN, lazyScreen(load, 'LoggedOutFavoritesScreen')]],
};
