import { useMemo } from 'react';
import { MainAppRoute } from '../../core/navigation/routes/MainAppRoute';
import { MenuStackRoute } from '../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../core/navigation/useNavigation';

/** Opens the favourites, which are in the menu's stack, from anywhere. */
export function useFavoriteNavigation() {
  const navigation = useNavigation();
  return useMemo(
    () => ({
      navigateToFavorites: () => navigation.navigate(MainAppRoute.MENU_STACK, { screen: MenuStackRoute.FAVORITES }),
      navigateToAddFavorite: () =>
        navigation.navigate(MainAppRoute.MENU_STACK, { screen: MenuStackRoute.ADD_FAVORITE }),
    }),
    [navigation],
  );
}
