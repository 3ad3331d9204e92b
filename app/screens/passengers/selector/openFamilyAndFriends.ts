import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import type { Navigation } from '../../../core/navigation/useNavigation';

export const openFamilyAndFriends = (navigation: Navigation): void =>
  navigation.navigate(MainAppRoute.MENU_STACK, { screen: MenuStackRoute.OVERVIEW_SCREEN, initial: true });
