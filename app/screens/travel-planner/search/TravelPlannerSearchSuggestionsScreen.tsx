import { StackActions, useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { openTab } from '../../../core/navigation/openTab';
import { HomeScreenStackRoute } from '../../../core/navigation/routes/HomeScreenStackRoute';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import type { TravelPlannerSearchQuery } from '../../../travel/search/searchQuery';
import { TravelPlannerSearchContainer } from './TravelPlannerSearchContainer';

interface SearchScreenParams {
  predefinedSearchQuery: TravelPlannerSearchQuery;
  /** Opens the search settings immediately. */
  shouldAutoOpenSearchSettings: boolean;
  fromHomeScreen: boolean;
  fromFavoritesScreen: boolean;
}

export function TravelPlannerSearchSuggestionsScreen() {
  const params = useRouteParams<SearchScreenParams>();
  return (
    <TravelPlannerSearchContainer
      onGoBack={useGoBack(params)}
      predefinedQuery={params.predefinedSearchQuery}
      isNavigationCompleted={useIsNavigationCompleted()}
      shouldAutoOpenSearchSettings={params.shouldAutoOpenSearchSettings ?? false}
    />
  );
}

/** True once the screen has had the focus. */
function useIsNavigationCompleted(): boolean {
  const isFocused = useIsFocused();
  const [hasBeenFocused, setHasBeenFocused] = useState(isFocused);
  if (isFocused && !hasBeenFocused) setHasBeenFocused(true);
  return hasBeenFocused;
}

/** Returns to the screen that opened the search, even if that isn't the one below. */
function useGoBack({ fromHomeScreen, fromFavoritesScreen }: Partial<SearchScreenParams>): () => void {
  const navigation = useNavigation();
  return () => {
    if (fromHomeScreen) {
      openTab(navigation, TabNavigatorRoute.HOME_SCREEN_STACK, HomeScreenStackRoute.HOME_SCREEN);
    } else if (fromFavoritesScreen) {
      // If the menu isn't open below the planner, it replaces the planner.
      navigation
        .getParent()
        ?.dispatch(StackActions.popTo(MainAppRoute.MENU_STACK, { screen: MenuStackRoute.FAVORITES }));
    } else {
      navigation.goBack();
    }
  };
}
