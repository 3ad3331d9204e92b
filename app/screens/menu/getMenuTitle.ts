import { DiscountAgreementsStackRoute } from '../../core/navigation/routes/DiscountAgreementsStackRoute';
import { MenuStackRoute } from '../../core/navigation/routes/MenuStackRoute';
import { favoriteTexts } from '../favourites/favoriteTexts';
import { menuTexts } from './menuTexts';

const titles: Record<string, Parameters<typeof menuTexts>[0]> = {
  [MenuStackRoute.MENU_SCREEN]: 'menu',
  [MenuStackRoute.HELP_AND_CONTACT]: 'help_and_contact',
  [MenuStackRoute.PRIVACY]: 'privacy_and_my_data',
  [MenuStackRoute.DELETE_PROFILE]: 'delete_profile',
  [MenuStackRoute.OVERVIEW_SCREEN]: 'family_and_friends',
  [MenuStackRoute.ADD_EDIT_PASSENGER_SCREEN]: 'passenger_details',
  [MenuStackRoute.MENU_SETTINGS]: 'menu_settings',
  [MenuStackRoute.CHANGE_LANGUAGE]: 'change_language_header',
  [MenuStackRoute.CHANGE_REGION]: 'change_region_header',
  [MenuStackRoute.MY_PROFILE]: 'my_profile',
  [MenuStackRoute.PROFILE_DETAILS]: 'your_details',
  [MenuStackRoute.CHANGE_PASSWORD]: 'change_password',
  [MenuStackRoute.PROFILE_PAYMENT]: 'my_payment',
  [MenuStackRoute.RECEIPT_PREFERENCE]: 'receipt_preference',
  [MenuStackRoute.NETS_TERMINAL]: 'nets_terminal',
  [MenuStackRoute.CONSENTS_SETTINGS]: 'communication_settings',
  [MenuStackRoute.MY_PLACES]: 'my_places',
  [MenuStackRoute.MESSAGE_INBOX]: 'notifications',
  [MenuStackRoute.LOGIN]: 'profile',
  [DiscountAgreementsStackRoute.VOVAV_REIS_OVERVIEW]: 'reis',
  [DiscountAgreementsStackRoute.SKYSS_DISCOUNT_OVERVIEW]: 'skyss_discount',
};

const favoriteTitles: Record<string, Parameters<typeof favoriteTexts>[0]> = {
  [MenuStackRoute.FAVORITES]: 'title_bar',
  [MenuStackRoute.ADD_FAVORITE]: 'add_new_favorite_title_bar',
  [MenuStackRoute.FAVORITES_NOT_LOGGED_IN]: 'title_bar',
};

/** The header title of a screen used in both the menu and the home tab. Undefined if it has its own header. */
export function getMenuTitle(route: string): string | undefined {
  const [key, favoriteKey] = [titles[route], favoriteTitles[route]];
  return favoriteKey ? favoriteTexts(favoriteKey) : key && menuTexts(key);
}
