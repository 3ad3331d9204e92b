import { StackActions, useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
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
  /** Opens the settings at once. */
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

/** True from the first focus on. */
function useIsNavigationCompleted(): boolean {
  const isFocused = useIsFocused();
  const hasBeenFocused = useRef(false);
  hasBeenFocused.current ||= isFocused;
  return hasBeenFocused.current;
}

/** Back to where the search was opened, even when that isn't the screen below. */
function useGoBack({ fromHomeScreen, fromFavoritesScreen }: Partial<SearchScreenParams>): () => void {
  const navigation = useNavigation();
  return () => {
    if (fromHomeScreen) {
      openTab(navigation, TabNavigatorRoute.HOME_SCREEN_STACK, HomeScreenStackRoute.HOME_SCREEN);
    } else if (fromFavoritesScreen) {
      // Takes the planner's place when the menu isn't open below it.
      navigation
        .getParent()
        ?.dispatch(StackActions.popTo(MainAppRoute.MENU_STACK, { screen: MenuStackRoute.FAVORITES }));
    } else {
      navigation.goBack();
    }
  };
}
