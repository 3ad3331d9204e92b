/*
 * Gives screens one function that ends the order: it empties the shared taxi state, resets the
 * current stack and then opens the home tab.
 */
import { useCallback } from 'react';
import { openTab } from '../../../core/navigation/openTab';
import { HomeScreenStackRoute } from '../../../core/navigation/routes/HomeScreenStackRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { tryToResetCurrentTabStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTaxiContext } from './TaxiContextProvider';

/** Clears the order and returns to the home screen. */
export function useGoHome(): () => void {
  const navigation = useNavigation();
  const { resetState } = useTaxiContext();
  // The function stays the same between renders while its dependencies do, so it can be used in
  // the dependencies of an effect.
  return useCallback(() => {
    resetState();
    // Comes before openTab, while the tab being left is still the current one.
    tryToResetCurrentTabStack(navigation);
    openTab(navigation, TabNavigatorRoute.HOME_SCREEN_STACK, HomeScreenStackRoute.HOME_SCREEN);
  }, [navigation, resetState]);
}
