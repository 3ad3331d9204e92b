import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import type { Navigation } from '../../../core/navigation/useNavigation';
import type { Passenger } from '../../../travel/passengers/Passenger';

export const openFamilyAndFriends = (navigation: Navigation): void =>
  navigation.navigate(MainAppRoute.MENU_STACK, { screen: MenuStackRoute.OVERVIEW_SCREEN, initial: true });

export const openSavedTraveller = (navigation: Navigation, passenger: Passenger): void =>
  navigation.navigate(MainAppRoute.MENU_STACK, {
    screen: MenuStackRoute.ADD_EDIT_PASSENGER_SCREEN,
    params: { passenger },
    initial: true,
  });
