import type { AppRoute } from './routes/AppRoute';
import { MainAppRoute } from './routes/MainAppRoute';
import type { TabNavigatorRoute } from './routes/TabNavigatorRoute';
import type { Navigation } from './useNavigation';

/** Closes everything above the tabs and shows one tab, as it was left or at the given screen. */
export function openTab(navigation: Navigation, tab: TabNavigatorRoute, screen?: AppRoute): void {
  const params = screen ? { screen: tab, params: { screen, pop: true } } : { screen: tab };
  navigation.navigate(MainAppRoute.BOTTOM_TAB_NAVIGATOR, params, { pop: true });
}
