import type { AppRoute } from './routes/AppRoute';
import { MainAppRoute } from './routes/MainAppRoute';
import type { TabNavigatorRoute } from './routes/TabNavigatorRoute';
import type { Navigation } from './useNavigation';

/** Closes everything above the tabs and shows one tab, as it was left or at the given screen. */
export function openTab(navigation: Navigation, tab: TabNavigatorRoute, screen?: AppRoute): void {
  // `initial: false` puts a new tab's first screen below the given one. Without it, nothing would lead to the first.
  const params = screen ? { screen: tab, params: { screen, pop: true, initial: false } } : { screen: tab };
  navigation.navigate(MainAppRoute.BOTTOM_TAB_NAVIGATOR, params, { pop: true });
}
